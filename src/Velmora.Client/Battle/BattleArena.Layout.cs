namespace Velmora.Managers;

public sealed partial class BattleArena
{
    private const double MAIN_SCALE = 1.39;
    private const double SIDE_SCALE = 0.87;

    /// <summary>Longer than from one place to the next but one.</summary>
    private const double WIDEST_STEP = 700;

    /// <summary>How far the arrows go off the screen until the fight begins.</summary>
    private const double HIDDEN_ARROW = 200;

    /// <summary>Its lower edge lies below that of the window.</summary>
    private const double BOTTOM_OF_PANEL = -40;

    /// <summary>Between the two who fight.</summary>
    private const double MIDDLE = 118;

    /// <summary>Of both teams in a wide window, and what such a window has on each side of the layout.</summary>
    private const double WIDTH_OF_TEAMS = 2220, LEAST_MARGIN = 1120;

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
            BoostersLeft = Data.IsDuel ? null : Data.boostersLeftToUseForOpponentsAI,
        };
        battle = new Battle(new BattleSide(Data.team, Data.boosters), opponent, Data.battleDuration, chance);
        switches = new SwitchButtons(battle, E_BattleFighter.Player);
        playerAI = new BattlePlayerAI(battle, switches);
        opponentAI = MindOfOpponent(battle, chance);
        if (opponent.IsTank)
        {
            bossTank = new BossTank(opponent.Main.Color) { Y = 236 };
        }

        // A tank needs more room.
        var middle = opponent.IsTank ? -40 : MIDDLE;
        (Width, Height) = (FullScreen.Width, FullScreen.Height);
        Children =
        [
            ground = Data.IsDuel
                ? new Backdrop(Pictures.Place("arena_rooftop"), Pictures.Place("arena_rooftop_beside"))
                : new Backdrop(Pictures.Place("arena_desert"), Pictures.Place("arena_desert_beside")),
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
                    .. Cards(E_BattleFighter.Player),
                    .. Cards(E_BattleFighter.Opponent),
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
                        X = -515,
                        Y = middle - 44,
                        Tapped = () => PressArrow(p_left: true),
                    },
                    rightArrow = new BattleArenaArrowButton(p_left: false)
                    {
                        X = 515,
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
                        Bottom = BOTTOM_OF_PANEL,
                        Children =
                        [
                            tapToUseLabel = new LocalizeString("tap_to_use_upper", Letters.Heading) { Left = 48, Top = 26 },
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

    /// <summary>How much larger a wide window shows the arena.</summary>
    private double Zoom => bossTank is null ? 1.55 : 1.4;

    /// <summary>How much of the window the teams take.</summary>
    public static double WidthIn(Stage p_stage) => p_stage.Margin.X < LEAST_MARGIN ? FullScreen.Width : WIDTH_OF_TEAMS;

    /// <summary>In a wide window all is larger, the teams spread out, and what there is to tap stands beside them.</summary>
    private void Fit()
    {
        isWide = WidthIn(Stage) == WIDTH_OF_TEAMS;
        foreach (var layer in (Node[])[ground, teams, battleVFXManager])
        {
            (layer.Scale, layer.Y) = isWide ? (Zoom, -Zoom * MIDDLE) : (1, 0);
        }

        foreach (var side in (E_BattleFighter[])[E_BattleFighter.Player, E_BattleFighter.Opponent])
        {
            foreach (var (place, unit) in battle[side].Units.Index())
            {
                cards[unit].StandAt(PlaceOf(side, place));
            }
        }

        var boosters = 194 * ((battle.Player.Boosters.Length + 1) / 2);
        (boostersPanel.Width, boostersPanel.Height) = isWide ? (430, 340 + boosters) : (1282, 376);
        (boostersPanel.X, boostersPanel.Scale) = isWide ? (1440, 1.35) : (0, 1);
        boostersPanel.Pivot = (0.5, isWide ? 0 : 0.5);
        (autobattleColumn.Right, autobattleColumn.Top) = isWide ? (77, 104 + boosters) : (44, 88);
        boostersGrid.Width = isWide ? 334 : 856;
        opponentPlate.X = isWide ? -1430 : -287;
        effectiveText.Y = isWide ? -20 : -80;
    }

    /// <summary>From the middle of the screen.</summary>
    private (double X, double Y, double Scale) PlaceOf(E_BattleFighter p_side, int p_place)
    {
        if (isWide && (p_side == E_BattleFighter.Player || bossTank is null))
        {
            var way = (Height / 2 / Zoom - 288) * (p_side == E_BattleFighter.Player ? -1 : 1);
            return p_place == 2 ? (0, MIDDLE + way, MAIN_SCALE) : (new[] { -590, -332, 0, 332, 590 }[p_place], MIDDLE + 1.13 * way, 0.98);
        }

        var x = new[] { -501, -280, 0, 280, 501 }[p_place];
        return (p_side, p_place) switch
        {
            (E_BattleFighter.Opponent, _) when bossTank is not null => (0, bossTank.Y + 347, MAIN_SCALE),
            (E_BattleFighter.Opponent, 2) => (x, 655, MAIN_SCALE),
            (E_BattleFighter.Opponent, _) => (x, 705, SIDE_SCALE),
            (_, 2) => (x, -419, MAIN_SCALE),
            _ => (x, -486, SIDE_SCALE),
        };
    }

    private IEnumerable<BossBattleCard> Cards(E_BattleFighter p_side)
    {
        foreach (var (place, unit) in battle[p_side].Units.Index())
        {
            var (x, y, scale) = PlaceOf(p_side, place);
            yield return cards[unit] = new BossBattleCard(p_side, unit)
            {
                X = x,
                Y = y,
                Scale = scale,
                Order = scale,
                IsMain = scale == MAIN_SCALE,
            };
        }
    }

    private ItemSlot BoosterSlot(TeamOverviewBooster p_booster)
    {
        var slot = new ItemSlot
        {
            Name = $"{p_booster.Item}",
            Width = 160,
            Height = 180,
            Icon = GameLocalDatabase.GetItemSprite(p_booster.Item),
            Rarity = p_booster.rarity,
            Amount = $"{p_booster.onBattleAmount}",
            Tapped = () => Wish(() => battle.Throw(E_BattleFighter.Player, p_booster)),
            Explanation = () => LocalizationManager.GetItemDescription(p_booster.Item),
        };
        playerBoostersSlots.Add((p_booster, slot));
        return slot;
    }

    /// <summary>An arrow rests after use, a booster while something flies, and as long as it would do nothing.</summary>
    private void ShowButtons()
    {
        leftArrow.CoolDown = switches.RestOf(p_left: true) / SwitchButtons.REST;
        rightArrow.CoolDown = switches.RestOf(p_left: false) / SwitchButtons.REST;
        tapToUseLabel.IsActive = playerBoostersSlots.Exists(one => !one.Booster.used);
        foreach (var (booster, slot) in playerBoostersSlots)
        {
            slot.IsInteractable = !booster.used && !battle.IsThrowing
                && BoosterEffects.CanBeThrown(booster.Item, battle.Player, battle.Opponent);
        }
    }
}
