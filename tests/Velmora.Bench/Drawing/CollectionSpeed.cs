using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>All bosses at once: scrolled through, sorted anew, and one of them on the stage where others are merged into him.</summary>
internal static class CollectionSpeed
{
    private const double Second = 1 / 60.0;
    private const int UntilOpen = 100;
    private const int Frames = 240;

    public static IEnumerable<Line> Measure()
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()) { Chance = new Random(1) }, p_scale: 0.5);
        var collection = SharedData.bossesCollectionData;
        var bosses = Enum.GetNames<E_BossType>().Select(name => name["boss_".Length..]).Where(name => name != "unknown").ToList();
        collection.UpdateItemsCollection(JSONNode.Parse($$"""{"collection":[{{string.Join(',', bosses.Select(Describe))}}]}"""));
        ScreensManager.Instance.ShowScreen(E_ScreenName.BossCollection);
        using var surface = Screens.New();

        // The first time each card is painted, later it is there.
        Play(UntilOpen, _ => { });
        var list = stage.Shown.OfType<CollectionScroller>().Single();
        Play(Frames, Scroll);
        yield return new($"{bosses.Count} bosses, scrolled: a frame on one thread", Play(Frames, Scroll).Median, "ms", 1000 * Second);
        collection.selectedItem = collection.Collection[0];
        ScreensManager.Instance.ShowScreen(E_ScreenName.ItemInfo);
        ScreensManager.Instance.ShowScreen(E_ScreenName.ItemUpgrade);
        Play(UntilOpen, _ => { });
        ScreensManager.Instance.Screen<UpgradeAnimationScreenManager>().Show(collection.Collection[0], collection.Collection[1..9]);
        yield return new("Merged on the stage: a frame on one thread", Play(Frames * 2, _ => { }).Median, "ms", 1000 * Second);
        stage.Close();

        void Scroll(int frame) => list.NormalizedPosition = frame / (double)Frames;

        Times Play(int frames, Action<int> change)
        {
            var times = new Times();
            for (var frame = 0; frame < frames; frame++)
            {
                change(frame);
                times.Add(counts: true, () =>
                {
                    stage.Step(Second);
                    stage.Draw(surface.Canvas);
                });
            }

            return times;
        }
    }

    private static string Describe(string boss) =>
        $$"""{"name":"{{boss}}","rarity":3,"color":"red","level":2,"duplicates":1,"attack":2000,"defence":2000,"level_up_exp":50,"level_up_required":20}""";
}
