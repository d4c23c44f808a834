namespace Velmora.Managers;

/// <summary>A builder: what he works on, or what would make him work.</summary>
internal sealed class BuilderRow : Node
{
    private static readonly Tint locked = Tint.Grey();

    private readonly E_Builder builder;
    private readonly DialogSpeaker portrait;
    private readonly IdleUIVfxManager idleVfx;
    private readonly Image padlock;
    private readonly Label message, contract;
    private readonly ProgressBar timerBar;
    private readonly Button buildButton, finishButton;

    private BaseBuilding? job;

    public BuilderRow(E_Builder p_builder, int p_face)
    {
        builder = p_builder;
        (Left, Right, Height) = (0, 0, 290);
        Children =
        [
            new ListRow(),
            portrait = new DialogSpeaker { Left = 28, Width = 200, Height = 250, Bottom = 20, Boss = $"helper_{p_face}" },
            idleVfx = new IdleUIVfxManager { Left = 168, Top = 76 },
            padlock = new Image(Pictures.Icon("lock")) { Left = 78, Width = 100, Bottom = 52 },
            new Column
            {
                Left = 260,
                Width = 440,
                Gap = 16,
                Children =
                [
                    message = new Label("", Letters.Sentence with { Size = 38 }) { Left = 0, Right = 0, Align = Align.Left, MaxLines = 3 },
                    timerBar = new ProgressBar(Palette.Gold) { Left = 0, Right = 0 },
                    contract = new Label("", Letters.Hint) { Left = 0 },
                ],
            },
            buildButton = new Button("builder_manager_build") { Tapped = () => HudShortcut.Open(E_ScreenName.ShopBuildingTab) },
            finishButton = new Button(p_colour: Tone.Gold) { Name = $"finish_{p_builder}", Tapped = FinishNow },
        ];
        Array.ForEach([buildButton, finishButton], Place);
    }

    /// <summary>Says for whom he works.</summary>
    public string LockedKey { get; init; } = "";

    /// <summary>Leads to what makes him work.</summary>
    public Button? UnlockButton
    {
        get;
        init
        {
            field = value;
            Place(Add(value!));
        }
    }

    /// <summary>The screen has just opened: what was done before is old news.</summary>
    public void Begin()
    {
        job = null;
        Show();
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameManager.OnTimersUpdate, Show);
        WhileEnabled(WSSConnectionManager.OnMessageApplied, _ => Show());
    }

    private static void Place(Button p_button) => (p_button.Right, p_button.Width) = (30, 330);

    private static string Value(string p_text) => LocalizationManager.Marked($"<b>{p_text}</b>");

    private void Show()
    {
        var crew = SharedData.builderManagement;
        if (job is { IsUpgrading: false })
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue(
                "upgrade_finished_message", ("{building_name}", LocalizationManager.Marked(job.BuildingNameCapital))));
        }

        job = crew.JobOf(builder);
        var isLocked = job is null && !crew.IsUnlocked(builder);
        (portrait.Tint, padlock.IsActive) = (isLocked ? locked : null, isLocked);
        UnlockButton?.IsActive = isLocked;
        buildButton.IsActive = idleVfx.IsActive = job is null && !isLocked;
        timerBar.IsActive = finishButton.IsActive = job is not null;
        message.Text = job is not null ? WorkOn(job) : LocalizationManager.GetKeyValue(
            isLocked ? LockedKey : "builder_manager_available_message",
            ("{color_open}", $"{LocalizationManager.VALUE_COLOUR}<b>"),
            ("{color_close}", $"</b>{LocalizationManager.COLOUR_END}"));
        contract.IsActive = builder == E_Builder.Contract && crew.IsThirdBuilderUnlocked;
        contract.Text = LocalizationManager.GetKeyValue(
            "builder_manager_expire_message", ("{time_left}", Value(Notation.ShortDate(crew.ContractLeft))));
        if (job is not null)
        {
            timerBar.Share = 1 - job.UpgradeTime / Math.Max(1.0, job.upgradeTimeRequired);
            timerBar.Text = Notation.ShortDate(job.UpgradeTime);
            finishButton.Price = job.UpgradeGoldCost;
            finishButton.IsWaiting = job.IsBusy;
        }
    }

    private static string WorkOn(BaseBuilding p_job) => LocalizationManager.GetKeyValue(
        p_job.BuildingLevel == 0 ? "builder_manager_construction_message" : "builder_manager_working_message",
        ("{building_name}", $"<b>{p_job.BuildingNameCapital}</b>"),
        ("{level}", Value($"{p_job.BuildingLevel + 1}")));

    private void FinishNow()
    {
        if (job is { IsBusy: false } && SharedData.resourcesData.SpendGold(job.UpgradeGoldCost))
        {
            GameManager.API.BuildingUpgradeInstant(job);
            finishButton.IsWaiting = true;
        }
    }
}
