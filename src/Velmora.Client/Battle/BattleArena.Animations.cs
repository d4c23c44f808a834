using static Velmora.E_ItemType;

namespace Velmora.Managers;

/// <summary>What each event of the fight looks like. The fight stands still for as long as the event says.</summary>
public sealed partial class BattleArena
{
    private const double SWITCH_SECONDS = 0.3;

    /// <summary>How long a booster flies before it works.</summary>
    private const double THROWING_SELF_BOOSTER_DURATION = 0.5, THROWING_ENEMY_BOOSTER_DURATION = 1;

    /// <summary>In per cent of the full defence.</summary>
    private const float MOST_OF_IT = 60;

    private Motion? showingEffect;

    private static void PlayGunfire(bool p_state)
    {
        if (p_state)
        {
            AudioManager.PlaySound("PvpGunfireLoop", p_fadeDuration: 1);
        }
        else
        {
            AudioManager.StopSound("PvpGunfireLoop");
        }
    }

    private void Show(BattleEvent p_happened)
    {
        if (p_happened is not (BattleEvent.Opened or BattleEvent.CriticalHit))
        {
            StopShooting();
        }

        switch (p_happened)
        {
            case BattleEvent.Opened opened:
                StartShooting(opened.PlayerAgainstOpponent);
                break;
            case BattleEvent.CriticalHit hit:
                AudioManager.PlaySound("PvpCriticalHit");
                cards[battle.EnemyOf(hit.By).Main].TriggerCriticalHitEffect();
                break;
            case BattleEvent.Moved moved:
                AudioManager.PlaySound("PvpBossSwitch", p_newVolume: 0.85);
                SwitchCards(moved.Side);
                break;
            case BattleEvent.Reordered reordered:
                SwitchCards(reordered.Side);
                break;
            case BattleEvent.Died died:
                Run(C_ShowDeath(died));
                break;
            case BattleEvent.BoosterThrown thrown:
                Run(C_ShowBooster(thrown));
                break;
            case BattleEvent.TankShot shot:
                Run(C_ShowTankShot(shot));
                break;
            case BattleEvent.Ended:
                ShowEnd();
                break;
        }
    }

    private void StartShooting(E_ConfrontationResult p_effect)
    {
        playersArrows.Shoot(battle.Player.Main.Color);
        opponentsArrows.Shoot(battle.Opponent.Main.Color);
        PlayGunfire(true);
        cards[battle.Player.Main].ToggleShieldBumpAnimation(true);
        cards[battle.Opponent.Main].ToggleShieldBumpAnimation(true);
        if (p_effect != E_ConfrontationResult.Equals)
        {
            effectiveText.Text = LocalizationManager.GetKeyValue(
                p_effect == E_ConfrontationResult.Beats ? "pvp_super_effective" : "pvp_less_effective");
            (effectiveText.Opacity, effectiveText.Scale) = (1, 1);
            showingEffect = InOrder(effectiveText.ScaleFrom(0.3, 0.25, Ease.OutBack), Rest(1.2), effectiveText.FadeTo(0, 0.25));
        }
    }

    private void StopShooting()
    {
        playersArrows.StopShooting();
        opponentsArrows.StopShooting();
        PlayGunfire(false);
        showingEffect?.Stop();
        effectiveText.Opacity = 0;
        foreach (var card in cards.Values)
        {
            card.ToggleShieldBumpAnimation(false);
        }
    }

    /// <summary>Everybody goes where the fight has put them already.</summary>
    private void SwitchCards(E_BattleFighter p_side)
    {
        foreach (var (place, unit) in battle[p_side].Units.Index())
        {
            cards[unit].GoTo(places[p_side, place], SWITCH_SECONDS);
        }
    }

    private async Routine C_ShowDeath(BattleEvent.Died p_died)
    {
        AudioManager.PlaySound("PvpBossDead", p_newVolume: p_died.Side == E_BattleFighter.Player ? 1 : 0.5);
        cards[p_died.Unit].TriggerBossDeadEffect();
        await Wait.Seconds(0.4);
        AudioManager.PlaySound("PvpBossSwitch", p_newVolume: 0.2);
        SwitchCards(p_died.Side);
    }

    private async Routine C_ShowBooster(BattleEvent.BoosterThrown p_thrown)
    {
        AudioManager.PlayRandomUseBoosterSound();
        foreach (var (booster, slot) in playerBoostersSlots)
        {
            ShowAmount(booster, slot);
        }

        foreach (var change in p_thrown.Hit)
        {
            cards[change.Unit].Await(change.DefenceBefore);
        }

        // What hurts a team flies to the one in the middle and spreads from there; what helps flies to everybody.
        var (effect, sound) = LookOf(p_thrown.Booster);
        var hit = p_thrown.Hit.OrderBy(change => Math.Abs(cards[change.Unit].X)).ToList();
        var isHarmful = effect is E_BoosterVFXType.explote or E_BoosterVFXType.flare;
        var flight = isHarmful && p_thrown.Booster != item_explosive_belt
            ? THROWING_ENEMY_BOOSTER_DURATION
            : THROWING_SELF_BOOSTER_DURATION;
        foreach (var change in isHarmful ? hit.Take(1) : hit)
        {
            battleVFXManager.Add(new ThrowInIcon(p_thrown.Booster)).FlyIcon(OriginOf(p_thrown), cards[change.Unit], flight);
        }

        await Wait.Seconds(flight);
        AudioManager.PlaySound(sound);
        foreach (var change in hit)
        {
            ShowHit(change, effect, IsBig(p_thrown, change.Unit));

            // Who wears the belt goes first.
            await Wait.Seconds(p_thrown.Booster == item_explosive_belt && change == hit[0] ? 0.4 : 0.05);
        }
    }

