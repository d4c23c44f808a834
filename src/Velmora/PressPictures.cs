using SkiaSharp;
using Velmora.Art;

namespace Velmora;

/// <summary>What the server shows its clients beside texts. It can't draw itself.</summary>
internal static class PressPictures
{
    public static byte[]? Draw(string name)
    {
        if (Catalogue.PressPhotos.FirstOrDefault(photo => photo.Name == name) is not { } picture)
        {
            return null;
        }

        using var image = picture.Render();
        return image.Encode(SKEncodedImageFormat.Png, quality: 100).ToArray();
    }
}
