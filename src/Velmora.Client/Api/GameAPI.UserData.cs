namespace Velmora.API;

/// <summary>What the server tells at every log-in: the player's whole state.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal OnUserDataReceived = new();

    public void GetUserData() => wssManager.Send(
        new WssRequest("user_data", WSS_GetUserDataCallback, WssRequest.BuildRequest("user_data")) { IsPartOfLogIn = true });

    private void WSS_GetUserDataCallback(JSONNode p_reply)
    {
        // Each feature reads its own members, in its own folder. It gets a line here.
        Action<JSONNode>[] readers =
        [
            userData => ApplyTotals(userData),
            userData => SharedData.username = userData["username"],
            userData => SharedData.playerData.SetInitialProfileData(userData),
            ReadClan,
            userData => SharedData.goldMachineCountdownTimer.SetTimerValue = userData["golden_machine_timer"],
            userData => SharedData.nextBossRecruitTimer.SetTimerValue = userData["next_boss_recruit"],
            userData => SharedData.bossCenterDatabase.WorldEventTimer.SetTimerValue = userData["world_recruit_expires"],
            userData => SharedData.ShieldTimeLeft = userData["shield_left"],
            userData => SharedData.boxSkipTimer.SetTimerValue = userData["box_skip_timer"],
            userData => SharedData.jobBoxInfo.Update(userData),
            userData => SharedData.pvpBoxInfo.Update(userData),
            SharedData.campaignInfo.ReadUserData,
            userData => SharedData.lasVegasAreaCompleted = userData["campaign_completed"][0]["area"],
            userData => EventsManager.NoteForServer(userData["firebase_event"]),
            userData => SharedData.tutorialProgress.SetTutorialData(userData["tutorial"]),
            userData => SharedData.chat.HQLevelToUnlockChat = userData["chat_unlock_hq_level"],
            userData => SharedData.friends.FriendCode = userData["friend_code"],
            userData => SharedData.vipData.Read(userData["vip_levels"]),
            userData => SharedData.specialOffers.SetSpecialOffersData(userData["offers"]),
            ReadBuilderContract,
            ReadSettings,
            ReadSale,
            ReadBadges,
            ReadLeagueReward,
            ReadClanLeagueReward,
            ReadBattle,
            ReadCrimes,
            ReadOnlineReward,
        ];
        foreach (var read in readers)
        {
            read(p_reply);
        }

        SharedData.userDataLoaded = true;
        Log.Info($"[GameAPI] Connected as {SharedData.username} [ID: {SharedData.userId}]");
        if (hasToSendUserAgent)
        {
            hasToSendUserAgent = false;
            Ask("user_idfa", null, ("user_agent", UserAgentGenerator.GetUserAgent()));
        }

        InviteLinks.LookForCode();
        OnUserDataReceived.Raise();
    }

    private static void ReadBadges(JSONNode p_reply)
    {
        if (p_reply["job_completed"] == 1)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.jobs_center), "");
        }

        if (p_reply["quest_completed"] == 1)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.quests_completed), "");
        }

        if (p_reply["new_items"] == 1)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.inventory_crimeItems), "");
        }
    }
}
