using SkiaSharp;
using Velmora.Art.Drawing;
using Velmora.Art.Skin;

namespace Velmora.Tests;

/// <summary>A sign never shows the empty boxes of a font that lacks its letters.</summary>
public sealed class NeonSigns
{
    [Fact]
    public void ChineseIsWrittenWhereTheMachineHasAFontForIt()
    {
        var hasFont = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, ["zh-Hans"], '赌') is not null;
        Assert.Equal(hasFont, !Sign("赌场").SequenceEqual(Sign("场赌")));
    }

    /// <summary>Suits of cards are the same for any text; boxes would be as many as its letters.</summary>
    [Fact]
    public void WhatNoFontCanWriteIsSaidWithSuits() => Assert.Equal(Sign("\ue5f1"), Sign("\ue5f1\ue5f2\ue5f3"));

    private static byte[] Sign(string text)
    {
        using var bitmap = new SKBitmap(300, 120);
        using var canvas = new SKCanvas(bitmap);
        new NeonText(text, Art.Colours.Palette.Pink).Draw(new Painter(canvas), SKRect.Create(300, 120));
        return bitmap.Bytes;
    }
}
