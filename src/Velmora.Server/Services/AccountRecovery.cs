namespace Velmora.Server.Services;

/// <summary>
/// With an e-mail address an account is safe: who can read a letter sent there gets it back, on any machine. Only one
/// machine has the account then; the other one is told.
/// </summary>
internal static class AccountRecovery
{
    public static Json Secure(Turn turn)
    {
        var email = turn.Text("email", EmailAddress.LONGEST);
        if (!EmailAddress.IsValid(email))
        {
            return new Json { ["secure_error"] = "email_invalid" };
        }

        RefuseIfTaken(turn, email);
        return SendCode(turn, turn.Player, email, "letter_secure") is { } problem
            ? new Json { ["secure_error"] = problem }
            : new Json { ["secure_ok"] = "verification_sent" }.Add(WhereLettersLie(turn));
    }

    public static Json VerifySecuring(Turn turn)
    {
        var email = turn.Text("email", EmailAddress.LONGEST);
        var letters = turn.Get<Correspondence>(0);
        if (letters.ProblemWith(turn.Text("code"), email, turn.Address, turn.Now) is { } problem)
        {
            return new Json { ["secure_error"] = problem };
        }

        RefuseIfTaken(turn, email);
        letters.HaveServed(email, turn.Address, turn.Now);
        turn.Get<Mailbox>(turn.Player.Id).Name = email;
        turn.Happened(Deed.secure_account);
        return new Json { ["secure_ok"] = "secured" };
    }

    public static Json Recover(Turn turn)
    {
        var email = turn.Text("email", EmailAddress.LONGEST);
        if (!EmailAddress.IsValid(email))
        {
            return new Json { ["recover_error"] = "email_invalid" };
        }

        if (turn.Find<Mailbox>(email) is not { } owner)
        {
            return new Json { ["recover_error"] = "email_not_found" };
        }

        var player = turn.PlayerWith(owner);
        return SendCode(turn, player, email, "letter_recover") is { } problem
            ? new Json { ["recover_error"] = problem }
            : new Json { ["recover_ok"] = "verification_sent" }.Add(WhereLettersLie(turn));
    }

    public static Json VerifyRecovery(Turn turn)
    {
        var email = turn.Text("email", EmailAddress.LONGEST);
        if (turn.Find<Mailbox>(email) is not { } owner)
        {
            return new Json { ["recover_error"] = "invalid_code" };
        }

        var (player, letters) = (turn.PlayerWith(owner), turn.Get<Correspondence>(0));
        if (letters.ProblemWith(turn.Text("code"), email, turn.Address, turn.Now) is { } problem)
        {
            return new Json { ["recover_error"] = problem };
        }

        if (!turn.Has("confirm"))
        {
            return new Json { ["recover_ok"] = "please_confirm", ["username"] = player.Account.Name };
        }

        letters.HaveServed(email, turn.Address, turn.Now);
        var token = Session.NewToken(player);
        if (!turn.HasPlayer || turn.Player.Id != owner)
        {
            turn.SendAway(player, Session.TakenElsewhere());
        }

        return new Json { ["recover_ok"] = "recovered", ["user_id"] = $"{owner}", ["access_token"] = token };
    }

    public static Json TakeFeedback(Turn turn)
    {
        if (turn.Get<Correspondence>(0).NewCode(to: null, turn.Address, turn.Now) is not null)
        {
            var text = turn.Text("feedback", longest: 5000);
            turn.Write(new Letter(To: null, "en", "letter_feedback", ("player", turn.Player.Account.Name), ("text", text)));
        }

        return new Json();
    }

    /// <summary>Also somebody who asked for a code later can have been faster.</summary>
    private static void RefuseIfTaken(Turn turn, string email)
    {
        if (turn.Find<Mailbox>(email) is { } owner && owner != turn.Player.Id)
        {
            throw new Refusal(new Json { ["secure_error"] = "email_in_use", ["username"] = turn.PlayerWith(owner).Account.Name });
        }
    }

    private static string? SendCode(Turn turn, Player player, string email, string key)
    {
        if (turn.Get<Correspondence>(0).NewCode(email, turn.Address, turn.Now) is not { } code)
        {
            return "too_many_failures";
        }

        turn.Write(new Letter(email, player.Account.Language, key, ("player", player.Account.Name), ("code", code)));
        return null;
    }

    /// <summary>If no mail server carries them. Players on other machines can't look there, and have to ask for theirs.</summary>
    private static Json WhereLettersLie(Turn turn) =>
        turn.Settings.Mail is not null ? new Json()
        : turn.Address is null ? new Json { ["letters"] = PostOffice.FolderOf(turn.Settings) }
        : new Json { ["letters_held"] = 1 };
}
