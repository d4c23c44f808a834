using Velmora.Managers;

namespace Velmora.Tests;

public sealed class SoundsAndMusic : GameState
{
    public SoundsAndMusic()
    {
        foreach (var name in (string[])["EmpireBackground", "CasinoBackground", "EmpireAmbience", "CashCollect"])
        {
            Art.Audio.Sounds.Get(name);
        }

        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
    }

    [Fact]
    public void MusicFadesAndChanges()
    {
        Wait(0.5);
        Assert.Equal("EmpireAmbience 0.5, EmpireBackground 0.5", Sound.Audible);
        Wait(1);
        AudioManager.ReduceGameVolume(true);
        Assert.Equal("EmpireAmbience 0.5, EmpireBackground 0.5", Sound.Audible);
        AudioManager.ReduceGameVolume(false);
        AudioManager.ChangeBackgroundMusic("CasinoBackground", 2);
        Wait(0.5);
        Assert.Equal("CasinoBackground 0.3, EmpireAmbience 1.0, EmpireBackground 0.8", Sound.Audible);
        Wait(2);
        Assert.Equal("CasinoBackground 1.0, EmpireAmbience 1.0", Sound.Audible);
    }

    [Fact]
    public void EachMapHasItsOwnMusic()
    {
        foreach (var (map, music) in new[]
        {
            (E_GameScenes.CrimesMap, "CrimesBackground"), (E_GameScenes.CampaignMap, "CampaignBackground"),
            (E_GameScenes.CrimesMap, "CrimesBackground"), (E_GameScenes.EmpireMap, "EmpireBackground"),
        })
        {
            Art.Audio.Sounds.Get(music);
            GameSceneManager.Instance.MoveToScene(map);
            Wait(3);
            Assert.Equal($"{music} 1.0", string.Join(", ", Sound.Audible.Split(", ").Where(sound => sound.Contains("Background"))));
        }
    }

    [Fact]
    public void WhatIsSwitchedOffIsSilentAndComesBackWhenSwitchedOn()
    {
        Wait(1.1);
        AudioManager.IsMusicAllowed = false;
        Assert.Equal("EmpireAmbience 1.0", Sound.Audible);
        AudioManager.IsSFXAllowed = false;
        AudioManager.PlaySound("CashCollect");
        Assert.Equal("", Sound.Audible);
        AudioManager.IsMusicAllowed = true;
        Wait(1.1);
        Assert.Equal("EmpireBackground 1.0", Sound.Audible);
    }

    [Fact]
    public void OnlyGoldThatIsSpentCanBeHeard()
    {
        Art.Audio.Sounds.Get("SpendGold");
        SharedData.resourcesData.ModifyGoldLive(10);
        Assert.True(SharedData.resourcesData.SpendGold(0));
        Assert.DoesNotContain("SpendGold", Sound.Audible);
        Assert.True(SharedData.resourcesData.SpendGold(10));
        Assert.Contains("SpendGold", Sound.Audible);
    }

    [Fact]
    public void EffectsStartAnewUnlessToldNotTo()
    {
        AudioManager.PlaySound("NoSuchSound");
        AudioManager.PlaySound("CashCollect", p_newVolume: 0.4);
        AudioManager.PlaySound("CashCollect", p_stopWhilePlaying: true);
        Assert.Contains("CashCollect 0.4", Sound.Audible);
        AudioManager.PlaySound("CashCollect");
        Assert.Equal(2, Sound.Played.Count(sound => sound.Sound.Name == "CashCollect"));
        AudioManager.StopSound("CashCollect", p_fadeDuration: 0.5);
        Wait(0.6);
        Assert.DoesNotContain("CashCollect", Sound.Audible);
    }
}
