namespace Velmora.Managers;

/// <summary>A boss with a weapon, or the places for them. A chain joins two of the same colour.</summary>
public sealed class PVPBossWeaponPairItemManager : Node
{
    public const double WIDTH = 212;

    private const double CARD_HEIGHT = WIDTH * 4 / 3;
    private const double WEAPON_HEIGHT = 132;

    private readonly BossCard bossCard;
    private readonly WeaponSlot weaponSlot;
    private readonly TweenButton addBossButton, addWeaponButton, chain;

    public PVPBossWeaponPairItemManager()
    {
        (Width, Height) = (WIDTH, CARD_HEIGHT + 26 + WEAPON_HEIGHT);
        Children =
        [
            bossCard = new BossCard(WIDTH) { Top = 0 },
            addBossButton = AddButton("hat", WIDTH, CARD_HEIGHT, p_top: 0),
            weaponSlot = new WeaponSlot { Width = WIDTH, Height = WEAPON_HEIGHT, Bottom = 0 },
            addWeaponButton = AddButton("duel", WIDTH, WEAPON_HEIGHT, p_top: CARD_HEIGHT + 26),
            chain = new TweenButton
            {
                Name = "chain",
                Top = CARD_HEIGHT - 26,
                Width = 76,
                Height = 76,
                Children = [new Image(Pictures.Icon("link")) { Width = 76 }],
                Tapped = LinkButtonTouched,
            },
        ];
        SetBossWeaponPairData(null);
    }

    /// <summary>What a tap on a boss, or on the place for one, does.</summary>
    public required Action bossCallback
    {
        init => bossCard.Tapped = addBossButton.Tapped = value;
    }

    public required Action weaponCallback
    {
        init => weaponSlot.Tapped = addWeaponButton.Tapped = value;
    }

    public void SetBossWeaponPairData(BossWeaponPairData? p_pair)
    {
        var (boss, weapon) = (p_pair?.Boss, p_pair?.Weapon);
        (bossCard.IsActive, addBossButton.IsActive) = (boss is not null, boss is null);
        (weaponSlot.IsActive, addWeaponButton.IsActive) = (weapon is not null, weapon is null);
        chain.IsActive = p_pair?.PerfectMatch is true;
        if (boss is not null)
        {
            bossCard.Display(WireWords.Read<E_BossType>($"boss_{boss.name}"), boss.color, boss.level, boss.rarity);
        }

        if (weapon is not null)
        {
            weaponSlot.Weapon = WireWords.Read<E_WeaponType>($"weapon_{weapon.name}");
            weaponSlot.Rarity = weapon.rarity;
        }
    }

    private static TweenButton AddButton(string p_icon, double p_width, double p_height, double p_top) => new()
    {
        Name = $"add {p_icon}",
        Top = p_top,
        Width = p_width,
        Height = p_height,
        Look = new SkinLook(new Skin.Slot()),
        Children =
        [
            new Image(Pictures.Icon(p_icon)) { Height = 90, Opacity = 0.25, Tint = Tint.Grey() },
            new Image(Pictures.Icon("plus")) { Height = 56 },
        ],
    };

    private void LinkButtonTouched() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetMarkedValue("pvp_edit_team_link_tooltip_new"), chain, p_width: 528);
}
