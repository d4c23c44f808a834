namespace Velmora.Managers.Campaign;

/// <summary>The marker of a stage. Dots lead to it from the one before.</summary>
public class CampaignStageManager : Sprite2DButton
{
    private const double FALL = 160;
    private const double SECONDS_TO_FALL = 0.35;
    private const double SECONDS_APART = 0.04;
    private const double SECONDS_TO_LEAVE = 0.2;

    /// <summary>How far the light round the stage that is next reaches beyond its marker.</summary>
    private const double GLOW = 60;

    private readonly Node glowEffect;
    private readonly Image stageIcon;
    private readonly Label availableStageLabel;
    private readonly SpritesRendererFader spritesFader = new();
    private readonly int stage;

    private Motion? fall, glowing;

    public CampaignStageManager(int p_stage)
    {
        (stage, Name, Width, Height, Tapped) = (p_stage, $"stage {p_stage}", 96, 96, PushCallback);
        Children =
        [
            glowEffect = new Node { Left = -GLOW, Right = -GLOW, Top = -GLOW, Bottom = -GLOW, Look = new SkinLook(new Skin.Puff(Palette.Gold)) },
            stageIcon = new Image(),
            availableStageLabel = new Label("", Letters.Name),
            spritesFader,
        ];
        spritesFader.AddSprite(this);
    }

    /// <summary>The dots, which lie behind all markers.</summary>
    public Image[] pathPoint
    {
        get;
        set
        {
            field = value;
            Array.ForEach(value, spritesFader.AddSprite);
        }
    } = [];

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
        ShowGlow();
        stageIcon.Look = Pictures.Part($"{PictureName}_{myStatus}");
        Array.ForEach(pathPoint, dot => dot.Look = Pictures.Part($"path_{myStatus}"));
        UpdateStatus();
    }

    /// <summary>They fall into place coin by coin, the first one first, and leave together.</summary>
    /// <param name="p_in">Whether they come.</param>
    /// <param name="p_afterFadeOutAction">When they have left.</param>
    public void FadeInGraphics(bool p_in, Action p_afterFadeOutAction)
    {
        fall?.Complete();
        if (p_in)
        {
            spritesFader.Clear();
            spritesFader.Fade(p_in: true, SECONDS_TO_FALL / 2).Delayed(stage * SECONDS_APART);
            fall = MoveYFrom(Y + FALL, SECONDS_TO_FALL, Ease.OutBounce).Delayed(stage * SECONDS_APART);
        }
        else
        {
            spritesFader.Fade(p_in: false, SECONDS_TO_LEAVE, p_afterFadeOutAction);
        }
    }

    protected override void OnEnabled() => ShowGlow();

    protected override void OnDisabled() => ShowGlow();

    protected virtual void UpdateStatus()
    {
        var tone = myStatus switch { E_StageStatus.complete => Tone.Green, E_StageStatus.current => Tone.Gold, _ => Tone.Grey };
        (availableStageLabel.Text, availableStageLabel.Style) = ($"{stage}", Letters.OnKey(tone) with { Size = 54 });
    }

    /// <summary>It breathes while somebody can see it.</summary>
    private void ShowGlow()
    {
        glowing?.Stop();
        (glowEffect.IsActive, glowEffect.Opacity) = (myStatus is E_StageStatus.current, 1);
        glowing = IsEnabled && glowEffect.IsActive ? glowEffect.FadeTo(0.35, 0.8, Ease.InOutSine).BackAndForth() : null;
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
