using Velmora.Data;

namespace Velmora.Managers;

/// <summary>What a quest brings; it flies to its counter when the quest is claimed.</summary>
public sealed class QuestReward : CurrencyDisplayer
{
    public void Display(Reward? p_reward)
    {
        IsActive = p_reward is not null;
        if (p_reward is not null)
        {
            DisplayLootedCurrency(Pictures.Icon(p_reward.item), Notation.SpacedNumber(p_reward.amount), Palette.White);
        }
    }

    /// <summary>Sends the reward to its counter.</summary>
    public void Fly(Reward? p_reward)
    {
        if (p_reward?.item == "cash")
        {
            MasterCanvasManager.Instance.flyingCash.ShowFlyingResourcesUI(p_reward.amount, this);
        }
    }
}
