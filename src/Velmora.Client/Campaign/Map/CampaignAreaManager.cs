namespace Velmora.Managers.Campaign;

/// <summary>An area of the map. From afar a sign tells how it stands there; from near one sees its ten stages.</summary>
public sealed partial class CampaignAreaManager : Node
{
    private const double TRANSITION_DURATION = 0.2;
    private const double LIGHTING_DURATION = 1.2;

    /// <summary>Its streets and houses, which lie behind all signs.</summary>
    public readonly Image areaSprite;

    private readonly int number;
    private readonly Look groundLook;
    private readonly Node activeAreaButton, inactiveAreaLocker, darkness, stages;
    private readonly Image activeAreaButtonRenderer;
    private readonly Label activeAreaLabel;
    private readonly CampaignStageManager[] stagesManagers;

    private CampaignAreaInfo myCampaignAreaInfo = new();
    private bool areStagesShown;
    private Action<int>? selectAreaCallback;
    private Motion? signSequence, invitation;

    /// <summary>What comes to the middle of the screen when the player goes there.</summary>
    public Point FocusPosition { get; }

    /// <param name="p_areaInfo">How it stands there.</param>
    /// <param name="p_areaSelectedDelegate">Is told the area's number when the player wants to go there.</param>
    public void SetAreaInfo(CampaignAreaInfo p_areaInfo, Action<int> p_areaSelectedDelegate)
    {
        // One that has just opened stays dark until the player looks.
        var isFirst = selectAreaCallback is null;
        darkness.IsActive = !p_areaInfo.IsAvailable || (darkness.IsActive && !isFirst);
        areaSprite.Look = p_areaInfo.IsAvailable ? groundLook : null;
        (myCampaignAreaInfo, selectAreaCallback) = (p_areaInfo, p_areaSelectedDelegate);
        var (sign, tone) = !p_areaInfo.IsAvailable ? ("area_locked", Tone.Grey)
            : p_areaInfo.Completed ? ("area_complete", Tone.Green)
            : ("area_current", Tone.Gold);
        activeAreaButtonRenderer.Look = Pictures.Part(sign);
        inactiveAreaLocker.IsActive = !p_areaInfo.IsAvailable;
        activeAreaLabel.Text = LocalizationManager.GetKeyValue("area_title", ("{num}", number));
        activeAreaLabel.Style = Letters.OnKey(tone) with { Size = 60 };
        foreach (var (i, info) in p_areaInfo.levels.Index())
        {
            stagesManagers[i].Initialize(info, i == 0 || p_areaInfo.levels[i - 1].status is E_StageStatus.complete);
        }
    }

    /// <summary>One that isn't done yet invites the player in.</summary>
    public void ShowSign(bool p_state)
    {
        signSequence ??= Together(
            Call(isComing => activeAreaButton.IsActive = isComing), activeAreaButton.FadeFrom(0, TRANSITION_DURATION)).Prepared();
        signSequence.Play(isForward: p_state);
        invitation?.Stop();
        (invitation, activeAreaButton.Scale) = (null, 1);
        if (p_state && myCampaignAreaInfo is { IsAvailable: true, Completed: false })
        {
            invitation = InOrder(
                Rest(2),
                activeAreaButton.ScaleTo(1.1, 0.3, Ease.OutQuad),
                activeAreaButton.ScaleTo(1, 0.5, Ease.OutBounce)).Repeated();
        }
    }

    public void ShowStages(bool p_state)
    {
        if (p_state != areStagesShown)
        {
            (areStagesShown, stages.IsActive, stages.IsTouchable) = (p_state, true, p_state);
            Array.ForEach(stagesManagers, stage => stage.FadeInGraphics(p_state, () => stages.IsActive = false));
        }
    }

    /// <summary>If it has just opened, its lights go on.</summary>
    public void LightUp()
    {
        if (darkness.IsActive && darkness.Opacity == 1 && myCampaignAreaInfo.IsAvailable)
        {
            AudioManager.PlaySound("UpgradeComplete");
            activeAreaButton.Punch(0.2, LIGHTING_DURATION);
            darkness.FadeTo(0, LIGHTING_DURATION, Ease.InOutBounce).Then(() => (darkness.IsActive, darkness.Opacity) = (false, 1));
        }
    }

    private void SelectArea()
    {
        if (myCampaignAreaInfo.IsAvailable)
        {
            selectAreaCallback?.Invoke(number);
        }
        else if (activeAreaButton.IsActive)
        {
            activeAreaButton.Shake((10, 0), 0.3, swings: 5);
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("campaign_area_locked"), p_showPosition: activeAreaButton);
        }
    }
}
