namespace Velmora.Managers.Campaign;

/// <summary>The marker of an area's boss. Whoever has found him sees him there, and how soon he will be gone.</summary>
public sealed class CampaignBossStageManager : CampaignStageManager
{
    private const double HIDING_SECONDS = 0.6;

    private readonly Node activeBossContainer, crown;
    private readonly Image bossIcon;
    private readonly TimePlate bossTimerText;

    public CampaignBossStageManager(int p_stage)
        : base(p_stage)
    {
        (Width, Height) = (140, 140);
        Add(crown = new Image(Pictures.Icon("crown")) { Width = 74, Y = 84, IsTouchable = false });
        Add(activeBossContainer = new Node
        {
            Width = 156,
            Height = 156,
            Y = 176,
            IsTouchable = false,
            Look = new SkinLook(new Skin.Bubble(Palette.Red)),
            Children =
            [
                new Node { Width = 132, Height = 132, Mask = Mask.Circle, Children = [bossIcon = new Image { Width = 132, Top = 0 }] },
                bossTimerText = new TimePlate { Bottom = -12 },
            ],
        });
    }

    protected override string PictureName => "stage_boss";

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, TickingTimer);

    protected override void UpdateStatus()
    {
        (activeBossContainer.IsActive, activeBossContainer.Scale) = (myAreaStageInfo.IsBossThere, 1);
        if (myAreaStageInfo.strongest_bosses is [var boss, ..])
        {
            bossIcon.Look = Pictures.Portrait(boss.name);
        }

        TickingTimer();
    }

    private void TickingTimer()
    {
        crown.IsActive = myStatus is E_StageStatus.current && !myAreaStageInfo.IsBossThere;
        if (myAreaStageInfo.IsBossThere)
        {
            bossTimerText.Text = Notation.ShortDate(myAreaStageInfo.boss_escapes_in_timer.AccurateTimeLeft);
        }
        else if (activeBossContainer is { IsActive: true, Scale: 1 })
        {
            AudioManager.PlaySound("PvpBossSwitch");
            activeBossContainer.ScaleTo(0, HIDING_SECONDS, Ease.InBack).Then(() => activeBossContainer.IsActive = false);
        }
    }
}
