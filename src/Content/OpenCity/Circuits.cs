/*
 * Puts a helicopter round over each city block whose district is listed. Over lays a closed spline
 * through the points from Round, ties a copied helicopter to it and hands both, with the template,
 * to a SplineCircuit. The points count from the middle of the ground, where the parent object
 * stands.
 */
using Content.City.Ground;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.OpenCity;

/// <summary>Open grounds over which a police helicopter comes for whoever is badly wanted.</summary>
static class Circuits
{
    /// <summary>Metres from the middle of a ground to its round, and above it.</summary>
    const float Widest = 46, Height = 30;

    static readonly District[] grounds =
        [District.Park, District.SkatePark, District.Beach, District.Harbour, District.Airfield, District.Landfill];

    public static SceneObject Build() =>
        new("Police helicopters") { Children = { CityLayout.Blocks.Where(block => grounds.Contains(block.District)).Select(Over) } };

    static SceneObject Over(Block block)
    {
        var way = new Spline { closed = true, points = [.. Round(block.Ground)] };
        var path = new SceneObject("Way") { Active = false, Components = { way } };
        // The circuit gets this template too, so what is changed below is changed on the copy.
        var template = Resources.Load<SceneObject>("Vehicles/enemyHelicopter")!;
        var helicopter = template.Copy();
        helicopter.Active = false;
        helicopter.Find<SplineFollower>()!.spline = way;
        return new SceneObject(block.Name)
        {
            Components = { new SplineCircuit { spline = path, vehicle = helicopter, template = template } }, Children = { path, helicopter }
        }
            .At(block.Ground.Center with { Y = BlockSlab.Height });
    }

    static IEnumerable<SplinePoint> Round(Area ground)
    {
        // Even, so that heights still alternate where the round closes: corner 7 lies at 35
        // metres, corner 0 at 30.
        const int Corners = 8;
        // Half the ground, capped: 60 by 200 metres gives 30 and 46, an oval that keeps within
        // narrow ground.
        var (east, north) = (MathF.Min(ground.Width / 2, Widest), MathF.Min(ground.Depth / 2, Widest));
        for (var corner = 0; corner < Corners; corner++)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Corners);
            // Now lower, now higher.
            yield return new(new(cos * east, Height + corner % 2 * 5, sin * north));
        }
    }
}
