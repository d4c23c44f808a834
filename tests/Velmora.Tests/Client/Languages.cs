using System.Text.Json;
using System.Text.RegularExpressions;
using Utility.Localization;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed partial class Languages
{
    private static readonly E_ScreenName[] Screens =
    [
        E_ScreenName.Settings, E_ScreenName.Language, E_ScreenName.Inventory, E_ScreenName.CorvanePowerOverview, E_ScreenName.ShopBuildingTab,
        E_ScreenName.ShopGoldTab, E_ScreenName.ShopResourcesTab, E_ScreenName.BossCenter, E_ScreenName.BossCollection,
        E_ScreenName.WeaponCollection, E_ScreenName.ClansJoin, E_ScreenName.ClansCreate, E_ScreenName.LeagueAndRankings, E_ScreenName.Ranking,
        E_ScreenName.Chat, E_ScreenName.PlayerProfile, E_ScreenName.ChangeAvatar, E_ScreenName.PvpOverview, E_ScreenName.PVPLogs,
        E_ScreenName.PVPViewRewardsPerLeague, E_ScreenName.CasinoScreen, E_ScreenName.GoldenMachine, E_ScreenName.JobsOverview,
        E_ScreenName.Library, E_ScreenName.Workshop,
    ];

    private static readonly JsonSerializerOptions EachOnce = new() { AllowDuplicateProperties = false };

    public static TheoryData<string> Translated => [.. LocalizationManager.languagesList.Select(language => language.languageIsoCode).Except(["en"])];

    [Theory]
    [MemberData(nameof(Translated))]
    public void EveryTextIsTranslatedWithAllThatIsFilledIn(string language)
    {
        var (english, own) = (Read("en"), Read(language));
        Assert.Equal([], own.Keys.Except(english.Keys));
        Assert.Equal([], english.Where(text => HasWords(text.Key, text.Value) && !own.ContainsKey(text.Key)).Select(text => text.Key));
        Assert.Equal([], own.Where(text => !Marks(text.Value).SequenceEqual(Marks(english[text.Key]))).Select(text => text.Key));
    }

    [Theory]
    [InlineData("en")]
    [MemberData(nameof(Translated))]
    public void TextsFitWhereTheyStand(string language)
    {
        using var game = new OnlineGame();
        game.Driver.SetPlayer([$"language={language}", "library=2", "workshop=1"]);
        game.Driver.Wait(1);
        var squeezed = new List<string>();
        foreach (var screen in Screens)
        {
            ScreensManager.Instance.ShowScreen(screen);
            game.Driver.Wait(0.8);
            squeezed.AddRange(game.Driver.Screen.FindSqueezed().Select(text => $"{screen}: {text}"));
            ScreensManager.Instance.CloseAllScreens();
            game.Driver.Wait(0.3);
        }

        Assert.Equal("", string.Join(Environment.NewLine, squeezed));
    }

    /// <summary>Chinese needs most room.</summary>
    [Fact]
    public void WhatClansAndThoseWhoWantToJoinThemSayShowsToTheEnd()
    {
        using var game = new OnlineGame();
        var (clan, text) = (new string('W', ClanRules.MOST_CHARACTERS_OF_NAME), new string('室', ClanRules.MOST_CHARACTERS_OF_TEXT));
        (string, object)[] settings =
        [
            ("clan", clan), ("description", text), ("emblem_pattern", 1), ("emblem_symbol", 1), ("req_trophies", 0), ("language", "zh"),
        ];
        game.Server.AskAs("Ben", "clan_create", [.. settings, ("clan_type", "open")]);
        ClanJoinInfoCellview.ShowProfile(clan);
        game.Driver.Wait(1);
        Assert.Empty(game.Driver.Screen.FindSqueezed());
        game.Driver.Tap("JOIN");
        game.Driver.Wait(1);
        game.Driver.Tap("OK");
        game.Driver.Wait(1);
        Assert.Empty(game.Driver.Screen.FindSqueezed());

        game.Server.AskAs("Ben", "clan_promote", ("username", SharedData.username));
        game.Server.AskAs("Ben", "clan_settings_update", [.. settings, ("clan_type", "invite"), ("featured", "")]);
        game.Server.AskAs("Cleo", "clan_join", ("clan", clan), ("message", text));
        game.Driver.Tap("ClanChat");
        game.Driver.Until(text);
        game.Driver.Wait(1);
        Assert.Empty(game.Driver.Screen.FindSqueezed());
    }

    /// <summary>Two who have changed the same text leave both behind when their work is merged. Only one of them would show.</summary>
    private static Dictionary<string, string> Read(string language) => JsonSerializer.Deserialize<Dictionary<string, string>>(
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "assets", "texts", language + ".json")), EachOnce)!;

    /// <summary>Names of people are the same everywhere.</summary>
    private static bool HasWords(string key, string text) =>
        !Enum.IsDefined(typeof(E_BossType), key.Replace("_capital", "")) && Words().IsMatch(Mark().Replace(text, ""));

    private static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex("[A-Za-z]")]
    private static partial Regex Words();

    [GeneratedRegex(@"\{[^}]*\}|</?[a-z][^>]*>")]
    private static partial Regex Mark();
}
