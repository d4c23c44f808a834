namespace Velmora;

/// <summary>Something that a stage may bring. A tap explains it.</summary>
public sealed class PossibleLootItemCellView : Node
{
    public PossibleLootItemCellView(StagePossibleLootItem p_itemData)
    {
        var slot = new ItemSlot { Top = 0, Icon = GameLocalDatabase.GetItemSprite(p_itemData.Type), Rarity = p_itemData.rarity };
        slot.Tapped = () =>
            TooltipManager.Instance.ShowTooltip(LocalizationManager.GetItemDescription(p_itemData.Type), slot, p_width: 450);
        (Width, Height) = (150, 190);
        Children = [slot, new StarRow { Width = 130, Height = 26, Bottom = 0, Earned = p_itemData.rarity, IsTouchable = false }];
    }
}
