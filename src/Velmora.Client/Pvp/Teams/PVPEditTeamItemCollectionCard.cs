namespace Velmora.Managers;

/// <summary>Somebody or something that can be put into the team, and whether it already is.</summary>
public sealed class PVPEditTeamItemCollectionCard : Node
{
    private const double WIDTH = 262;

    private readonly BossCard card;
    private readonly Node inTeamMark;
    private readonly Image needsRepairMark;
    private readonly SignButton infoButton;

    private string description = "";

    public PVPEditTeamItemCollectionCard() => Children =
    [
        card = new BossCard(WIDTH),
        inTeamMark = new Image(Pictures.Icon("check")) { Width = 130, IsTouchable = false },
        needsRepairMark = new Image { Width = 120, IsTouchable = false },
        infoButton = new SignButton("info", Tone.Blue)
        {
            Width = 44,
            Height = 44,
            X = WIDTH / 2 - 26,
            Y = WIDTH * 2 / 3 - 78,
            Tapped = () => TooltipManager.Instance.ShowTooltip(description, infoButton),
        },
    ];

    public void SetData(TeamOverviewItem p_item, E_PVPTeamElement p_element, bool p_isInTeam, bool p_needsRepair, Action p_tapped)
    {
        needsRepairMark.Look = Pictures.Icon(p_element is E_PVPTeamElement.Bosses ? "first_aid_kit" : "gear");
        if (p_element is E_PVPTeamElement.Bosses)
        {
            card.Display(WireWords.Read<E_BossType>($"boss_{p_item.name}"), p_item.color, p_item.level, p_item.rarity);
        }
        else
        {
            var weapon = WireWords.Read<E_WeaponType>($"weapon_{p_item.name}");
            card.Display(
                CardFaces.Of(weapon, p_item.color), LocalizationManager.GetKeyValue($"{weapon}"), p_item.level, p_item.rarity);
        }

        (card.Power, card.Amount) = (p_item.CorvanePower, null);
        description = LocalizationManager.GetKeyValue(
            "pvp_edit_team_attack_and_defence",
            ("{attack}", Notation.SpacedNumber((int)Math.Round(p_item.attack))),
            ("{defence}", Notation.SpacedNumber((int)Math.Round(p_item.defence))));
        ShowState(p_isInTeam, p_needsRepair, p_tapped);
    }

    /// <param name="p_booster">What it is.</param>
    /// <param name="p_amount">How many stay at home.</param>
    /// <param name="p_isInTeam">Whether some come along.</param>
    /// <param name="p_tapped">Puts it in.</param>
    public void SetData(TeamOverviewBooster p_booster, int p_amount, bool p_isInTeam, Action p_tapped)
    {
        card.Display(new ItemResourcesData(p_booster.Item, p_amount, p_booster.rarity));
        card.Power = null;
        description = LocalizationManager.GetItemDescription(p_booster.Item);
        ShowState(p_isInTeam, p_needsRepair: false, p_tapped);
    }

    private void ShowState(bool p_isInTeam, bool p_needsRepair, Action p_tapped)
    {
        (card.IsChosen, card.Tapped) = (p_isInTeam, p_tapped);
        (inTeamMark.IsActive, needsRepairMark.IsActive) = (p_isInTeam, p_needsRepair && !p_isInTeam);
        card.Opacity = p_isInTeam || p_needsRepair ? 0.5 : 1;
    }
}
