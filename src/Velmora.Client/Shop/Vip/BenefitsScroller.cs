namespace Velmora.Managers;

/// <summary>What a VIP level gives: a portrait of its own, and everything else.</summary>
public sealed class BenefitsScroller : CellList
{
    private const double AVATAR_HEIGHT = 176;
    private const double CELL_HEIGHT = 103;

    private List<BenefitData> _benefits = [];
    private int level;

    public void Display(int p_level)
    {
        (level, _benefits) = (p_level, SharedData.vipData.GetBenefits(p_level));
        Reload();
    }

    protected override int GetNumberOfCells() => _benefits.Count + 1;

    protected override double GetCellViewSize(int row) => row == 0 ? AVATAR_HEIGHT : CELL_HEIGHT;

    protected override Node GetCellView(int row)
    {
        if (row == 0)
        {
            var avatar = GetCell<VipAvatarCellView>();
            avatar.SetData(level);
            return avatar;
        }

        var cell = GetCell<BenefitCellView>();
        cell.SetData(_benefits[row - 1]);
        return cell;
    }
}
