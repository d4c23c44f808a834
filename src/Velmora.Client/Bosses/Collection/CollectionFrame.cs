namespace Velmora.Ui;

/// <summary>What surrounds everything about bosses and weapons: the money that merging takes, and a panel with a way out.</summary>
public sealed class CollectionFrame : Node
{
    public required Node[] Content
    {
        init => Children =
        [
            new QuietStage(),
            new ResourceCounter(E_ResourceType.Cash, "cash") { Left = 40, Top = 40, Width = 400 },
            new ResourceCounter(E_ResourceType.Gold, "gold") { Left = 500, Top = 40, Width = 340, Shop = E_ScreenName.ShopGoldTab },
            new Panel { Left = 24, Right = 24, Top = 180, Bottom = 30, Children = [.. value, new CloseButton()] },
        ];
    }
}
