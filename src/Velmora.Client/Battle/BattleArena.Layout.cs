namespace Velmora.Managers;

public sealed partial class BattleArena
{
    private const double MAIN_SCALE = 1.39;
    private const double SIDE_SCALE = 0.87;

    /// <summary>Longer than from one place to the next but one.</summary>
    private const double WIDEST_STEP = 600;

    /// <summary>How far the buttons go off the screen until the fight begins.</summary>
    private const double HIDDEN_ARROW = 200, HIDDEN_PANEL = 400;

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
    private readonly Node boostersPanel;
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

        // Between the two who fight; a tank needs more room.
        var middle = opponent.IsTank ? -40 : 118;
        (Width, Height) = (FullScreen.Width, FullScreen.Height);
        Children =
        [
            Data.IsDuel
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
            new ShowreelHorizontalSwipe
            {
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
                ],
            },
            leftArrow = new BattleArenaArrowButton(p_left: true)
            {
                Left = 40,
                Y = middle - 44,
                Tapped = () => PressArrow(p_left: true),
            },
            rightArrow = new BattleArenaArrowButton(p_left: false)
            {
                Right = 40,
                Y = middle - 44,
                Tapped = () => PressArrow(p_left: false),
            },
            new Node
            {
                FillsWindow = true,
                Width = FullScreen.Width,
                Children =
                [
                    opponentPlate = new BattleOpponentPlate { Left = 24, Top = 20 },
                    boostersPanel = new Panel
                    {
                        Left = -20,
                        Right = -20,
                        Bottom = -40,
                        Height = 376,
                        Children =
                        [
                            new LocalizeString("tap_to_use_upper", Letters.Heading)
                            {
                                Left = 48,
                                Top = 26,
                                IsActive = battle.Player.Boosters.Length > 0,
                            },
                            new Row { Left = 48, Top = 88, Gap = 14, Children = [.. battle.Player.Boosters.Select(BoosterSlot)] },
                            new Column
                            {
                                Right = 44,
                                Top = 88,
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
            effectiveText = new Label("", Letters.Title with { Size = 100, Edge = Palette.Ink, EdgeWidth = 20 }) { Y = -80, Opacity = 0 },
            crossHair = new BattleCrossHair(),
            battleVFXManager = new BattleVFXManager(),
            floatingText = new FloatingUITextManager(),
            countdown = new CountDownAnimationScreenManager(),
        ];
    }

    /// <summary>From the middle of the screen.</summary>
    private (double X, double Y, double Scale) PlaceOf(E_BattleFighter p_side, int p_place)
    {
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
        foreach (var (booster, slot) in playerBoostersSlots)
        {
            slot.IsInteractable = !booster.used && !battle.IsThrowing
                && BoosterEffects.CanBeThrown(booster.Item, battle.Player, battle.Opponent);
        }
    }
}
