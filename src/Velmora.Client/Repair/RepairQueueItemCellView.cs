namespace Velmora.Managers;

/// <summary>A place in the queue: who lies there and when he is back, or nobody yet.</summary>
public sealed class RepairQueueItemCellView : Node
{
    private const double MARGIN = 13;

    private readonly Node emptyPlace;
    private readonly Image emptyPlaceIcon;
    private readonly RepairItemView itemView;
    private readonly TimePlate timeLeft;
    private readonly TweenButton removeButton;
    private readonly Image shieldImage;

    public RepairQueueItemCellView() => Children =
    [
        emptyPlace = new Node
        {
            Top = 14,
            Opacity = 0.6,
            Look = new SkinLook(new Skin.Slot()),
            Children = [emptyPlaceIcon = new Image { Width = 90, Opacity = 0.4 }],
        },
        itemView = new RepairItemView { Top = 14, IsTouchable = false },
        removeButton = new TweenButton { Name = "remove", Right = 2, Top = 2, Width = 62, Height = 62, Look = new SkinLook(new Skin.CloseKey()) },
        shieldImage = new Image(Pictures.Icon("shield")) { Name = "in_work", Left = 4, Top = 4, Width = 60, IsTouchable = false },
        timeLeft = new TimePlate { Bottom = 2 },
    ];

    /// <summary>How large the card is; 1 suits a narrow window.</summary>
    public double Enlargement
    {
        set
        {
            var size = RepairItemView.SizeOf(value);
            (emptyPlace.Width, emptyPlace.Height, Width) = (size.Width, size.Height, size.Width + 2 * MARGIN);
            itemView.Enlargement = value;
        }
    }

    /// <summary>A beating shield marks the one whose turn it is.</summary>
    protected override void OnStarted() => shieldImage.ScaleTo(1.25, 1, Ease.InOutSine).BackAndForth();

    /// <param name="p_rooms">Whose queue it is.</param>
    /// <param name="p_slot">Its place, from 0.</param>
    /// <param name="p_remove">Sends him back into the waiting room.</param>
    public void SetData(RepairRooms p_rooms, int p_slot, Action<RepairItemData> p_remove)
    {
        var item = p_rooms.slots.ElementAtOrDefault(p_slot);
        emptyPlace.IsActive = item is null;
        itemView.IsActive = removeButton.IsActive = item is not null;
        shieldImage.IsActive = item is not null && p_slot == 0;
        emptyPlaceIcon.Look = Pictures.Icon(p_rooms.IsHospital ? "heart" : "gear");
        (itemView.Scale, itemView.Opacity) = (1, p_slot == 0 ? 1 : 0.6);
        if (item is not null)
        {
            itemView.SetData(item);
            removeButton.Tapped = () => p_remove(item);
        }

        ShowProgress(p_rooms, p_slot);
    }

    public void ShowProgress(RepairRooms p_rooms, int p_slot)
    {
        var item = p_rooms.slots.ElementAtOrDefault(p_slot);
        timeLeft.Text = item is null ? "" : Notation.ShortDate(p_rooms.TimeUntilBack(p_slot));
        if (item is not null)
        {
            itemView.ShowDefense(item);
        }
    }

    /// <summary>Whole again, he walks off.</summary>
    public Motion RollOut(double p_seconds)
    {
        shieldImage.IsActive = false;
        return Together(itemView.ScaleTo(0, p_seconds), itemView.FadeTo(0, p_seconds));
    }
}
