namespace Velmora.Managers;

/// <summary>Where leaders change what their clan says of itself.</summary>
public sealed partial class ClanSettingsScreenManager : BaseScreenManager
{
    private readonly Node loader, screenContent;
    private readonly ScrollArea scrollRect;
    private readonly ClanForm form;

    public void SettingsUpdateResponseBehaviour(JSONNode p_reply)
    {
        var clans = SharedData.clansData;
        if (p_reply["error"].Exists)
        {
            clans.cachedClanCreateData = clans.cachedClanSettingsData;
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ClanNameInUse);
            return;
        }

        var own = SharedData.playerData.selfPlayerData.clan;
        SharedData.playerData.SetOwnClan(clans.cachedClanSettingsData.name, own.role);
        if (isScreenOpen)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }

        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue("clan_settings_updated"));
    }

    protected override void OnCreated() => WhileAlive(ClansDataSO.OnClanSettingsGetDataSet, SetScreenData);

    protected override void OnShown()
    {
        (loader.IsActive, screenContent.IsActive) = (true, false);
        GameManager.API.ClanSettingsGet();
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void SetScreenData()
    {
        (loader.IsActive, screenContent.IsActive) = (false, true);
        scrollRect.Offset = 0;
        form.Show(SharedData.clansData.cachedClanSettingsData);
    }

    private WssRequest? SaveButton()
    {
        if (form.Read() is not { } clan)
        {
            return null;
        }

        SharedData.clansData.cachedClanSettingsData = clan;
        return GameManager.API.ClanSettingsUpdate(clan);
    }
}
