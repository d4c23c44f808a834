namespace Velmora.Managers;

/// <summary>Says that the server can't be reached, over everything else. It goes by itself with the server's next word.</summary>
public sealed class PopUp_TryingToReconnect : Node
{
    private readonly SimpleDialogManager dialog;

    public PopUp_TryingToReconnect() => Children = [dialog = new SimpleDialogManager()];

    public static PopUp_TryingToReconnect Instance { get; private set; } = null!;

    public void Show()
    {
        if (!dialog.isScreenOpen)
        {
            dialog.ShowPersistentDialog(E_simpleDialogType.ConnectionError);
        }
    }

    public void ClosePopUpAfterReconnect()
    {
        if (dialog.isScreenOpen)
        {
            dialog.ShowScreen(false);
        }
    }

    protected override void OnCreated() => Instance = this;
}
