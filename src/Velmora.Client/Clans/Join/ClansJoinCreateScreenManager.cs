namespace Velmora.Managers;

/// <summary>For players without a clan: they look for one on the first tab, and found their own on the second.</summary>
public sealed partial class ClansJoinCreateScreenManager : BaseScreenManager
{
    private readonly TabBar tabs;
    private readonly Node joinPanel, createPanel, loader, noClansText;
    private readonly InputField searchInput;
    private readonly ClanJoinScroller clansScroller;
    private readonly ScrollArea formScroll;
    private readonly ClanForm form;

    public void CreateClanResponseBehaviour(JSONNode p_reply)
    {
        if (p_reply["error"] == "insufficient_resources")
        {
            MasterCanvasManager.Instance.OfferGold();
        }
        else if (p_reply["error"].Exists)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanNameInUse);
        }
        else
        {
            SharedData.resourcesData.ModifyGoldLive(p_reply["gold"]);
            AudioManager.PlaySound("SpendGold");
            SharedData.playerData.SetOwnClan(SharedData.clansData.cachedClanCreateData.name, nameof(E_ClanRole.leader));
            ScreensManager.Instance.CloseAllScreens();
            ScreensManager.Instance.ShowScreen(E_ScreenName.ClansOverviewLeague, p_playOpenSound: false);
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanCreated);
        }
    }

    protected override void OnCreated() => WhileAlive(ClansDataSO.OnClanListDataSet, SetScreenData);

    /// <summary>Each opening starts afresh. Under another screen it keeps what the player has written.</summary>
    protected override void OnShown()
    {
        searchInput.Text = "";
        searchInput.Placeholder = LocalizationManager.GetKeyValue("clans_search_hint");
        form.Show(new ClanSettingsData
        {
            pattern = Game.Device.Chance.Next(ClanRules.PATTERNS) + 1,
            symbol = Game.Device.Chance.Next(ClanRules.SYMBOLS) + 1,
            languageISOCode = LocalizationManager.LanguageToLoad,
        });
        tabs.Chosen = cachedScreenName == E_ScreenName.ClansCreate ? 1 : 0;
        ChangeTabScreen(tabs.Chosen);
        SearchButton();
    }

    protected override void OnReturned() { }

    private void ChangeTabScreen(int p_tab)
    {
        (joinPanel.IsActive, createPanel.IsActive) = (p_tab == 0, p_tab == 1);
        formScroll.Offset = 0;
    }

    private void SearchButton()
    {
        (loader.IsActive, noClansText.IsActive) = (true, false);
        clansScroller.UpdateData([]);
        GameManager.API.ClanList(searchInput.Text.Length > 0 ? searchInput.Text : null);
    }

    private void SetScreenData()
    {
        var clans = SharedData.clansData.clansJoinList;
        clansScroller.UpdateData(clans);
        (loader.IsActive, noClansText.IsActive) = (false, clans.Count == 0);
    }

    private WssRequest? CreateClanButton()
    {
        if (!SharedData.resourcesData.CanPayGold(ClanRules.FOUNDING_COST) || form.Read() is not { } clan)
        {
            return null;
        }

        SharedData.clansData.cachedClanCreateData = clan;
        return GameManager.API.ClanCreate(clan);
    }
}
