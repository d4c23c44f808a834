namespace Velmora.Managers;

/// <summary>A lot for sale. Its sign says the price; a tap leads to the contract.</summary>
public sealed class EmpireLot : EmpireSimpleLot
{
    private readonly Node saleBoard;

    public EmpireLot(CityLot p_lot)
        : base(p_lot, E_AreaStatus.purchaseable, new SaleLook(p_lot.width, p_lot.height))
    {
        Name = $"lot {p_lot.id}";
        Tapped = OnLotTap;
        Children = [saleBoard = new Node { Width = 250, Height = 150, Pivot = (0.5, 0), Y = 40 }];
        ShowPrice();
    }

    /// <summary>The more land the player has, the more the next piece costs, wherever it lies.</summary>
    public void ShowPrice() => saleBoard.Look = new SaleBoardLook(
        Notation.SpacedNumber(SharedData.userAreas.areaCashCost), Notation.SpacedNumber(SharedData.userAreas.areaPermitCost));

    public void Purchase() => Run(C_Purchase());

    protected override bool Covers(double p_x, double p_y) => Math.Abs(p_x / Width - 0.5) + Math.Abs(p_y / Height - 0.5) <= 0.5;

    private void OnLotTap()
    {
        saleBoard.Punch(0.15, 0.4);
        EmpireLotsManager.Instance.Select(this);
    }

    /// <summary>Bought, it dissolves as soon as the city hears of it. If it isn't, it is for sale again.</summary>
    private async Routine C_Purchase()
    {
        (IsTouchable, saleBoard.Opacity) = (false, 0.5);
        var purchase = GameManager.API.BuyEmpireArea(lot.id);
        await Wait.Until(() => purchase.IsOver);
        if (SharedData.userAreas.IsOwned(lot))
        {
            AudioManager.PlaySound("ExpandEmpire");
            Add(new BuildingParticles(lot.width)).Celebrate();
        }
        else
        {
            (IsTouchable, saleBoard.Opacity) = (true, 1);
        }
    }
}
