namespace Velmora.Managers;

public sealed partial class BattleArena
{
    /// <summary>From the middle of the ring to each of its arrows.</summary>
    private const double ARROW = 515;

    /// <summary>How far the text about the colours lies over the one who fights for the player.</summary>
    private const double TEXT_OVER_CARD = 339;

    private readonly Dictionary<BossWeaponPairData, BossBattleCard> cards = [];
    private readonly List<(TeamOverviewBooster Booster, ItemSlot Slot)> playerBoostersSlots = [];
    private readonly ShootingArrows playersArrows, opponentsArrows;
    private readonly BattleArenaArrowButton leftArrow, rightArrow;
    private readonly AutobattleButton autobattle;
    private readonly CountDownAnimationScreenManager countdown;
    private readonly FloatingUITextManager floatingText;
    private readonly BattleVFXManager battleVFXManager;
    private readonly BattleCrossHair crossHair;
    private readonly BossTank? bossTank;
    private readonly BattleOpponentPlate opponentPlate;
    private readonly Node ground, teams, boostersPanel, boostersGrid, tapToUseLabel, autobattleColumn;
    private readonly Label effectiveText;

    /// <summary>The fight that the store has prepared.</summary>
    public BattleArena()
    {
        // Its own chance: what is shown draws from the game's, and mustn't decide the fight.
        var chance = new Random(Game.Device.Chance.Next());
        var opponent = new BattleSide(Data.opponentTeam, Data.opponentBoosters)
        {
            BoostersLeft = Data.IsDuel || Data.IsLesson ? null : Data.boostersLeftToUseForOpponentsAI,
        };
        battle = new Battle(new BattleSide(Data.team, Data.boosters), opponent, Data.battleDuration, chance);
        switches = new SwitchButtons(battle, E_BattleFighter.Player);
        playerAI = new BattlePlayerAI(battle, switches);
        opponentAI = MindOfOpponent(battle, chance);
        if (opponent.IsTank)
        {
            bossTank = new BossTank(opponent.Main.Color);
        }

        // A tank needs more room.
        var middle = opponent.IsTank ? -40 : BattlePlaces.RING;
        (Width, Height) = (FullScreen.Width, FullScreen.Height);
        Children =
        [
            ground = Data.IsDuel
                ? new Backdrop(Pictures.Place("arena_rooftop"), Pictures.Place("arena_rooftop_left"), Pictures.Place("arena_rooftop_right"))
                : new Backdrop(Pictures.Place("arena_desert"), Pictures.Place("arena_desert_left"), Pictures.Place("arena_desert_right")),
            new Node
            {
                FillsWindow = true,
                Children =
                [
                    new Node { Left = 0, Width = 150, Look = new SkinLook(new Skin.Shade(Skin.Edge.Left, 0.42)) },
                    new Node { Right = 0, Width = 150, Look = new SkinLook(new Skin.Shade(Skin.Edge.Right, 0.42)) },
                ],
            },
            teams = new ShowreelHorizontalSwipe
            {
                FillsWindow = true,
                target = this,
                Children =
                [
                    .. bossTank is null ? (Node[])[] : [bossTank],
                    .. Team(E_BattleFighter.Player),
                    .. Team(E_BattleFighter.Opponent),
                    playersArrows = new ShootingArrows(p_isUp: true)
                    {
                        X = opponent.IsTank ? -230 : -116,
                        Y = middle,
                        Scale = opponent.IsTank ? 0.6 : 1,
                    },
                    opponentsArrows = new ShootingArrows(p_isUp: false)
                    {
                        X = opponent.IsTank ? 230 : 116,
                        Y = middle,
                        Scale = opponent.IsTank ? 0.6 : 1,
                    },
                    leftArrow = new BattleArenaArrowButton(p_left: true)
                    {
                        Y = middle - 44,
                        Tapped = () => PressArrow(p_left: true),
                    },
                    rightArrow = new BattleArenaArrowButton(p_left: false)
                    {
                        Y = middle - 44,
                        Tapped = () => PressArrow(p_left: false),
                    },
                ],
            },
            new Node
            {
                FillsWindow = true,
                Width = FullScreen.Width,
                Children =
                [
                    opponentPlate = new BattleOpponentPlate { Top = 20 },
                    boostersPanel = new Panel
                    {
                        Bottom = 0,
                        Children =
                        [
                            tapToUseLabel = new LocalizeString("tap_to_use_upper", Letters.Heading)
                            {
                                Left = 48, Right = 48, Top = 26, Align = Align.Left, Shrinks = true,
                            },
                            boostersGrid = new Grid(2)
                            {
                                Left = 48,
                                Top = 88,
                                ColumnWidth = 150,
                                Gap = 14,
                                Children = [.. battle.Player.Boosters.Select(BoosterSlot)],
                            },
                            autobattleColumn = new Column
                            {
                                Gap = 14,
                                Children =
                                [
                                    autobattle = new AutobattleButton(),
                                    new LocalizeString("auto_battle_hint", Letters.Hint with { Size = 28 }) { Width = 276, Shrinks = true },
                                ],
                            },
                        ],
                    },
                ],
            },
            battleVFXManager = new BattleVFXManager
            {
                Children =
                [
                    effectiveText = new Label("", Letters.Title with { Size = 100, Edge = Palette.Ink, EdgeWidth = 20 }) { Opacity = 0 },
                    crossHair = new BattleCrossHair(),
                ],
            },
            floatingText = new FloatingUITextManager(),
            countdown = new CountDownAnimationScreenManager(),
        ];
    }

