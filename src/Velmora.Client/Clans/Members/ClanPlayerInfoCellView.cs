namespace Velmora;

/// <summary>Somebody in a clan, and how powerful he is.</summary>
public sealed class ClanPlayerInfoCellView : ClanMemberRow, ICell<ClanMemberData>
{
    private readonly Label corvanePowerLabel;

    public ClanPlayerInfoCellView()
        : this(new Label("", Letters.Number) { Width = 150, Align = Align.Left, Shrinks = true })
    {
    }

    private ClanPlayerInfoCellView(Label p_corvanePower)
        : base(new Image(Pictures.Icon("power")) { Width = 46 }, p_corvanePower) => corvanePowerLabel = p_corvanePower;

    public void SetData(ClanMemberData p_member)
    {
        Show(
            p_member.position,
            p_member.username,
            p_member.clanRoleName,
            p_member.avatar,
            p_member.background,
            p_member.avatarFrame,
            p_member.trophies);
        corvanePowerLabel.Text = Notation.SpacedNumber(p_member.corvanePower);
    }
}
