namespace Velmora.Gallery;

internal sealed class FightsPage() : Page(
    "Fights",
    Section(
        "BattleArena",
        "Whole fights on the whole screen. A server has no part in them until they are decided.",
        new Starter("Duel", SampleFights.PrepareDuel), new Starter("Campaign fight", SampleFights.PrepareStage),
        new Starter("Boss in a tank", SampleFights.PrepareTank)))
{
    private sealed class Starter : Node
    {
        private readonly Action prepare;

        public Starter(string p_text, Action p_prepare)
        {
            prepare = p_prepare;
            (Width, Height, Children) = (600, 112, [new Button(Say(p_text)) { Width = 600, Tapped = Fight }]);
        }

        private void Fight()
        {
            prepare();
            var (scenes, gallery) = (Stage.Scenes, Above<GalleryScene>());
            FightScene fight = null!;
            fight = scenes.Add(new FightScene
            {
                Ended = () =>
                {
                    scenes.Close(fight);
                    gallery.IsActive = true;
                },
            });
            gallery.IsActive = false;
        }
    }
}