    /// <summary>Puts everything where it belongs in a window of this shape.</summary>
    private void Fit()
    {
        places = new BattlePlaces(Stage, battle.Opponent.IsTank);
        foreach (var layer in (Node[])[ground, teams, battleVFXManager])
        {
            (layer.Scale, layer.Y) = (places.Zoom, places.Y);
        }

        foreach (var side in (E_BattleFighter[])[E_BattleFighter.Player, E_BattleFighter.Opponent])
        {
            foreach (var (place, unit) in battle[side].Units.Index())
            {
                cards[unit].StandAt(places[side, place]);
            }
        }

        bossTank?.Y = places.Tank;
        effectiveText.Y = places[E_BattleFighter.Player, 2].Y + TEXT_OVER_CARD;
        opponentPlate.X = places.IsBeside ? -places.Beside : opponentPlate.Width / 2 + 24 - places.End;
        PlaceBoosters(places.IsBeside);
        MoveButtons(arrowsAway, boostersAway);
    }

    /// <summary>Two beside each other, and the rest below them, or all in one row.</summary>
    private void PlaceBoosters(bool p_isBeside)
    {
        var lines = boostersGrid.IsActive ? (battle.Player.Boosters.Length + 1) / 2 : 0;
        (boostersPanel.Width, boostersPanel.Height, boostersPanel.Scale) = p_isBeside ? (430, 330 + 194 * lines, 1.35) : (1282, 376, 1);
        (autobattleColumn.Right, autobattleColumn.Top) = p_isBeside ? (77, 104 + 194 * lines) : (44, 88);
        boostersGrid.Width = p_isBeside ? 334 : 856;
    }

    /// <summary>Until the fight begins they are out of sight, at 1; then they come to their places, at 0.</summary>
    private void MoveButtons(double p_arrows, double p_boosters)
    {
        (arrowsAway, boostersAway) = (p_arrows, p_boosters);
        var outside = Stage.Reach.X / places.Zoom + 94;
        rightArrow.X = ARROW + (outside - ARROW) * p_arrows;
        leftArrow.X = -rightArrow.X;

        // Beside the team one sees all of the panel, below it it goes on out of sight.
        var height = boostersPanel.Height * boostersPanel.Scale;
        var bottom = places.IsBeside ? 30 + (height - boostersPanel.Height) / 2 : -40;
        (boostersPanel.X, boostersPanel.Y) = (places.IsBeside ? places.Beside : 0, bottom - (height + 24) * p_boosters);
    }

    private IEnumerable<BossBattleCard> Team(E_BattleFighter p_side) =>
        battle[p_side].Units.Select(unit => cards[unit] = new BossBattleCard(p_side, unit));

    private ItemSlot BoosterSlot(TeamOverviewBooster p_booster)
    {
        var slot = new ItemSlot
        {
            Name = $"{p_booster.Item}",
            Width = 160,
            Height = 180,
            Rarity = p_booster.rarity,
            Tapped = () => Wish(() => battle.Throw(E_BattleFighter.Player, p_booster)),
            Explanation = () => LocalizationManager.GetItemDescription(p_booster.Item),
        };
        playerBoostersSlots.Add((p_booster, slot));
        ShowAmount(p_booster, slot);
        return slot;
    }

    /// <summary>What is used up leaves its place empty. Into a duel goes one of each.</summary>
    private static void ShowAmount(TeamOverviewBooster p_booster, ItemSlot p_slot)
    {
        p_slot.Icon = p_booster.used ? null : GameLocalDatabase.GetItemSprite(p_booster.Item);
        p_slot.Amount = p_booster.used || Data.IsDuel ? "" : $"x{p_booster.onBattleAmount}";
    }

    /// <summary>An arrow rests after use, a booster while something flies, and as long as it would do nothing.</summary>
    private void ShowButtons()
    {
        leftArrow.CoolDown = switches.RestOf(p_left: true) / SwitchButtons.REST;
        rightArrow.CoolDown = switches.RestOf(p_left: false) / SwitchButtons.REST;

        // The last one still has to fly from its place.
        var isAnyLeft = playerBoostersSlots.Exists(one => !one.Booster.used) || (boostersGrid.IsActive && battle.IsThrowing);
        if (isAnyLeft != boostersGrid.IsActive)
        {
            (tapToUseLabel.IsActive, boostersGrid.IsActive) = (isAnyLeft, isAnyLeft);
            PlaceBoosters(places.IsBeside);
            MoveButtons(arrowsAway, boostersAway);
        }

        foreach (var (booster, slot) in playerBoostersSlots)
        {
            slot.IsInteractable = !booster.used && !battle.IsThrowing
                && BoosterEffects.CanBeThrown(booster.Item, battle.Player, battle.Opponent);
        }
    }
}
