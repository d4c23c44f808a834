namespace Velmora.Data;

/// <summary>How the player sees what an area brings.</summary>
internal static class AreaRewardLook
{
    extension(AreaReward p_reward)
    {
        public Look Icon => Pictures.Icon(p_reward.PictureName);

        public string Description => p_reward.Name switch
        {
            "casino" => LocalizationManager.GetKeyValue("casino_building_name_capital"),
            "higher_lower" => LocalizationManager.GetKeyValue("unlock_higher_lower_reward"),
            var item => LocalizationManager.GetKeyValue($"item_amount_{item}", ("{num}", Notation.SpacedNumber(p_reward.Amount))),
        };

        /// <param name="p_remark">What it says about where it comes from.</param>
        public SimpleItemData AsItem(string p_remark) => p_reward.Amount == 0
            ? new ItemUnlockedData(p_reward.PictureName, p_reward.Description) { extraInfo = p_remark }
            : new ItemResourcesData(p_reward.Item, p_reward.Amount, p_rarity: 5) { extraInfo = p_remark };

        private string PictureName => p_reward.Name switch { "casino" => "casino_chips", "higher_lower" => "card", var item => item };
    }
}
