namespace Velmora.Utility.UI;

/// <summary>The last lines of a conversation where there is little room. A new one pushes the others up.</summary>
public sealed class MessagePreviewContainer : Column
{
    private const int LINES = 2;

    private const double ANIM_DURATION = 0.15;
    private const double LINE_HEIGHT = 44;

    private readonly Label[] lines = [.. Enumerable.Range(0, LINES).Select(_ => new Label("", Letters.Sentence with { Size = 32 })
    {
        Left = 0, Right = 0, Height = LINE_HEIGHT, Align = Align.Left, MaxLines = 1,
    })];

    public MessagePreviewContainer() => Children = lines;

    /// <param name="p_messages">The newest last.</param>
    /// <param name="p_new">What has just come, if it is for here.</param>
    public void Display(IEnumerable<ChatMessage> p_messages, ChatMessage? p_new = null)
    {
        var messages = p_messages.TakeLast(LINES).ToList();
        foreach (var (i, line) in lines.Index())
        {
            line.IsActive = i < messages.Count;
            line.Text = line.IsActive ? Describe(messages[i]) : "";

            // The line before may have come a moment ago.
            (line.Y, line.Opacity) = (0, 1);
        }

        if (messages.LastOrDefault() is { } newest && newest == p_new)
        {
            lines[messages.Count - 1].FadeFrom(0, ANIM_DURATION);
            foreach (var line in lines.Take(messages.Count - 1))
            {
                line.MoveYFrom(-LINE_HEIGHT, ANIM_DURATION);
            }
        }
    }

    private static string Describe(ChatMessage p_message) => p_message.type is "system" or "assembly_request"
        ? ChatNotice.InPreview(p_message)
        : $"{ChatNotice.BoldBlue(LocalizationManager.Plain(p_message.username))} {LocalizationManager.Plain(p_message.message)}";
}
