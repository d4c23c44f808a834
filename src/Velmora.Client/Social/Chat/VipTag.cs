namespace Velmora.Utility.UI;

/// <summary>A player's VIP level, if he lets others see it. It leads to the VIP club, but not out of a fight.</summary>
public sealed class VipTag : TweenButton
{
    private readonly Tag tag;

    public VipTag()
    {
        (Name, Height) = ("vip_tag", 44);
        Children = [tag = new Tag(p_tone: Tone.Violet) { Scale = 0.8 }];
        Tapped = () =>
        {
            if (SharedData.currentScene != E_GameScenes.PVPBattleArena)
            {
                ScreensManager.Instance.ShowScreen(E_ScreenName.Vip);
            }
        };
    }

    /// <summary>-1 for somebody who hides it.</summary>
    public int Level
    {
        set
        {
            IsActive = value >= 0;
            tag.Text = $"{LocalizationManager.GetKeyValue("vip_upper")} {value}";
        }
    }

    protected override bool DependsOnChildren => true;

    protected override double? ContentWidth(double p_space) => tag.WantedWidth() * 0.8;
}
