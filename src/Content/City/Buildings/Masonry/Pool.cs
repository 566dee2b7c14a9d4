using Content.City.Props.Grounds;

namespace Content.City.Buildings.Masonry;

/// <summary>Behind a rim that is no higher than a kerb, and so shallow that one wades in it.</summary>
static class Pool
{
    const float Rim = 0.18f, Thickness = 0.35f, Level = 0.13f;

    /// <param name="ground">On which it stands, in metres above the foot of the house.</param>
    public static void Build(Construction house, Footprint water, float ground = 0)
    {
        var edge = water.Shrunk(-Thickness);
        foreach (var side in (ReadOnlySpan<Footprint>)
        [
            edge.Shrunk(0, 0, 0, edge.Depth - Thickness), edge.Shrunk(0, 0, edge.Depth - Thickness, 0),
            edge.Shrunk(0, edge.Width - Thickness, Thickness, Thickness), edge.Shrunk(edge.Width - Thickness, 0, Thickness, Thickness),
        ])
        {
            house.Shell.Box(side, ground, ground + Rim, Palette.Chalk);
            house.Solid(side, ground, ground + Rim);
        }
        house.Shell.Floor(water, ground + Level, Palette.Sea.Lighter(0.35f));
        house.Add(Basin.Fill("Pool", water.Center with { Y = ground + Level }, water.Width, water.Depth, Level));
    }
}
