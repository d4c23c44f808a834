namespace Velmora.Managers;

/// <summary>Something that a job asks for, and how much of it the player has. A tap tells where to find it.</summary>
public sealed class JobsItemView : TweenButton
{
    private readonly Label nameLabel, amountLabel;
    private readonly Image icon;
    private readonly StarRow stars;

    private E_ItemType itemType;

    public JobsItemView()
    {
        (Width, Height, Tapped) = (360, 430, OnJobItemClick);
        Children =
        [
            nameLabel = new Label("", Letters.SmallName) { Left = 20, Right = 20, Top = 22, Height = 84, MaxLines = 2, Shrinks = true },
            icon = new Image { Width = 190, Y = -4 },
            stars = new StarRow { Bottom = 78 },
            amountLabel = new Label("", Letters.Number with { Size = 44 }) { Bottom = 18 },
        ];
    }

    public void SetData(JobItemData p_item)
    {
        itemType = p_item.itemType;
        Look = new SkinLook(new Skin.Slot(p_item.IsThere ? Tone.Green : Tone.Red));
        Name = nameLabel.Text = LocalizationManager.GetKeyValue($"{itemType}");
        icon.Look = GameLocalDatabase.GetItemSprite(itemType);
        stars.Earned = p_item.itemRarity;
        amountLabel.Text = $"{Notation.SpacedNumber(p_item.availableValue)} / {p_item.requiredValue}";
        amountLabel.Style = Letters.Number with { Size = 44, Colour = p_item.IsThere ? Palette.Green : Palette.Red };
    }

    private void OnJobItemClick()
    {
        SharedData.jobsSelectedItemBuildingType = itemType.CrimeBuilding;
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.JobsItem);
    }
}