    /// <summary>All explosives but a belt, and what brings most of a fighter back.</summary>
    private bool IsBig(BattleEvent.BoosterThrown p_thrown, BossWeaponPairData p_unit)
    {
        var side = battle[p_thrown.By];
        return LookOf(p_thrown.Booster).Effect switch
        {
            E_BoosterVFXType.explote => p_thrown.Booster != item_explosive_belt,
            E_BoosterVFXType.heal => p_unit == side.Main
                && BoosterEffects.HealingOf(side.Boosters.First(one => one.Item == p_thrown.Booster)) > MOST_OF_IT,
            _ => false,
        };
    }

    private Node OriginOf(BattleEvent.BoosterThrown p_thrown) => p_thrown.By switch
    {
        E_BattleFighter.Player => playerBoostersSlots.First(one => one.Booster.Item == p_thrown.Booster).Slot,
        _ when battle.Opponent.IsTank => cards[battle.Opponent.Main],
        _ => opponentPlate.Picture,
    };

    private static (E_BoosterVFXType Effect, string Sound) LookOf(E_ItemType p_booster) => p_booster switch
    {
        item_bandages or item_first_aid_kit or item_med_kit => (E_BoosterVFXType.heal, "PvpBooster_SingleRecover"),
        item_team_recovery or item_team_recovery_xl => (E_BoosterVFXType.heal, "PvpBooster_RecoveryDrinks"),
        item_energy_drink => (E_BoosterVFXType.boost, "PvpBooster_EnergyDrink"),
        item_flashbang => (E_BoosterVFXType.flare, "PvpBooster_Flashbang"),
        item_revive_kit => (E_BoosterVFXType.revive, "PvpBooster_ReviveKit"),
        item_revive_kit_team => (E_BoosterVFXType.revive, "PvpBooster_TeamReviveKit"),
        item_grenade => (E_BoosterVFXType.explote, "PvpBooster_Grenade"),
        item_grenade_he => (E_BoosterVFXType.explote, "PvpBooster_HeGrenade"),
        item_homemade_bomb => (E_BoosterVFXType.explote, "PvpBooster_HandmadeBomb"),
        item_explosive_belt => (E_BoosterVFXType.explote, "PvpBooster_Explosivebelt"),
        _ => (E_BoosterVFXType.explote, "PvpBooster_BigExplosion"),
    };

    private async Routine C_ShowTankShot(BattleEvent.TankShot p_shot)
    {
        var target = cards[p_shot.Hit.Unit];
        target.Await(p_shot.Hit.DefenceBefore);
        await Wait.Seconds(BattleEvent.TankShot.TAKING_AIM);
        foreach (var aim in p_shot.Aims)
        {
            bossTank!.AimToTarget(cards[aim.Unit], aim.Seconds * 0.7);
            await Wait.Seconds(aim.Seconds);
        }

        crossHair.AimAndAnimate(target);
        await Wait.Seconds(0.5);
        bossTank!.Shot();
        AudioManager.PlaySound("PvpBooster_BigExplosion");
        await Wait.Seconds(0.5);
        ShowHit(p_shot.Hit, E_BoosterVFXType.explote, p_isBig: true);
        await Wait.Seconds(1);
        bossTank.AimToTarget(cards[battle.Player.Main], 0.4);
    }

    private void ShowHit(BattleEvent.Change p_change, E_BoosterVFXType p_effect, bool p_isBig)
    {
        var card = cards[p_change.Unit];
        battleVFXManager.TriggerSingleVFX(card, p_effect, p_isBig);
        card.Run(card.C_ShowChange());
        var points = (long)Math.Round(p_change.Unit.BattleDefence - p_change.DefenceBefore);
        if (points != 0)
        {
            var revived = p_effect is E_BoosterVFXType.revive ? $"{LocalizationManager.GetKeyValue("revived")}\n" : "";
            battleVFXManager.ShowText(card, $"{revived}{Signed(points)}", p_isGood: points > 0);
        }
        else if (p_effect is E_BoosterVFXType.boost or E_BoosterVFXType.flare && p_change.Unit.active_boosters is [.., var booster])
        {
            var attack = (long)Math.Round(booster.attack_change_percentage * 100);
            battleVFXManager.ShowText(
                card, $"{Signed(attack)}% {LocalizationManager.GetKeyValue("attack_power")}", p_isGood: attack > 0);
        }
    }

    private static string Signed(long p_number) => $"{(p_number > 0 ? "+" : "")}{Notation.SpacedNumber(p_number)}";

    /// <summary>The arms of the winner, or what is left of them.</summary>
    public async Routine C_ShowVerdict(E_BattleResult p_result)
    {
        var banner = Add(new BattleResultBanner(p_result));
        await Wait.Seconds(3);
        banner.FadeTo(0, 0.3);
        await Wait.Seconds(0.5);
    }

    private void ShowEnd()
    {
        isOpen = false;
        foreach (var unit in new[] { battle.Player.Main, battle.Opponent.Main }.Where(unit => !unit.IsAlive))
        {
            cards[unit].TriggerBossDeadEffect();
        }

        Finished(battle);
    }
}
