namespace Velmora.Server.Casino;

/// <summary>The next number is higher or lower, never the same. One wrong guess ends the game, and so do ten right ones.</summary>
internal static class HigherLower
{
    /// <summary>Only who has beaten so many areas of the campaign is let to the table.</summary>
    private const int OpensAfterAreas = 10;

    public static bool IsOpen(Turn turn) => turn.Player.Journey.Areas >= OpensAfterAreas;

    public static Json Play(Turn turn) => turn.One<E_HigherLowerAction>("action") switch
    {
        E_HigherLowerAction.start => Start(turn),
        var guess => Guess(turn, guess is E_HigherLowerAction.higher),
    };

    /// <summary>However the game ends, the player keeps what the right guesses have brought.</summary>
    public static int EndGame(Turn turn)
    {
        var gambler = turn.Player.Gambler;
        var chips = turn.Economy.Casino.HigherLower.GetValueOrDefault(gambler.Game?.Round ?? 0);
        gambler.Game = null;
        if (chips > 0)
        {
            turn.Player.Purse.Earn(CasinoChips, chips);
            turn.Happened(Deed.win_higher_lower);
        }

        return chips;
    }

    public static Json Reward(int chips) => new() { ["item"] = CasinoChips.WireName, ["amount"] = chips };

    /// <param name="other">Not this one.</param>
    internal static int DrawNumber(Random chance, int other = 0)
    {
        var numbers = HigherLowerRules.HIGHEST_NUMBER - (other > 0 ? 1 : 0);
        var number = chance.Next(numbers) + 1;
        return other > 0 && number >= other ? number + 1 : number;
    }

    private static Json Start(Turn turn)
    {
        turn.RefuseWithoutCasino();
        Refuse.Unless(IsOpen(turn), "requirements_not_met");
        EndGame(turn);
        if (turn.One<E_CasinoGamesCurrency>("currency") is E_CasinoGamesCurrency.free)
        {
            turn.TakeFree(Wait.FreeHigherLower);
        }
        else
        {
            turn.Player.Purse.Pay(CasinoChips, CasinoPrices.HIGHER_LOWER);
        }

        turn.Happened(Deed.play_higher_lower);
        var game = new HigherLowerGame(Round: 0, DrawNumber(turn.Chance));
        turn.Player.Gambler.Game = game;
        return Describe(game, goesOn: true);
    }

    private static Json Guess(Turn turn, bool isHigher)
    {
        var game = turn.Player.Gambler.Game;
        Refuse.If(game is null, "no_game");
        var number = DrawNumber(turn.Chance, other: game.Number);
        var isRight = number > game.Number == isHigher;
        game = new HigherLowerGame(isRight ? game.Round + 1 : game.Round, number);
        turn.Player.Gambler.Game = game;
        if (isRight && game.Round < HigherLowerRules.ROUNDS)
        {
            return Describe(game, goesOn: true);
        }

        if (isRight)
        {
            turn.Happened(Deed.jackpot_higher_lower);
        }

        return Describe(game, goesOn: false).Add(new Json
        {
            ["reward"] = Reward(EndGame(turn)),
            ["next_higher_lower"] = turn.SecondsUntilFree(Wait.FreeHigherLower),
        });
    }

    private static Json Describe(HigherLowerGame game, bool goesOn) => new()
    {
        ["round"] = game.Round,
        ["number"] = game.Number,
        ["result"] = goesOn ? "game_continues" : "game_over",
    };
}

/// <param name="Round">How many guesses were right.</param>
/// <param name="Number">Drawn last.</param>
public sealed record HigherLowerGame(int Round, int Number);
