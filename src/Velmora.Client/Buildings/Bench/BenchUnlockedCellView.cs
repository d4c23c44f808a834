namespace Velmora.Managers;

/// <summary>A recipe that can be used. While it is on the workbench one sees how far it is, and can have more or less of it.</summary>
public sealed class BenchUnlockedCellView : Node
{
    private readonly BenchCard card;
    private readonly Button produceButton, collectButton, goldButton;
    private readonly Badge exclamationMarkObject, redBoxLabel;
    private readonly Node producingGroupObject;
    private readonly Label producingLabel;
    private readonly ProgressBar progressBar;
    private readonly SignButton plusButton, minusButton;

    private BenchData bench = null!;
    private BenchRecipe recipe = null!;
    private WssRequest? amountChange;

    public BenchUnlockedCellView() => (Left, Right, Children) = (8, 8,
    [
        card = new BenchCard { Left = 0, Right = 0, Top = 8, Bottom = 8 },
        produceButton = new Button { Right = 30, Width = 320, Tapped = ProduceButton },
        exclamationMarkObject = new Badge { Right = 22, Y = 56 },
        collectButton = new Button("workshop_collect") { Right = 30, Width = 320, Asks = () => GameManager.API.BenchProduceCollect(bench) },
        producingGroupObject = new Node
        {
            Right = 30,
            Top = 24,
            Bottom = 24,
            Width = 360,
            Children =
            [
                new Row
                {
                    Top = 0,
                    Height = 76,
                    Gap = 22,
                    Children =
                    [
                        minusButton = new SignButton("minus", Tone.Red) { Width = 72, Height = 72, Tapped = ProduceLessButton },
                        producingLabel = new Label("", Letters.Number with { Size = 46 }) { Width = 110 },
                        plusButton = new SignButton("plus") { Width = 72, Height = 72, Tapped = ProduceMoreButton },
                    ],
                },
                redBoxLabel = new Badge { Right = 12, Top = -14 },
                progressBar = new ProgressBar(Palette.Gold) { Left = 0, Right = 0, Top = 92, Height = 44 },
                goldButton = new Button("finish_now", Tone.Gold)
                {
                    Name = "Instant", Left = 0, Right = 0, Bottom = 0, Height = 92, Asks = FinishNowButton,
                },
            ],
        },
    ]);

    private bool IsOnWorkbench => bench.Produced == recipe;

    public void SetData(BenchData p_bench, BenchRecipe p_recipe)
    {
        (bench, recipe) = (p_bench, p_recipe);
        card.SetData(p_recipe, p_isLocked: false);
        produceButton.Text = LocalizationManager.GetKeyValue(p_bench.BeginKey);
        produceButton.Name = $"produce_{p_recipe.name}";
        ShowProgress();
    }

    public void ShowProgress()
    {
        var (isFree, isDone) = (bench.Produced is null, bench.Building is { IsProducing: false });
        produceButton.IsActive = !IsOnWorkbench;
        produceButton.IsInteractable = isFree;
        card.Opacity = isFree || IsOnWorkbench ? 1 : 0.55;
        exclamationMarkObject.Text = isFree && recipe.PayablePieces > 0 ? "!" : "";
        collectButton.IsActive = IsOnWorkbench && isDone;
        producingGroupObject.IsActive = IsOnWorkbench && !isDone;
        if (producingGroupObject.IsActive)
        {
            ShowBatch(bench.Building!.ProduceTime);
        }
    }

    private void ShowBatch(int p_timeLeft)
    {
        var isWaiting = amountChange is { IsOver: false };
        producingLabel.Text = $"x{bench.PiecesLeft}";
        redBoxLabel.Text = recipe.PayablePieces > 0 ? $"{Math.Min(recipe.PayablePieces, 99)}" : "";
        plusButton.IsInteractable = recipe.PayablePieces > 0 && !isWaiting;
        minusButton.IsInteractable = !isWaiting;
        progressBar.Share = 1 - (double)p_timeLeft / (bench.Building!.produceAmount * recipe.seconds);
        progressBar.Text = Notation.ShortDate(p_timeLeft);
        goldButton.Price = ResourcesData.FinishCost(p_timeLeft);
    }

    private void ProduceButton()
    {
        ScreensManager.Instance.Screen<BenchProduceScreenManager>().SetScreenData(bench, recipe);
        ScreensManager.Instance.ShowScreen(bench.ProduceScreen);
    }

    private void ProduceMoreButton()
    {
        if (!bench.HasRoom(bench.Building!.produceAmount + 1))
        {
            return;
        }

        amountChange = GameManager.API.BenchProduceMore(bench, recipe);
        ShowProgress();
    }

    /// <summary>Without its last piece nothing is left of a batch.</summary>
    private void ProduceLessButton()
    {
        if (bench.PiecesLeft < 2)
        {
            ScreensManager.Instance.ShowSimpleDialog(
                bench.CancelQuestion, () => GameManager.API.BenchProduceCancel(bench));
            return;
        }

        amountChange = GameManager.API.BenchProduceLess(bench, recipe);
        ShowProgress();
    }

    private WssRequest? FinishNowButton()
    {
        var timeLeft = bench.Building?.ProduceTime ?? 0;
        return SharedData.resourcesData.SpendGold(ResourcesData.FinishCost(timeLeft))
            ? GameManager.API.BenchProduceInstant(bench, timeLeft)
            : null;
    }
}
