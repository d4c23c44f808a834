namespace Velmora.Managers;

/// <summary>Recruits so many at once, for what the player has: nothing, a ticket or gold.</summary>
public sealed class RecruitButton : Button
{
    public RecruitButton(int p_amount)
        : base(p_colour: Tone.Gold) => (Amount, Width, Height) = (p_amount, 520, 124);

    public int Amount { get; }

    public E_CurrencyType Currency { get; private set; }

    public int GoldPrice { get; private set; }

    public void Show(E_BossRecruitType p_pool)
    {
        var cost = SharedData.bossCenterDatabase.GetRecruitCost(p_pool, Amount);
        Currency = CurrencyFor(p_pool);
        IsActive = Currency is not E_CurrencyType.gold || cost is not null;
        GoldPrice = Currency is E_CurrencyType.gold ? cost ?? 0 : 0;
        Price = Currency is E_CurrencyType.gold ? cost : null;
        var isFree = Currency is E_CurrencyType.free;
        (Name, Tone) = isFree ? ("free_recruit", Tone.Green) : ($"recruit {Amount}", Tone.Gold);
        Text = isFree
            ? LocalizationManager.GetKeyValue("free_upper")
            : LocalizationManager.GetKeyValue("boss_recruit_amount", ("{amount}", Amount));
        Icon = Currency is E_CurrencyType.ticket or E_CurrencyType.world_recruit_token
            ? $"{BossCenterDatabase.TicketOf(p_pool)}"["item_".Length..]
            : "";
    }

    /// <summary>Only a single boss comes for less than gold.</summary>
    private E_CurrencyType CurrencyFor(E_BossRecruitType p_pool) =>
        Amount > 1 ? E_CurrencyType.gold
        : p_pool is E_BossRecruitType.daily && BossCenterDatabase.IsFreeRecruitReady ? E_CurrencyType.free
        : BossCenterDatabase.TicketsFor(p_pool) == 0 ? E_CurrencyType.gold
        : p_pool is E_BossRecruitType.world_recruit ? E_CurrencyType.world_recruit_token
        : E_CurrencyType.ticket;
}
