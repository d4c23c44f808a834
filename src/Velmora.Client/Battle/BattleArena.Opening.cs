namespace Velmora.Managers;

/// <summary>How a fight begins, anew or after an interruption.</summary>
public sealed partial class BattleArena
{
    /// <summary>Who comes back so soon needs no countdown.</summary>
    private const double COUNTDOWN_COOLDOWN = 30;

    private async Routine C_Open()
    {
        if (Data.ResumeStatus is E_ResumeBattleStatus.Finished)
        {
            battle.Lose();
        }

        var isDecided = battle.Player.Alive == 0 || battle.Opponent.Alive == 0;
        if (isDecided || (Data.ResumeStatus is E_ResumeBattleStatus.Active && Data.SecondsSinceSave <= COUNTDOWN_COOLDOWN))
        {
            Array.ForEach([.. cards.Values], card => card.HideWeapon());
            await Wait.Seconds(isDecided ? 0.5 : 1);
        }
        else
        {
            MoveButtons(p_arrows: 1, p_boosters: 1);
            await Wait.Seconds(0.5);
            await countdown.C_Play();
            await C_Intro();
        }

        isOpen = true;
    }

    /// <summary>The weapons slip into their bosses, and the buttons come in.</summary>
    private async Routine C_Intro()
    {
        AudioManager.PlaySound("PvpHideWeapons");
        foreach (var side in (BattleSide[])[battle.Player, battle.Opponent])
        {
            foreach (var (place, unit) in side.Units.Index())
            {
                cards[unit].Run(cards[unit].C_TakeWeapon(place * 0.15));
            }
        }

        await Wait.Seconds(0.3);
        Animate(1, 0, 0.8, away => MoveButtons(away, boostersAway), Ease.OutCirc);
        Animate(1, 0, 0.8, away => MoveButtons(arrowsAway, away), Ease.OutCirc).Delayed(0.3);
        await Wait.Seconds(0.8);
    }

    private async Routine C_GoOn()
    {
        isOpen = false;
        if (Data.SecondsSinceSave <= COUNTDOWN_COOLDOWN)
        {
            await Wait.Seconds(1);
        }
        else
        {
            await countdown.C_Play();
        }

        isOpen = true;
    }
}
