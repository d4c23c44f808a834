using Velmora.Databases;

namespace Velmora.Ui;

/// <summary>A weapon in a gold frame, or the place for one.</summary>
public sealed class WeaponSlot : TweenButton
{
    private readonly Image _weapon;

    public WeaponSlot()
    {
        (Width, Height) = (214, 134);
        Children = [_weapon = new Image { WidthShare = 0.89 }];
        Weapon = null;
    }

    public E_WeaponType? Weapon
    {
        set
        {
            _weapon.Look = value is { } weapon ? GameLocalDatabase.GetWeaponSprite(weapon) : null;
            Look = new SkinLook(new Skin.Slot(value is null ? Tone.Grey : Tone.Gold));
        }
    }

    /// <summary>Weapons of the other side point left.</summary>
    public bool IsMirrored
    {
        set => _weapon.ScaleX = value ? -1 : 1;
    }
}
