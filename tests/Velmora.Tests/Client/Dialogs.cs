using Utility.Localization;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class Dialogs : IDisposable
{
    /// <summary>Other languages need more room than English, and buttons get it least.</summary>
    private const int LongTextFactor = 3;

    private readonly Stage _stage = Game.OpenCity(new TestDevice(), p_scale: 0.25);

    public Dialogs() => _stage.Step(0.1);

    [Theory]
    [InlineData(1)]
    [InlineData(LongTextFactor)]
    public void EveryKindHasItsTextsAndRoomForThem(int factor)
    {
        LocalizationManager.CurrentLanguageData = LocalizationManager.CurrentLanguageData!.ToDictionary(
            text => text.Key, text => string.Join(' ', Enumerable.Repeat(text.Value, factor)));
        var problems = new List<string>();
        foreach (var kind in Enum.GetValues<E_simpleDialogType>())
        {
            ScreensManager.Instance.ShowSimpleDialog(kind, () => { }, () => { });
            _stage.Step(0.5);
            problems.AddRange(Problems(ScreensManager.Instance.simpleDialogScreen).Select(problem => $"{kind}: {problem}"));
        }

        Assert.Empty(problems);
    }

    [Fact]
    public void QuestionAboutTheSelectedBuildingGoesWithTheSelection()
    {
        var screens = ScreensManager.Instance;
        screens.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
        Empire.BuilderSystem.Deselect();
        Assert.False(screens.AreAllScreensClosed);
        screens.ShowSimpleDialog(E_simpleDialogType.BuilderNotAvailableUpgrade);
        Empire.BuilderSystem.Deselect();
        Assert.True(screens.AreAllScreensClosed);
    }

    [Fact]
    public void WhatPlayersWroteCantBringTagsOrPlaceholders()
    {
        SharedData.tempUsername = "<b>{temp_username_proposal}</b>";
        SharedData.tempUsernameProposal = "Ann";
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.SettingsUsernameAlreadyInUse);
        _stage.Step(0.5);
        Assert.Contains(_stage.Shown, node => node.ReadableText?.Contains("‹b›{temp_username_proposal}‹/b›") ?? false);
    }

    public void Dispose()
    {
        SharedData.tempUsername = SharedData.tempUsernameProposal = "";
        _stage.Close();
    }

    private IEnumerable<string> Problems(SimpleDialogManager dialog)
    {
        var labels = _stage.Shown.OfType<Label>().Where(label => label.IsWithin(dialog) && label.Text.Length > 0);
        foreach (var label in labels)
        {
            var (x, y) = (label.ScreenPosition.X, label.ScreenPosition.Y);
            var (halfWidth, halfHeight) = (label.Width / 2, label.Height / 2);
            if (label.Text.StartsWith('{') && label.Text.EndsWith('}'))
            {
                yield return $"{label.Text} has no text";
            }

            if (label.TextWidth > label.Width + 1 || label.TextHeight > label.Height + 1)
            {
                yield return $"'{label.Text}' is larger than its place";
            }

            for (var holder = label.Parent!; holder != dialog; holder = holder.Parent!)
            {
                if (label.Width > holder.Width + 1 || label.Height > holder.Height + 1)
                {
                    yield return $"'{label.Text}' is larger than {holder}";
                }
            }

            if (x < halfWidth + 30 || x > _stage.Width - halfWidth - 30 || y < halfHeight || y > _stage.Height - halfHeight)
            {
                yield return $"'{label.Text}' leaves the panel";
            }
        }
    }
}
