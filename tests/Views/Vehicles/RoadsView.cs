using App;
using App.Player;
using App.Traffic;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The roads of the proving ground: as the hero finds them, at the wheel, and from above with every lane and turn.</summary>
public sealed class RoadsView : VehicleView
{
    /// <summary>Metres from one cut across a lane to the next.</summary>
    const float Step = 1;

    public override string Scene => "TestRoads";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Picture("start"),
        Do(GetIn), Wait(0.5f), Hold(Key.W), Wait(2.5f), Release(Key.W), Picture("drive"),
        Stand(new(-2, 88, 20), new(-2, 0, 106)), Wait(3), Picture("traffic"),
        Do(ShowLanes), Stand(new(0, 175, 105), new(0, 0, 106)), Wait(0.1f), Picture("lanes"),
        Stand(new(0, 50, 109), new(0, 0, 110)), Wait(0.1f), Picture("crossing"),
    ];

    /// <summary>Of the car that waits for the hero, on the road to the crossing.</summary>
    static void GetIn()
    {
        var car = World.FindAll<VehicleComponents>().First(static car => car.Object.Name.StartsWith("sportsCar") && !car.Driver.Exists());
        car.Transform.Position = new(3, 0.05f, 58);
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car);
    }

    /// <summary>Streets in blue; across crossings straight on in white, to the left in orange, to the right in green.</summary>
    static void ShowLanes()
    {
        var lines = new MeshBuilder();
        foreach (var lane in World.FindAll<TrafficRoute>())
        {
            var bend = Vector3.Cross(lane.GetHeading(lane.BeginSegment!), lane.GetHeading(lane.EndSegment!)).Y;
            lines.Color = !lane.road!.FindAbove<Crossroads>().Exists() ? Palette.Blue
                : bend < -0.5f ? Palette.Orange : bend > 0.5f ? Palette.Green : Palette.Chalk;
            var pieces = MathF.Round(lane.road.Length / Step);
            for (var i = 0; i < pieces; i++)
            {
                var (from, segment) = lane.GetPosition(lane.road.Length * i / pieces);
                var (to, side) = (lane.GetPosition(lane.road.Length * (i + 1) / pieces).Position, segment.Transform.Right * 0.2f);
                lines.Quad(from - side, to - side, to + side, from + side);
            }
        }
        var paint = new Material { glow = 1, doubleSided = true, decal = true, queue = 2 };
        World.Place(new("Lanes") { Components = { new MeshRenderer { mesh = lines.Build(), material = paint, castsShadow = false } } });
    }
}
