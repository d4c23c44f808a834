namespace Velmora.Managers;

/// <summary>What a VIP level gives: a portrait of its own, and everything else.</summary>
public sealed class BenefitsScroller : CellList
{
    private const double AVATAR_HEIGHT = 176;
    private const double CELL_HEIGHT = 103;

    private List<BenefitData> benefits = [];
    private int level;

    public void Display(int p_level)
    {
        (level, benefits) = (p_level, SharedData.vipData.GetBenefits(p_level, p_level - 1));
        Reload();
    }

    protected override int GetNumberOfCells() => benefits.Count + 1;

    protected override double GetCellViewSize(int p_row) => p_row == 0 ? AVATAR_HEIGHT : CELL_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        if (p_row == 0)
        {
            var avatar = GetCell<VipAvatarCellView>();
            avatar.SetData(level);
            return avatar;
        }

        var cell = GetCell<BenefitCellView>();
        cell.SetData(benefits[p_row - 1]);
        return cell;
    }
}
