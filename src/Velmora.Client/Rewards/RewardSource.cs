namespace Velmora.Managers;

/// <summary>Where rewards come from, and what the player is told about them. A new source is a line here.</summary>
/// <param name="titleKey">Over everything.</param>
/// <param name="picture">What they came in.</param>
/// <param name="messageKeys">Sentences above the things.</param>
public sealed record RewardSource(string titleKey, string picture, params string[] messageKeys)
{
    private const string FOR_YOU = "job_box_reward_message_new";
    private const string THIS_WAS_IN_IT = "reward_screen_content_message";
    private const string BOSS_CLAIMED = "boss_recruit_resume_single_message";
    private const string BOSSES_CLAIMED = "boss_recruit_resume_plural_message";

    public static readonly RewardSource JobBox = new("job_box_reward_title", "chest_wooden_open", FOR_YOU);
    public static readonly RewardSource PvpBox = new("pvp_box_reward_title", "chest_silver_open", FOR_YOU);
    public static readonly RewardSource VipFreeChest = new("daily_free_chest_upper", "chest_vip_free", FOR_YOU);
    public static readonly RewardSource VipGoldChest = new("the_gold_chest_upper", "chest_vip_golden", FOR_YOU);
    public static readonly RewardSource GoldenMachineChest = new("here_is_your_bonus_chest_upper", "chest_wooden_open", FOR_YOU);
    public static readonly RewardSource ClanChest = new("here_is_your_clan_chest_upper", "chest_golden_open", FOR_YOU);
    public static readonly RewardSource Recruits = new("boss_recruit_resume_title", "hat")
    {
        screenName = E_ScreenName.BossRecruitResume, claimedKey = BOSSES_CLAIMED, claimedOneKey = BOSS_CLAIMED,
    };

    public static readonly RewardSource Training = new("boss_training_result_title", "dumbbell")
    {
        screenName = E_ScreenName.BossTrainingResult, claimedKey = BOSSES_CLAIMED, claimedOneKey = BOSS_CLAIMED,
    };

    public static readonly RewardSource Library =
        new("you_gained_knowledge_upper", "book_epic", "you_gained_knowledge_through_library", "library_this_is_what_you_gained");

    public static readonly RewardSource Tutorial =
        new("tutorial_reward_title", "gift", "tutorial_reward_message", THIS_WAS_IN_IT) { claimedKey = "rewards_claimed" };

    public E_ScreenName screenName { get; init; } = E_ScreenName.Rewards;

    /// <summary>Said when the player has taken them.</summary>
    public string claimedKey { get; init; } = "items_and_resources_claimed";

    /// <summary>Said instead if there was only one, and that matters.</summary>
    public string? claimedOneKey { get; init; }

    /// <summary>Of a pack, an offer or what was made, in the player's language.</summary>
    public string packName { get; init; } = "";

    /// <summary>How good the chest is, if that has a name.</summary>
    public string chestTier { get; init; } = "";

    /// <summary>Otherwise only the best things come on stage, and the others just fall into their places.</summary>
    public bool AreAllOnStage => this == Recruits || this == Training;

    public string Message => string.Join('\n', messageKeys.Select(Say));

    public static RewardSource ShopPack(E_ShopPackType p_pack) =>
        Offer(LocalizationManager.GetKeyValue($"shop_pack_{p_pack}")) with { claimedKey = "pack_content_claimed_message_new" };

    public static RewardSource Offer(string p_title) =>
        new("reward_screen_title_shop_pack", "gift", "reward_screen_message_shop_pack_new", THIS_WAS_IN_IT) { packName = p_title };

    public static RewardSource Workshop(IEnumerable<SimpleItemData> p_made) => new("workshop_ready_title", "gear", "workshop_production_ready")
    {
        screenName = E_ScreenName.WorkshopProductionComplete,
        claimedKey = "item_added_to_inventory_new",
        packName = string.Join(", ", p_made.Select(item => $"{item.itemName} x{Notation.SpacedNumber(item.itemAmount)}")),
    };

    /// <param name="p_chest">Its picture, such as "chest_silver".</param>
    public static RewardSource LeagueChest(string p_chest) => new("league_reward_screen_title", $"{p_chest}_open", FOR_YOU);

    public string ClaimedMessage(int p_items) => Say(p_items == 1 ? claimedOneKey ?? claimedKey : claimedKey);

    private string Say(string p_key) => LocalizationManager.GetMarkedValue(
        p_key,
        ("{username}", LocalizationManager.Marked(LocalizationManager.Plain(SharedData.username))),
        ("{pack_name}", LocalizationManager.Marked(packName)),
        ("{item}", LocalizationManager.Marked(packName)));
}
