namespace Velmora.Engine;

/// <summary>What the keys do that write no letters.</summary>
public partial class TextField
{
    /// <summary>Where the caret wants to be in each line while it goes up and down.</summary>
    private double? _columnX;

    internal void Press(Key key, Modifiers modifiers)
    {
        var (selects, isCommand) = (modifiers.HasFlag(Modifiers.Shift), modifiers.HasFlag(Modifiers.Command));
        if (key is not (Key.Up or Key.Down))
        {
            _columnX = null;
        }

        switch (key)
        {
            case Key.Left or Key.Right when _draft.Selection.Length > 0 && !selects:
                MoveTo(key == Key.Left ? _draft.SelectionStart : _draft.SelectionEnd, selects);
                break;
            case Key.Left or Key.Right:
                MoveTo(Beside(key == Key.Right, isCommand), selects);
                break;
            case Key.Up or Key.Down:
                MoveTo(_writing.PlaceBeside(key == Key.Up ? -1 : 1, ref _columnX), selects);
                break;
            case Key.Home or Key.End when isCommand:
                MoveTo(key == Key.Home ? 0 : Text.Length, selects);
                break;
            case Key.Home or Key.End:
                MoveTo(_writing.EndOfLine(key == Key.Home), selects);
                break;
            case Key.Backspace or Key.Delete when IsInteractable:
                Edit(() => _draft.EraseTo(Beside(key == Key.Delete, isCommand)));
                break;
            case Key.Enter when HasLines:
                Insert("\n");
                break;
            case Key.Enter:
                Submitted?.Invoke();
                break;
            case var letter when isCommand:
                Command(letter, selects);
                break;
        }
    }

    private void Command(Key letter, bool isShifted)
    {
        switch (letter)
        {
            case Key.A:
                _draft.SelectAll();
                ShowDraft();
                break;
            case Key.C or Key.X when _draft.Selection.Length > 0:
                Stage.Device.Clipboard = _draft.Selection;
                if (letter == Key.X && IsInteractable)
                {
                    Edit(() => _draft.Write(""));
                }

                break;
            case Key.V:
                Insert(Stage.Device.Clipboard);
                break;
            case Key.Z when IsInteractable:
                Edit(isShifted ? _draft.Redo : _draft.Undo);
                break;
            case Key.Y when IsInteractable:
                Edit(_draft.Redo);
                break;
        }
    }

    private int Beside(bool isForward, bool isWord) => (isForward, isWord) switch
    {
        (true, true) => _draft.NextWord(_draft.Caret),
        (true, false) => _draft.Next(_draft.Caret),
        (false, true) => _draft.PreviousWord(_draft.Caret),
        (false, false) => _draft.Previous(_draft.Caret),
    };
}
