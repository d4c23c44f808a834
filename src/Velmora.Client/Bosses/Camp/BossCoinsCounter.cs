namespace Velmora.Managers;

/// <summary>What the player can pay trainers with, and how much of it the camp keeps.</summary>
public sealed class BossCoinsCounter : Counter
{
    public BossCoinsCounter()
        : base("boss_coins") =>
        (Width, Tapped) = (380, () => TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue("boss_coins_tooltip"), this, p_width: 450));

    protected override void OnCreated()
    {
        WhileAlive(ResourcesData.OnBossCoinsModify, Show);
        WhileAlive(BenchData.OnBenchUpdated, Show);
    }

    protected override void OnEnabled() => Show();

    private void Show() => Text =
        $"{Notation.SpacedNumber(SharedData.resourcesData.BossCoins)} / {Notation.SpacedNumber(SharedData.bossTrainingCamp.Building?.CurrentLevel.BossCoinCapacity ?? 0)}";
}
