using App.Weapons;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>The shape of the land around the streets: hills to the west, north and east, a shore to the south.</summary>
static class Outskirts
{
    const float FinestStep = 14, HillsBegin = 8, HillsRise = 120, HillHeight = 62, RimDepth = 45;

    /// <summary>As far as it is drawn and solid.</summary>
    public static readonly Area Land = CityPlan.Border.Shrunk(-60);

    /// <summary>Land that is drawn elsewhere.</summary>
    static readonly Area[] flats = [CityLayout.Grid, .. CityPlan.Surroundings.Select(open => open.Ground)];

    public static readonly IReadOnlyList<Mesh> Hills = [.. Terrain().Meshes];

    public static SceneObject Build() => new("Outskirts")
    {
        Components = { new NavigationArea { area = NavigationAreas.NotWalkable } },
        Children =
        {
            Hills.Select(mesh => new SceneObject("Hills")
            {
                Layer = Layers.Ground,
                Components = { new MeshRenderer { mesh = mesh, isStatic = true, castsShadow = false },
                    new MeshCollider { mesh = mesh, material = SoftGround.Material }, new Soil() },
            }),
        },
    };

    /// <summary>Metres from the nearest flat land.</summary>
    public static float Remoteness(float x, float z)
    {
        var nearest = float.MaxValue;
        foreach (var flat in flats)
            nearest = MathF.Min(nearest, Distance(flat, x, z));
        return nearest;
    }

    public static float HeightAt(float x, float z)
    {
        var away = Remoteness(x, z) - HillsBegin;
        var rise = Maths.SmoothStep(away / HillsRise);
        var rough = 0.75f + 0.25f * MathF.Sin(x * 0.021f + 1) * MathF.Cos(z * 0.026f) + 0.12f * MathF.Sin(x * 0.06f + z * 0.045f);
        // Towards the beach the hills run out; from its edge on the ground sinks to the bottom of the sea, nine metres down.
        var hill = HillHeight * rise * rough * Maths.SmoothStep((z - 190) / 110);
        var shore = Maths.SmoothStep((236 - z) / 60);
        return BlockSlab.Height + hill * (1 - shore) - 9 * shore;
    }

    static Patchwork Terrain()
    {
        var xs = Lines(Land.West, Land.East, flats.SelectMany(flat => new[] { flat.West, flat.East }));
        var zs = Lines(Land.South, Land.North, flats.SelectMany(flat => new[] { flat.South, flat.North }));
        var land = new Patchwork("Hills");
        for (var i = 1; i < xs.Length; i++)
            for (var j = 1; j < zs.Length; j++)
            {
                var (x, z) = ((xs[i - 1] + xs[i]) / 2, (zs[j - 1] + zs[j]) / 2);
                if (flats.Any(flat => flat.Contains(new(x, 0, z))))
                    continue;
                var (a, b, c, d) = (At(xs[i - 1], zs[j - 1]), At(xs[i - 1], zs[j]), At(xs[i], zs[j]), At(xs[i], zs[j - 1]));
                var builder = land.At(x, z);
                builder.Color = ColorAt((a + b + c) / 3);
                builder.Triangle(a, b, c);
                builder.Color = ColorAt((a + c + d) / 3);
                builder.Triangle(a, c, d);
                if (i == 1)
                    Rim(builder, b, a);
                if (i == xs.Length - 1)
                    Rim(builder, d, c);
                if (j == zs.Length - 1)
                    Rim(builder, c, b);
            }
        return land;
    }

    /// <summary>Closes the view under the edge of the land, for those who come back over the hills. Seen from there, left first.</summary>
    static void Rim(MeshBuilder land, Vector3 left, Vector3 right)
    {
        var down = new Vector3(0, -RimDepth, 0);
        land.Triangle(left + down, left, right);
        land.Triangle(left + down, right, right + down);
    }

    /// <summary>In the hills the corners leave their grid, so that nobody sees it.</summary>
    static Vector3 At(float x, float z)
    {
        var stray = Math.Clamp(MathF.Min(Remoteness(x, z), z - 250) / 4, 0, 0.3f * FinestStep);
        (x, z) = (x + stray * MathF.Sin(x * 1.7f + z * 2.3f), z + stray * MathF.Sin(x * 2.9f - z * 1.3f));
        return new(x, HeightAt(x, z), z);
    }

    public static Color ColorAt(Vector3 point) =>
        point.Z < 245 && point.Y < 3 ? GroundColors.Inside(District.Beach)
        : Color.Lerp(Palette.Grass, Palette.Pine, point.Y / 70 + 0.05f * MathF.Sin(point.X * 0.3f + point.Z * 0.2f)
            + 0.07f * (1 + MathF.Sin(point.X * 0.043f) * MathF.Cos(point.Z * 0.051f)));

    /// <summary>Grid lines that meet all given edges, none farther apart than the finest step.</summary>
    static float[] Lines(float from, float to, IEnumerable<float> edges)
    {
        var lines = new List<float> { from };
        foreach (var edge in edges.Append(to).Where(edge => edge > from).Distinct().Order())
        {
            var start = lines[^1];
            var steps = (int)MathF.Ceiling((edge - start) / FinestStep);
            for (var step = 1; step <= steps; step++)
                lines.Add(start + (edge - start) * step / steps);
        }
        return [.. lines];
    }

    static float Distance(Area area, float x, float z) => new Vector2(
        MathF.Max(0, MathF.Max(area.West - x, x - area.East)), MathF.Max(0, MathF.Max(area.South - z, z - area.North))).Length();
}
