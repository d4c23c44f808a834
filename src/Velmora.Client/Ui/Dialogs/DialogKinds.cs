namespace Velmora.Managers;

/// <summary>
/// The table of all dialogs, in one file for each part of the game. A row says the keys of title and message, what stands in
/// the placeholders, and what each button does.
/// </summary>
internal static partial class DialogKinds
{
    /// <param name="p_yes">What the caller wants done if the player agrees.</param>
    /// <param name="p_no">What the caller wants done if not.</param>
    public static DialogKind Find(E_simpleDialogType p_type, Action? p_yes, Action? p_no) =>
        OfGame(p_type, p_yes, p_no)
        ?? OfAccount(p_type, p_yes)
        ?? OfCity(p_type)
        ?? OfFights(p_type, p_yes, p_no)
        ?? OfWork(p_type, p_yes)
        ?? OfPeople(p_type, p_yes)
        ?? new DialogKind();

    public static void Close() => ScreensManager.Instance.CloseCurrentScreen();

    /// <summary>Something to take note of.</summary>
    private static DialogKind Tell(string p_title, string p_message, params (string, object)[] p_values) =>
        new(p_title, p_message) { Values = p_values, Yes = new("ok_button", Close) };

    /// <summary>A question that can be answered with no.</summary>
    private static DialogKind Ask(string p_title, string p_message, params (string, object)[] p_values) =>
        new(p_title, p_message) { Values = p_values, No = new("no_button", Close) };

    private static void CloseAll() => ScreensManager.Instance.CloseAllScreens();

    private static Action Open(E_ScreenName p_screen) => () => ScreensManager.Instance.ShowScreen(p_screen);

    /// <summary>The next question in the place of this one.</summary>
    private static Action Show(E_simpleDialogType p_type) => () => ScreensManager.Instance.ShowSimpleDialog(p_type);

    /// <summary>The caller's own action, if there is one, once the dialog is gone.</summary>
    private static Action[] CloseThen(Action? p_action) => p_action is null ? [Close] : [Close, p_action];

    private static Action[] Only(Action? p_action) => p_action is null ? [] : [p_action];

    private static string Plain(string p_playersText) => LocalizationManager.Plain(p_playersText);

    private static string Bold(string p_text) => $"<b>{p_text}</b>";
}
