using Velmora.Art;

namespace Velmora.Gallery;

/// <summary>A small map with a greenhouse that grows, waits to be emptied, and begins again.</summary>
internal sealed class ProducingBlock : Map
{
    private const int BlockSize = CityPlan.BLOCK_SIZE + CityPlan.STREET_WIDTH;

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

    private static Node Block(int x, int y) => new()
    {
        Width = 0,
        Height = 0,
        Look = new CityBlock(Kind: 0),
        Position = CityGrid.Place(x * BlockSize, y * BlockSize),
    };

    private static Image Standing(string name, double x, double y) => new(Drawn(name)) { Position = CityGrid.Place(x + 1, y + 1) };

    private static BuildingLook Drawn(string name) => new(Catalogue.Buildings.First(building => building.Name == name));

    private sealed class Greenhouse : Image
    {
        private const double ProductionSeconds = 4;
        private const int Produced = 120;

        private readonly BuildingCanvasManager _canvas = new() { Y = 230 };

        public Greenhouse()
            : base(Drawn("weed_farm")) => Children = [_canvas];

        protected override void OnStarted()
        {
            Run(C_Produce());
        }

        private async Routine C_Produce()
        {
            _canvas.ShowTimerBar(true);
            for (var left = ProductionSeconds; left > 0; left -= Delta)
            {
                _canvas.ModifyTimerBar(1 - left / ProductionSeconds, $"00:0{Math.Ceiling(left)}");
                await Wait.Frame;
            }

            _canvas.ShowTimerBar(false);
            await Wait.Seconds(0.5);
            _canvas.ShowButton(new BuildingOffer(Pictures.Icon("weed"), Palette.Gold, Collect));
        }

        private void Collect()
        {
            _canvas.ShowButton(null);
            _canvas.ShowFloatingStack(Pictures.Icon("weed"), Produced);
            Run(C_Produce());
        }
    }
}
