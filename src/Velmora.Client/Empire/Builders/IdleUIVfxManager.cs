namespace Velmora.Managers;

/// <summary>The snores of somebody who has nothing to do: three letters that drift up and away, one after the other.</summary>
internal sealed class IdleUIVfxManager : Node
{
    private const int LETTERS = 3;
    private const double SIZE = 26;
    private const double DRIFT_SECONDS = 3;

    public IdleUIVfxManager()
    {
        (Width, Height, IsTouchable) = (SIZE, SIZE, false);
        Children =
        [
            .. Enumerable.Range(0, LETTERS).Select(_ => new Node
            {
                Width = SIZE, Height = SIZE, Opacity = 0, Scale = 0, Look = new SkinLook(new Skin.Snore()),
            }),
        ];
    }

    protected override void OnStarted()
    {
        for (var i = 0; i < LETTERS; i++)
        {
            var letter = Children[i];
            letter.MoveXTo(100, DRIFT_SECONDS).Delayed(i).Repeated();
            letter.MoveYTo(50, DRIFT_SECONDS, Ease.OutBack).Delayed(i).Repeated();
            letter.ScaleTo(1, DRIFT_SECONDS / 2, Ease.OutQuart).Delayed(i).BackAndForth();
            letter.FadeTo(1, DRIFT_SECONDS / 2).Delayed(i).BackAndForth();
        }
    }
}
