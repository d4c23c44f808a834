using Velmora.Art;
using Velmora.Data;

namespace Velmora.Tests;

/// <summary>The file "missing-pictures.txt" lists what still shows as a question mark. Whoever draws it takes it off.</summary>
public sealed class MissingPictures
{
    [Fact]
    public void AreThoseOfTheList()
    {
        var drawn = Catalogue.Items.Concat(Catalogue.Weapons).Select(picture => picture.Name)
            .Concat(Catalogue.Bosses.Select(boss => boss.Name));
        var missing = GameLocalDatabase.PictureNames.Except(drawn).Order(StringComparer.Ordinal);
        Assert.Equal(File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "missing-pictures.txt")), missing);
    }
}
