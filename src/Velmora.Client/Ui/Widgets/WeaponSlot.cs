using Velmora.Databases;

namespace Velmora.Ui;

/// <summary>A weapon in a frame of its colour, or the place for one.</summary>
public sealed class WeaponSlot : TweenButton
{
    private readonly Image weaponImage;
    private readonly Node colour;
    private readonly StarRow stars;

    public WeaponSlot()
    {
        (Width, Height) = (214, 134);
        Children =
        [
            weaponImage = new Image { WidthShare = 0.89 },
            colour = new Node { Left = 12, Top = 11, Width = 26, Height = 24 },
            stars = new StarRow { Width = 106, Height = 20, Bottom = 7, IsActive = false },
        ];
        Weapon = null;
    }

    public E_WeaponType? Weapon
    {
        set
        {
            var tone = value is { } weapon ? Tones.Of(WeaponRank.Of(weapon).Color) : Tone.Grey;
            weaponImage.Look = value is { } picture ? GameLocalDatabase.GetWeaponSprite(picture) : null;
            colour.Look = value is null ? null : new SkinLook(new Skin.ColourTag(tone));
            Look = new SkinLook(new Skin.Slot(tone));
        }
    }

    /// <summary>Its rank, where nothing else tells it.</summary>
    public int Rarity
    {
        set => (stars.Earned, stars.IsActive, weaponImage.Y) = (value, true, 8);
    }

    /// <summary>Weapons of the other side point left.</summary>
    public bool IsMirrored
    {
        set => weaponImage.ScaleX = value ? -1 : 1;
    }
}
