namespace Velmora.Utility.UI;

/// <summary>How many friends have to be powerful, and what that brings.</summary>
public sealed class FriendInviteRewardCellView : Node, ICell<FriendReward>
{
    private readonly ListRow backgroundImage;
    private readonly Label friendsTag;
    private readonly Row rewardsToClaim, claimedLabelContainer;
    private readonly ItemSlot[] resources;

    private FriendReward step = new();

    public FriendInviteRewardCellView() => Children =
    [
        backgroundImage = new ListRow { Top = 6, Bottom = 6 },
        friendsTag = new Label("", Letters.Name) { Left = 40, Align = Align.Left },
        rewardsToClaim = new Row
        {
            Right = 30,
            Gap = 20,
            Children = resources = [.. Enumerable.Range(0, 2).Select(i => new ItemSlot { Width = 122, Height = 122, Tapped = () => Explain(i) })],
        },
        claimedLabelContainer = new Row
        {
            Right = 40,
            Gap = 16,
            Children = [new Image(Pictures.Icon("check")) { Width = 60 }, new LocalizeString("claimed", Letters.SmallName)],
        },
    ];

    public void SetData(FriendReward p_friendReward)
    {
        step = p_friendReward;
        var key = step.friends == 1 ? "friend" : "friends";
        friendsTag.Text = $"{Notation.SpacedNumber(step.friends)} {LocalizationManager.GetKeyValue(key)}";
        (rewardsToClaim.IsActive, claimedLabelContainer.IsActive) = (!step.claimed, step.claimed);

        // It lies in the inbox.
        backgroundImage.IsChosen = !step.claimed && SharedData.friends.FriendStatus.powered >= step.friends;
        foreach (var (i, slot) in resources.Index())
        {
            slot.IsActive = i < step.reward.Count;
            if (slot.IsActive)
            {
                var item = step.reward[i];
                (slot.Name, slot.Icon) = (item.item, GameLocalDatabase.GetItemSprite(item.ItemType));
                (slot.Amount, slot.Rarity) = ($"x{Notation.SpacedNumber(item.amount)}", item.rarity);
            }
        }
    }

    private void Explain(int p_resource)
    {
        var type = step.reward[p_resource].ItemType;
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            type == E_ItemType.item_gold ? LocalizationManager.GetKeyValue("item_gold") : LocalizationManager.GetItemDescription(type));
    }
}
