using static Velmora.E_ItemType;

namespace Velmora.Managers;

public sealed partial class BossBattleCard
{
    /// <summary>Small cards show the head larger. Who fights is the same card, scaled.</summary>
    public const double WIDTH = 230;

    private const double HEIGHT = WIDTH * 4 / 3;

    /// <param name="p_side">The weapon points to the enemy, the defence away.</param>
    /// <param name="p_unit">What it shows.</param>
    public BossBattleCard(E_BattleFighter p_side, BossWeaponPairData p_unit)
    {
        Unit = p_unit;
        var forward = p_side == E_BattleFighter.Player ? 1 : -1;
        (Width, Height, IsTouchable) = (WIDTH, HEIGHT, false);
        Children =
        [
            shakeableParent = new Node
            {
                Children =
                [
                    weaponCard = new WeaponSlot { Width = 190, Height = 106, Y = forward * (HEIGHT / 2 + 54) },
                    cardGlow = new Node { Look = new CardShape(Palette.Cyan), ScaleX = 1.09, ScaleY = 1.07, Opacity = 0, IsActive = false },
                    bossCard = new BossCard(WIDTH),
                    bossAvatarWhiteSiluette = new Node { Opacity = 0 },
                    new Column
                    {
                        Right = -12,
                        Top = -10,
                        Gap = 4,
                        Children =
                        [
                            energyDrink = new Image(GameLocalDatabase.GetItemSprite(item_energy_drink)) { Width = 64, IsActive = false },
                            flashbang = new Image(GameLocalDatabase.GetItemSprite(item_flashbang)) { Width = 64, IsActive = false },
                        ],
                    },
                ],
            },
            defenceBar = new ProgressBar(Palette.Green) { Left = 4, Right = 4, Height = 36, Y = -forward * (HEIGHT / 2 + 26) },
            shieldIcon = new Image(Pictures.Icon("shield")) { Width = 50, X = 14 - WIDTH / 2, Y = -forward * (HEIGHT / 2 + 26) },
            criticalHit = new Node
            {
                Width = 210,
                Height = 140,
                Position = (WIDTH / 2 - 20, forward * (HEIGHT / 2 - 30)),
                Look = new SkinLook(new Skin.Burst()),
                Opacity = 0,
                Children = [new LocalizeString("pvp_critical_hit", Letters.OnMap with { Size = 40 }) { Width = 160, Shrinks = true }],
            },
        ];
        var (boss, weapon) = (p_unit.Boss!, p_unit.Weapon!);
        bossCard.Display(WireWords.Read<E_BossType>($"boss_{boss.name}"), boss.color, boss.level, boss.rarity);
        weaponCard.Weapon = WireWords.Read<E_WeaponType>($"weapon_{weapon.name}");
        weaponCard.Rarity = weapon.rarity;
        weaponCard.IsMirrored = forward < 0;
    }
}
