namespace Velmora.Gallery;

/// <summary>Pieces of real features, written as features are.</summary>
internal sealed class TrialsPage() : Page(
    "Trials",
    Section(
        "A building that produces",
        "Drag the map, zoom with the wheel, tap the bubble. What stands over the building keeps its size.",
        new Well
        {
            Left = 0,
            Right = 0,
            Height = 760,
            Children = [new ProducingBlock { Left = 4, Right = 4, Top = 4, Bottom = 4 }],
        }),
    Section(
        "A large map",
        "MapGround paints only what one sees of it. ShadedLook is for what isn't open yet. A tap brings a place near, and back.",
        new Well
        {
            Left = 0,
            Right = 0,
            Height = 760,
            Children = [new PortView { Left = 4, Right = 4, Top = 4, Bottom = 4 }],
        }),
    Section(
        "A long list",
        "Rows of two kinds and lengths. The key scrolls to one of them.",
        new Ranking { Left = 0, Right = 0 }),
    Section(
        "A card in battle",
        "Tap a card to hit it. The dial shows when it can strike again.",
        Shared(
            new BattleCard(E_BossType.boss_kofi), new BattleCard(E_BossType.boss_vesna), new BattleCard(E_BossType.boss_amara))));
