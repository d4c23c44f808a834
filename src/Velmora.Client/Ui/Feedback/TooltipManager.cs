namespace Velmora;

/// <summary>
/// Explains what was tapped, in a balloon that points at it. There is one at a time, and whatever the player does elsewhere closes it.
/// </summary>
public sealed class TooltipManager : Node
{
    private const double SCREEN_OFFSET = 40;
    private const double GAP = 34;

    private TooltipBalloon? balloon;
    private Node anchor;

    public TooltipManager() => anchor = this;

    public static TooltipManager Instance { get; private set; } = null!;

    public bool IsOpen => balloon is not null;

    /// <param name="p_message">With tags.</param>
    /// <param name="p_spawnPosition">What it explains; the middle of the screen if nothing is said.</param>
    /// <param name="p_width">How wide it may become.</param>
    /// <param name="p_button">Something to do about it. The tooltip closes then.</param>
    /// <param name="p_timerUpdateValue">
    /// Seconds that run down in place of "{time_left}" in the message. When they are over, so is the tooltip.
    /// </param>
    public void ShowTooltip(
        string p_message,
        Node? p_spawnPosition = null,
        double p_width = 460,
        TooltipButtonData? p_button = null,
        int p_timerUpdateValue = -1)
    {
        var message = new TooltipMessage(p_message, p_width, p_timerUpdateValue);
        Show(p_button is null ? [message] : [message, new TooltipButton(p_button)], p_spawnPosition);
    }

    /// <summary>What one of the game's things is good for.</summary>
    /// <param name="p_key">Of a text with its main words between colour tags.</param>
    /// <param name="p_spawnPosition">What it explains.</param>
    public void Explain(string p_key, Node p_spawnPosition) => ShowTooltip(
        LocalizationManager.GetMarkedValue(p_key), p_spawnPosition, p_width: 600);

    public void ShowMultiButtonTooltip(IEnumerable<TooltipButtonData> p_buttonsInfo, Node? p_spawnPosition = null) =>
        Show([.. p_buttonsInfo.Select(info => new TooltipButton(info))], p_spawnPosition);

    public void ShowMultiItemsTooltip(IEnumerable<ItemData> p_itemsInfo, Node? p_spawnPosition = null) =>
        Show([.. p_itemsInfo.Select(item => new TooltipItemInfo(item))], p_spawnPosition);

    public void CloseTooltip()
    {
        balloon?.Close();
        balloon = null;
    }

    protected override void OnCreated()
    {
        Instance = this;
        WhileAlive(Stage.Pointer.Pressed, OnPressed);
        WhileAlive(ScreensManager.OnScreenOpened, CloseTooltip);
        WhileAlive(ScreensManager.OnScreenUncovered, CloseTooltip);
        WhileAlive(ScreensManager.OnMapShown, CloseTooltip);
    }

    /// <summary>It goes with what it explains.</summary>
    protected override void OnLateFrame()
    {
        if (IsOpen && !anchor.IsEnabled)
        {
            CloseTooltip();
        }
    }

    private void OnPressed(Node? p_pressed)
    {
        if (balloon is not null && p_pressed?.IsWithin(balloon) != true)
        {
            CloseTooltip();
        }
    }

    private void Show(Node[] p_content, Node? p_spawnPosition)
    {
        CloseTooltip();
        balloon = Add(new TooltipBalloon(p_content));
        anchor = p_spawnPosition ?? this;
        Place(balloon, anchor);
        balloon.Open();
    }

    /// <summary>Above the anchor or, if there is no room, below it, and never over the edge of the screen.</summary>
    private void Place(TooltipBalloon p_balloon, Node p_anchor)
    {
        var (place, width, height) = (p_anchor.ScreenPosition, p_balloon.Width, p_balloon.Height);
        var distance = (p_anchor == this ? 0 : p_anchor.Height / 2) + GAP + height / 2;
        var isBelow = place.Y + distance + height / 2 > Stage.Height - SCREEN_OFFSET;
        var margin = SCREEN_OFFSET + width / 2 - Stage.Margin.X;
        var x = Math.Clamp(place.X, Math.Min(margin, Stage.Width / 2), Math.Max(Stage.Width - margin, Stage.Width / 2));
        p_balloon.ScreenPosition = (Math.Round(x), Math.Round(isBelow ? place.Y - distance : place.Y + distance));
        p_balloon.PointAt(place.X - (x - width / 2), isBelow);
    }
}
