namespace Velmora.Managers;

/// <summary>Recruits so many at once, for what the player has: nothing, a ticket or gold.</summary>
public sealed class RecruitButton : Button
{
    public RecruitButton(int p_amount)
        : base(colour: Tone.Gold) => (Amount, Name, Width) = (p_amount, $"recruit {p_amount}", 480);

    public int Amount { get; }

    public E_CurrencyType Currency { get; private set; }

    public int GoldPrice { get; private set; }

    public void Show(E_BossRecruitType p_pool)
    {
        var cost = SharedData.bossCenterDatabase.GetRecruitCost(p_pool, Amount);
        var isFree = Amount == 1 && p_pool is E_BossRecruitType.daily && BossCenterDatabase.IsFreeRecruitReady;
        var hasTicket = Amount == 1 && !isFree && BossCenterDatabase.TicketsFor(p_pool) > 0;
        Currency = isFree ? E_CurrencyType.free
            : !hasTicket ? E_CurrencyType.gold
            : p_pool is E_BossRecruitType.world_recruit ? E_CurrencyType.world_recruit_token
            : E_CurrencyType.ticket;
        GoldPrice = Currency is E_CurrencyType.gold ? cost ?? 0 : 0;
        IsActive = isFree || hasTicket || cost is not null;
        Text = isFree ? LocalizationManager.GetKeyValue("free_upper")
            : hasTicket ? LocalizationManager.GetKeyValue("boss_recruit_with_ticket")
            : LocalizationManager.GetKeyValue("boss_recruit_amount", ("{amount}", Amount));
        Price = Currency is E_CurrencyType.gold ? cost : null;
    }
}
