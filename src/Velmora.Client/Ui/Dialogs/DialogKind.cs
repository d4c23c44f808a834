namespace Velmora.Managers;

/// <summary>What one kind of dialog says and asks. Texts are looked up and filled in when it is shown.</summary>
internal sealed record DialogKind(string Title = "", string Message = "")
{
    /// <summary>What stands in the message in place of its placeholders.</summary>
    public (string Placeholder, object Value)[] Values { get; init; } = [];

    /// <summary>What stands below the message, put together already.</summary>
    public string Addition { get; init; } = "";

    /// <summary>The boss who says it, by name.</summary>
    public string Speaker { get; init; } = "samuel";

    public DialogInput? Input { get; init; }

    public bool AsksForStars { get; init; }

    /// <summary>The one next step.</summary>
    public DialogButton? Yes { get; init; }

    /// <summary>A second choice of the same weight.</summary>
    public DialogButton? OtherYes { get; init; }

    public DialogButton? No { get; init; }

    /// <summary>What gold buys.</summary>
    public DialogButton? Pay { get; init; }

    /// <summary>The step takes something away for good: its button warns.</summary>
    public bool IsDangerous { get; init; }

    /// <summary>What the cross and the back key do. If there is nothing, only an answer ends it.</summary>
    public Action? Closing { get; init; } = DialogKinds.Close;

    /// <summary>What follows if it goes without another answer than no, whichever way.</summary>
    public Action? Declined { get; init; }

    /// <summary>A tap beside it doesn't close it.</summary>
    public bool IsModal { get; init; }

    /// <summary>It is about the selected building and goes with the selection.</summary>
    public bool IsAboutSelection { get; init; }
}

/// <summary>A button by the key of its text and what it does, in this order.</summary>
internal sealed record DialogButton(string Key, params Action[] Actions)
{
    /// <summary>In gold.</summary>
    public int? Price { get; init; }

    /// <summary>The price isn't known yet.</summary>
    public bool IsWaiting { get; init; }
}

/// <summary>What the player writes. The button gets it.</summary>
internal sealed record DialogInput(string PlaceholderKey, string LabelKey = "")
{
    /// <summary>Whether there is room for more than a line.</summary>
    public bool HasLines { get; init; }

    public string StartText { get; init; } = "";

    public int MaxLength { get; init; } = int.MaxValue;

    public Func<char, bool> Allows { get; init; } = _ => true;
}
