namespace Velmora.Managers.Campaign;

/// <summary>The marker of a stage. Dots lead to it from the one before.</summary>
public class CampaignStageManager : Sprite2DButton
{
    private const double FALL = 160;
    private const double SECONDS_TO_FALL = 0.35;
    private const double SECONDS_APART = 0.04;

    /// <summary>The dots, which lie behind all markers.</summary>
    public Image[] pathPoint = [];

    private readonly Image stageIcon;
    private readonly Label availableStageLabel;
    private readonly int stage;

    private Motion? fall;

    public CampaignStageManager(int p_stage)
    {
        (stage, Name, Width, Height, Tapped) = (p_stage, $"stage {p_stage}", 96, 96, PushCallback);
        Children = [stageIcon = new Image(), availableStageLabel = new Label("", Letters.Name)];
    }

    protected E_StageStatus myStatus { get; private set; }

    protected AreaStageInfo myAreaStageInfo { get; private set; } = new();

    /// <summary>What the names of its pictures begin with.</summary>
    protected virtual string PictureName => "stage";

    /// <param name="p_stageInfo">How it stands there.</param>
    /// <param name="p_previousStageCompleted">Then it is open, whatever the server says.</param>
    public void Initialize(AreaStageInfo p_stageInfo, bool p_previousStageCompleted)
    {
        myAreaStageInfo = p_stageInfo;
        myStatus = p_stageInfo.status is E_StageStatus.locked && p_previousStageCompleted ? E_StageStatus.current : p_stageInfo.status;
        stageIcon.Look = Pictures.Part($"{PictureName}_{myStatus}");
        Array.ForEach(pathPoint, dot => dot.Look = Pictures.Part($"path_{myStatus}"));
        UpdateStatus();
    }

    /// <summary>Coin by coin, the first one first.</summary>
    public void FallIntoPlace()
    {
        fall?.Complete();
        fall = Together(
        [
            MoveYFrom(Y + FALL, SECONDS_TO_FALL, Ease.OutBounce), FadeFrom(0, SECONDS_TO_FALL / 2),
            .. pathPoint.Select(dot => dot.FadeFrom(0, SECONDS_TO_FALL)),
        ]).Delayed(stage * SECONDS_APART);
    }

    protected virtual void UpdateStatus()
    {
        var tone = myStatus switch { E_StageStatus.complete => Tone.Green, E_StageStatus.current => Tone.Gold, _ => Tone.Grey };
        (availableStageLabel.Text, availableStageLabel.Style) = ($"{stage}", Letters.OnKey(tone) with { Size = 54 });
    }

    private void PushCallback()
    {
        if (myStatus is E_StageStatus.locked)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("campaign_stage_locked"), p_showPosition: this);
            return;
        }

        SharedData.campaignInfo.SelectedStageInfo = myAreaStageInfo;
        ScreensManager.Instance.ShowScreen(E_ScreenName.CampaignStageInfo);
    }
}
