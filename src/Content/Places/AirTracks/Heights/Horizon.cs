/*
 * Puts a skyline of towers and a range of mountains far around the tracks. Build draws sizes and
 * directions from one seeded sequence, lets Tower and Mountain make the meshes, and passes each
 * result to Away, which sets its layer and stands it at the level of the cloud sea. Towers and
 * mountains keep to separate sectors, so neither stands in front of the other.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Heights;

/// <summary>What is tall enough to look out of the clouds: the towers of the city, and mountains.</summary>
static class Horizon
{
    const float CityDistance = 620, CityYaw = 28, MountainDistance = 1050;

    static readonly Color[] walls =
        [Palette.Haze, Palette.Chalk, Palette.Peach, Palette.Haze.Darker(0.15f), Palette.Lilac, Palette.Plaster];

    public static SceneObject Build()
    {
        var (random, horizon) = (new Random(4), new SceneObject("Horizon"));
        for (var tower = 0; tower < 34; tower++)
        {
            // The highest stand in the middle.
            var aside = random.Between(-1, 1) * MathF.Abs(random.Between(-1, 1));
            // In the middle a tower can reach 160, at the edge (aside of 1 or -1) no more than 75.
            var height = random.Between(45, 75) + 85 * (1 - MathF.Abs(aside)) * random.NextSingle();
            // The city spans yaws from 2 to 54 degrees, at distances from 560 to 780.
            horizon.Children.Add(Tower(random, height).Away(CityYaw + aside * 26, CityDistance + random.Between(-60, 160)));
        }
        // Yaws run from 64 to 352 degrees, which leaves the city's sector free. The farthest
        // stands at 1270, still within the reach of the cloud sea.
        for (var mountain = 0; mountain < 13; mountain++)
            horizon.Children.Add(Mountain(random).Away(70 + mountain * 23 + random.Between(-6, 6),
                MountainDistance + random.Between(-80, 220)));
        return horizon;
    }

    static SceneObject Tower(Random random, float height)
    {
        var (width, wall) = (random.Between(16, 30), random.Pick(walls));
        var parts = new List<Mesh> { Box(wall, width, height, width) };
        // Window bands start 6 below the roof and stop above 20: a tower of 45 has them at 39, 30
        // and 21. They are wider than the walls, or they would vanish inside.
        for (var floor = height - 6; floor > 20; floor -= 9)
            parts.Add(Box(Palette.Haze.Darker(0.35f), width + 0.6f, 3.4f, width + 0.6f, y: floor));
        if (random.Next(3) == 0)
            parts.Add(Post(Palette.Chalk, 1.6f, height * 0.25f, y: height, top: 0));
        else
            parts.Add(Box(wall.Darker(0.1f), width * 0.6f, 7, width * 0.6f, y: height));
        return Flat("Tower", Shapes.Combine([.. parts]));
    }

    static SceneObject Mountain(Random random)
    {
        var (radius, height) = (random.Between(130, 230), random.Between(110, 210));
        var outline = new Vector2[] { new(0, 1), new(0.16f, 0.84f), new(0.34f, 0.6f), new(0.62f, 0.32f), new(1, 0) };
        // The bend shifts points sideways by up to 7 percent of the radius, 14 for a radius of
        // 200, to break the even shape of the lathe.
        var rough = Shapes.Lathe(Array.ConvertAll(outline, point => point * new Vector2(radius, height)), 11)
            .Bent(point => point + new Vector3(MathF.Sin(point.Y * 0.11f + point.Z), 0.4f * MathF.Sin(point.X * 0.3f),
                MathF.Cos(point.Y * 0.09f + point.X)) * radius * 0.07f).Faceted();
        return Flat("Mountain", rough.Graded(Palette.Blue.Lighter(0.25f), Palette.Chalk.Lighter(0.5f)));
    }

    /// <summary>
    /// Changes the thing itself and returns it. Yaw 0 lies along z, yaw 90 along x.
    /// </summary>
    static SceneObject Away(this SceneObject thing, float yaw, float distance)
    {
        var (sin, cos) = MathF.SinCos(yaw * Maths.DegreesToRadians);
        thing.Layer = Layers.Horizon;
        return thing.At(sin * distance, CloudSea.Height, cos * distance, yaw);
    }
}
