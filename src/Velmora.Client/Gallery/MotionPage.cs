using Velmora.Databases;

namespace Velmora.Gallery;

internal sealed class MotionPage() : Page(
    "Motion",
    Section(
        "Pictures",
        "Any node takes a Tint, an Opacity, a Mask, a Turn and a Scale.",
        Side(
            Named("as it is", Icon()), Named("Grey", Icon(p_tint: Tint.Grey())), Named("Colour", Icon(p_tint: Tint.Colour(Palette.Cyan))),
            Named("Silhouette", Icon(p_tint: Tint.Silhouette(Palette.Lavender))),
            Named("Towards", Icon(p_tint: Tint.Towards(SKColors.White, 0.7))), Named("Opacity", Icon(p_opacity: 0.4)),
            Named("Turn", Icon(p_turn: 30))),
        Side(
            Named("Circle", Icon(p_mask: Mask.Circle)), Named("Dial", Icon(p_mask: Mask.Dial(0.3))),
            Named("Across", Icon(p_mask: Mask.Across(0.6))), Named("Up", Icon(p_mask: Mask.Up(0.6))),
            Named("Opacity of all in it", Pile(p_opacity: 0.4)))),
    Section(
        "Ways of moving",
        "MoveXTo(way, seconds, Ease.OutBack). A motion plays at once, or again and again with Repeated and BackAndForth.",
        Runner("Linear", Ease.Linear), Runner("InOutQuad", Ease.InOutQuad), Runner("OutCubic", Ease.OutCubic),
        Runner("OutBack", Ease.OutBack), Runner("OutBounce", Ease.OutBounce), Runner("OutElastic", Ease.OutElastic)),
    Section(
        "Routes and particles",
        "Follow(route, seconds) goes along points or a curve. Particles throw any picture: tap the gift. Tap the phone, too.",
        Side(
            Named("Follow", new Orbit()), Named("Emit", new Gift()), Named("Loop", new Fountain()), Named("ShakeTurn", new Phone()))),
    Section(
        "Effects",
        "Nodes without a look of their own act on their parent: put them among its children.",
        Side(
            Named("Rotate", Moved(new Rotate())), Named("JumpingIcon", new Jumper()), Named("ShineEffect", new ShiningCard()),
            Named("SimpleWaterEffect", new Pool()), Named("Loader", new Loader()))),
    Section(
        "Company",
        "AnimatedCharacterManager fades in with a wave, blinks now and then, and can be shaken: tap one.",
        Side(
            Person(E_AnimatedCharacter.guyInSuit), Person(E_AnimatedCharacter.ladyWithRedDress),
            Person(E_AnimatedCharacter.collegeGirl))))
{
    private static Node Icon(
        Tint? p_tint = null, Mask? p_mask = null, double p_turn = 0, double p_opacity = 1) => new()
    {
        Width = 108,
        Height = 108,
        Mask = p_mask,
        Children = [new Image(Pictures.Icon("gold")) { Width = 108, Tint = p_tint, Turn = p_turn, Opacity = p_opacity }],
    };

    private static Node Pile(double p_opacity) => new()
    {
        Width = 190,
        Height = 108,
        Opacity = p_opacity,
        Children =
        [
            Icon(),
            new Image(Pictures.Icon("cash")) { Left = 0, Width = 100 },
            new Image(Pictures.Icon("gift")) { Right = 0, Width = 100 },
        ],
    };

    private static Node Moved(Node p_effect) => new Image(Pictures.Icon("casino_chips")) { Width = 120, Children = [p_effect] };

    private static Node Runner(string p_name, Ease p_ease) => new()
    {
        Left = 0,
        Right = 0,
        Height = 64,
        Children =
        [
            new Label(p_name, Letters.SmallName) { Left = 0 },
            new Well { Left = 220, Right = 0, Height = 56, Children = [new Coin(p_ease)] },
        ],
    };

    private static Node Person(E_AnimatedCharacter p_name)
    {
        var guide = AnimatedCharactersLocalDatabase.GetAnimatedCharacterTemplate(p_name)!;
        var person = new AnimatedCharacterManager(guide) { Width = 370, StopsTouches = true };
        person.Tapped = person.TriggerShakeAnim;
        return new InnerPanel { Width = 350, Height = 480, Children = [new Node { Bottom = 8, Children = [person] }] };
    }

    private sealed class Coin : Image
    {
        private readonly Ease ease;

        public Coin(Ease p_ease)
            : base(Pictures.Icon("gold")) => (ease, Left, Width) = (p_ease, 8, 52);

        protected override void OnStarted() =>
            InOrder(MoveXTo(Parent!.Width - 100, 1.6, ease), Rest(0.5), MoveXTo(8, 0.6), Rest(0.3)).Repeated();
    }

    private abstract class Tray : Node
    {
        protected Tray() => (Width, Height, Look) = (290, 200, new SkinLook(new Skin.Well()));
    }

    private sealed class Orbit : Tray
    {
        private readonly Image chip = new(Pictures.Icon("casino_chips")) { Width = 60 };

        public Orbit() => Children = [chip];

        protected override void OnStarted() =>
            chip.Follow(Route.Round((-100, 0), (0, 60), (100, 0), (0, -60), (-100, 0)), seconds: 3).Repeated();
    }

    private sealed class Gift : Tray
    {
        private static readonly ParticleBurst coins = new(Pictures.Icon("gold"))
        {
            Count = 30,
            Direction = (50, 130),
            Speed = (300, 620),
            Weight = 1100,
            Spin = (-200, 200),
            Size = (24, 48),
        };

        private readonly Particles particles = new();

        public Gift()
        {
            Children = [particles, new Image(Pictures.Icon("gift")) { Width = 110 }];
            Tapped = Open;
        }

        protected override void OnStarted() => Open();

        private void Open()
        {
            particles.Emit(coins);
            Children[1].Punch(0.2, 0.5);
        }
    }

    private sealed class Fountain : Tray
    {
        private readonly Particles particles = new() { Y = -70 };

        public Fountain() => (Mask, Children) = (Mask.Box, [particles]);

        protected override void OnStarted() => particles.Loop(new ParticleBurst(Pictures.Icon("xp"))
        {
            Count = 40,
            Direction = (75, 105),
            Speed = (120, 220),
            Size = (14, 34),
            EndSize = 0.2,
        });
    }

    private sealed class Phone : Image
    {
        public Phone()
            : base(Pictures.Icon("phone"))
        {
            Width = 120;
            Tapped = () => ShakeTurn(degrees: 16, seconds: 0.6);
        }

        protected override void OnStarted() => Tapped!();
    }

    private sealed class Jumper : Image
    {
        private readonly JumpingIconAnimation jump = new();

        public Jumper()
            : base(Pictures.Icon("cash")) => (Width, Children) = (120, [jump]);

        protected override void OnStarted() => Run(C_Jump());

        private async Routine C_Jump()
        {
            while (true)
            {
                await Wait.Seconds(0.6);
                jump.JumpAnimation();
            }
        }
    }

    private sealed class Pool : Node
    {
        private readonly SimpleWaterEffect water = new();

        public Pool() => (Width, Height, Children) =
            (260, 130, [water, new SimpleWaterEffectTriggerer { causticsSpriteRenderer = water.surface, startDelay = 1 }]);

        protected override void OnStarted() => water.StartEffect();
    }

    private sealed class ShiningCard : Node
    {
        private readonly ShineEffect shine = new() { Left = -120 };

        public ShiningCard()
        {
            (Width, Height, Mask) = (214, 134, Mask.Box);
            Children = [new WeaponSlot { Weapon = E_WeaponType.weapon_katana }, shine];
        }

        protected override void OnStarted() => shine.Init();
    }
}
