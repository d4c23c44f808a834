namespace Velmora;

/// <summary>What players of a depot attack say to each other.</summary>
public enum E_DepotEmojiType
{
    emoji_unknown, emoji_happy, emoji_mad, emoji_glasses, emoji_crying, emoji_sleeping, emoji_stareyes, emoji_moneyface,
}
