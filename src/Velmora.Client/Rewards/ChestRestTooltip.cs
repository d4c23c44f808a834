namespace Velmora.Managers;

/// <summary>What chests say that rest after they were emptied. Now and then one of them can be had at once.</summary>
public static class ChestRestTooltip
{
    /// <summary>A fifth of what time usually costs.</summary>
    public static int PriceFor(DateTimeTimer p_rest) => (ResourcesData.FinishCost(p_rest.AccurateTimeLeft) + 4) / 5;

    /// <param name="p_chest">Where it is said.</param>
    /// <param name="p_rest">How long it still rests.</param>
    /// <param name="p_skip">Asks the server for it once the player has the gold.</param>
    public static void Show(Node p_chest, DateTimeTimer p_rest, Func<WssRequest> p_skip)
    {
        if (SharedData.boxSkipTimer.AccurateTimeLeft is > 0 and var left)
        {
            TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetKeyValue("box_tooltip_next_skip_info_msg_new"), p_chest, p_width: 550, p_timerUpdateValue: left);
            return;
        }

        var button = new TooltipButtonData(LocalizationManager.GetKeyValue("finish_now"), () => Skip(p_rest, p_skip))
        {
            goldPrice = () => PriceFor(p_rest),
        };
        TooltipManager.Instance.ShowTooltip(
            LocalizationManager.GetKeyValue("job_box_tooltip_button_message"), p_chest, p_width: 550, button);
    }

    private static void Skip(DateTimeTimer p_rest, Func<WssRequest> p_skip)
    {
        if (SharedData.resourcesData.SpendGold(PriceFor(p_rest)))
        {
            p_skip();
        }
    }
}
