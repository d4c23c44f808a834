namespace Velmora.Server.Residents;

internal static class ResidentsFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new(Moving.LookAround, Moving.GoOn) { By = Asker.Clock },
            new(Plans.Act, Plans.Carry) { By = Asker.Clock },
            new(NewClans.Join, NewClans.GoOn) { By = Asker.Clock },
            new(HelpingHands.Help, HelpingHands.GoOn) { By = Asker.Clock },
            new(HelpingHands.AskForHelp, HelpingHands.Ask) { By = Asker.Clock },
            new(Talk.Chat, Talk.GoOn) { By = Asker.Clock },
        ],
        UserData = WakeUp,
        Watch = Watch,
        Begin = turn => Moving.GoOn(turn),
    };

    private static void Watch(Turn turn, Happening happening)
    {
        Talk.Watch(turn, happening);
        NewClans.Watch(turn, happening);
        HelpingHands.Watch(turn, happening);
    }

    /// <summary>A player has come into the game.</summary>
    private static Json WakeUp(Turn turn)
    {
        Moving.GoOn(turn);
        Talk.WakeUp(turn);
        HelpingHands.WakeUp(turn, turn.Player);
        return new Json();
    }
}
