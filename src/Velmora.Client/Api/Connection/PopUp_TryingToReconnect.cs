namespace Velmora.Managers;

/// <summary>Says that the server can't be reached, over everything else. It goes by itself with the server's next word.</summary>
public sealed class PopUp_TryingToReconnect : Node
{
    private readonly SimpleDialogManager dialog;

    /// <summary>What the player was writing into.</summary>
    private TextField? interrupted;

    public PopUp_TryingToReconnect() => Children = [dialog = new SimpleDialogManager()];

    public static PopUp_TryingToReconnect Instance { get; private set; } = null!;

    public bool IsOpen => dialog.isScreenOpen;

    /// <param name="p_why">If it isn't just the line.</param>
    public void Show(E_simpleDialogType p_why = E_simpleDialogType.ConnectionError)
    {
        if (!dialog.Shows(p_why))
        {
            interrupted = Stage.Keyboard.Field ?? interrupted;
            dialog.ShowPersistentDialog(p_why);
        }
    }

    public void ClosePopUpAfterReconnect()
    {
        if (IsOpen)
        {
            dialog.ShowScreen(false);
            Stage.Keyboard.GoTo(interrupted is { IsEnabled: true } ? interrupted : null);
            interrupted = null;
        }
    }

    protected override void OnCreated() => Instance = this;
}
