using Velmora.Art;

namespace Velmora.Gallery;

/// <summary>A small map with a greenhouse that grows, waits to be emptied, and begins again.</summary>
internal sealed class ProducingBlock : Map
{
    private const int BLOCK_SIZE = CityPlan.BLOCK_SIZE + CityPlan.STREET_WIDTH;

    public ProducingBlock()
    {
        (Mask, Zoom, Centre) = (Mask.Box, 1.1, (0, -490));
        Children =
        [
            .. from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) select Block(x, y),
            Standing("simple_house", 4, 1),
            Standing("nightclub", 1, 4),
            new Greenhouse { Position = CityGrid.Place(5.5, 5.5), Order = 1 },
            Standing("diner", 8, 1),
            Standing("fountain", 1, 8),
        ];
    }

    private static Node Block(int p_x, int p_y) => new()
    {
        Width = 0,
        Height = 0,
        Look = new CityBlock(Kind: 0),
        Position = CityGrid.Place(p_x * BLOCK_SIZE, p_y * BLOCK_SIZE),
    };

    private static Image Standing(string p_name, double p_x, double p_y) =>
        new(Drawn(p_name)) { Position = CityGrid.Place(p_x + 1, p_y + 1) };

    private static BuildingLook Drawn(string p_name) => new(Catalogue.Buildings.First(building => building.Name == p_name));

    private sealed class Greenhouse : Image
    {
        private const double PRODUCTION_SECONDS = 4;
        private const int PRODUCED = 120;

        private readonly BuildingCanvasManager canvas = new() { Y = 230 };

        public Greenhouse()
            : base(Drawn("weed_farm")) => Children = [canvas];

        protected override void OnStarted()
        {
            Run(C_Produce());
        }

        private async Routine C_Produce()
        {
            canvas.ShowTimerBar(true);
            for (var left = PRODUCTION_SECONDS; left > 0; left -= Delta)
            {
                canvas.ModifyTimerBar(1 - left / PRODUCTION_SECONDS, $"00:0{Math.Ceiling(left)}");
                await Wait.Frame;
            }

            canvas.ShowTimerBar(false);
            await Wait.Seconds(0.5);
            canvas.ShowButton(new BuildingOffer(Pictures.Icon("weed"), Palette.Gold, Collect));
        }

        private void Collect()
        {
            canvas.ShowButton(null);
            canvas.ShowFloatingStack(Pictures.Icon("weed"), PRODUCED);
            Run(C_Produce());
        }
    }
}
