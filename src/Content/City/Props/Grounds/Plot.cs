using Content.City.Ground;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>
/// A piece of open ground while it is laid out. Coordinates are metres from its middle, x to the east, z to the north. What
/// would stand in a named place is left out; what is scattered also keeps away from all that was put or paved before.
/// </summary>
sealed class Plot(string name, Area area)
{
    /// <summary>Between two layers of paving.</summary>
    const float Step = 0.01f;

    /// <summary>For what lies flat on the ground, from the lowest layer up: a higher one is always drawn over a lower one.</summary>
    public static readonly Material[] Paving =
        [.. Enumerable.Range(0, 4).Select(layer => new Material { Name = $"Paving {layer}", decal = true, queue = layer })];

    readonly SceneObject ground = new(name);
    readonly List<MeshBuilder> layers = [new()];
    readonly List<(Vector2 From, Vector2 To, float Half, bool IsPaved)> taken = [];
    readonly List<Area> floors = [];

    MeshBuilder Paved => layers[^1];

    public Random Random { get; } = new(CityLayout.Seed(area.Center));

    public float HalfWidth => area.Width / 2;

    public float HalfDepth => area.Depth / 2;

    public Plot Put(SceneObject thing, float x, float z, float yaw = 0, float radius = 0.8f, float y = 0)
    {
        if (!CityLayout.IsFree(area.Center + new Vector3(x, 0, z), radius))
            return this;
        ground.Children.Add(thing.Trimmed().At(x, y, z, yaw));
        return Keep(x, z, radius);
    }

    /// <summary>Nothing is scattered here.</summary>
    public Plot Keep(float x, float z, float radius, bool isPaved = false)
    {
        taken.Add((new(x, z), new(x, z), radius, isPaved));
        return this;
    }

    /// <summary>Something else is built here, over which no <see cref="Mottle"/> may lie.</summary>
    public Plot Spare(Area place)
    {
        floors.Add(new(place.West - area.Center.X, place.South - area.Center.Z, place.East - area.Center.X, place.North - area.Center.Z));
        return this;
    }

    public bool IsTaken(float x, float z, float room, bool byPavingOnly = false) =>
        taken.Exists(other => (other.IsPaved || !byPavingOnly) && Distance(new(x, z), other.From, other.To) < other.Half + room);

    /// <summary>
    /// What is paved from now on covers what was paved before. Within one layer nothing may overlap but its own colour.
    /// </summary>
    public Plot Over()
    {
        layers.Add(new());
        return this;
    }

    public Plot Pave(Color color, float width, params ReadOnlySpan<Vector2> line)
    {
        Paved.Color = color;
        for (var i = 0; i < line.Length; i++)
        {
            var side = Side(line, i) * (width / 2);
            if (i > 0)
            {
                var before = Side(line, i - 1) * (width / 2);
                Paved.Quad(On(line[i - 1] - before), On(line[i] - side), On(line[i] + side), On(line[i - 1] + before));
                taken.Add((line[i - 1], line[i], width / 2, true));
            }
        }
        return this;
    }

    /// <summary>A way that bends softly through the given points.</summary>
    public Plot Path(Color color, float width, params ReadOnlySpan<Vector2> points)
    {
        const int Pieces = 4;
        var line = new List<Vector2>();
        for (var i = 0; i < points.Length - 1; i++)
            for (var piece = 0; piece < Pieces; piece++)
            {
                var (before, from, to, after) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1],
                    points[Math.Min(i + 2, points.Length - 1)]);
                var t = (float)piece / Pieces;
                line.Add(0.5f * (2 * from + (to - before) * t
                    + (2 * before - 5 * from + 4 * to - after) * (t * t) + (3 * from - before - 3 * to + after) * (t * t * t)));
            }
        return Pave(color, width, [.. line, points[^1]]);
    }

    /// <summary>A lawn, a court, an apron: unlike on a path, things can be scattered on it.</summary>
    public Plot Floor(Color color, float west, float south, float east, float north)
    {
        floors.Add(new(west, south, east, north));
        Paved.Color = color;
        Paved.Quad(On(new(west, south)), On(new(west, north)), On(new(east, north)), On(new(east, south)));
        return this;
    }

    /// <summary>Shots throw up earth here, whatever is drawn.</summary>
    public Plot Soften(float west, float south, float east, float north)
    {
        ground.Children.Add(SoftGround.Lawn(new(west, south, east, north)));
        return this;
    }

    public Plot SoftenRound(float x, float z, float radius)
    {
        ground.Children.Add(SoftGround.RoundLawn(radius).At(x, 0, z));
        return this;
    }

    /// <summary>A hard place on a lawn.</summary>
    public Plot HardenRound(float x, float z, float radius)
    {
        ground.Children.Add(SoftGround.RoundPaving(radius).At(x, 0, z));
        return this;
    }

    /// <summary>Narrow bands both ways: between fields of cobbles, slabs of concrete.</summary>
    public Plot Bands(Color color, float step, Area within, float width = 0.3f)
    {
        Paved.Color = color;
        var half = width / 2;
        for (var x = within.Center.X - MathF.Floor(within.Width / 2 / step) * step; x <= within.East; x += step)
            Paved.Quad(
                On(new(x - half, within.South)), On(new(x - half, within.North)), On(new(x + half, within.North)),
                On(new(x + half, within.South)));
        for (var z = within.Center.Z - MathF.Floor(within.Depth / 2 / step) * step; z <= within.North; z += step)
            Paved.Quad(
                On(new(within.West, z - half)), On(new(within.West, z + half)), On(new(within.East, z + half)),
                On(new(within.East, z - half)));
        return this;
    }

    /// <summary>
    /// Uneven spots of another shade where nothing is paved yet, so that a wide ground does not look like one sheet.
    /// </summary>
    public Plot Mottle(int count, float size, Area within, params ReadOnlySpan<Color> colors)
    {
        var spots = new List<Vector3>();
        for (; count > 0; count--)
        {
            var middle = new Vector2(Random.Between(within.West, within.East), Random.Between(within.South, within.North));
            var (radius, phase, corners) = (size * Random.Between(0.5f, 1.2f), Random.Between(0, 6), new Vector3[9]);
            if (IsTaken(middle.X, middle.Y, radius, byPavingOnly: true)
                || floors.Exists(floor => floor.Shrunk(-radius).Contains(new(middle.X, 0, middle.Y)))
                || spots.Exists(spot => Vector2.Distance(middle, new(spot.X, spot.Y)) < (spot.Z + radius) * 1.2f))
                continue;
            spots.Add(new(middle, radius));
            for (var i = 0; i < corners.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
                corners[i] = On(middle + new Vector2(sin, cos * 0.7f) * (radius * (1 + 0.2f * MathF.Sin(phase + i * 2))));
            }
            Paved.Color = Random.Pick(colors);
            Paved.Polygon(corners);
        }
        return this;
    }

    public Plot Disc(Color color, float x, float z, float radius, int sides = 24, float stretch = 1, float inner = 0)
    {
        Paved.Color = color;
        Vector3 At(int side, float reach)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            return On(new Vector2(x, z) + new Vector2(sin * stretch, cos) * reach);
        }
        for (var side = 0; side < sides; side++)
            Paved.Polygon([At(side, inner), At(side, radius), At(side + 1, radius), At(side + 1, inner)]);
        return Keep(x, z, radius * MathF.Max(1, stretch), true);
    }

    /// <summary>
    /// Any of the things at so many places of a rectangle, turned and sized at random, each with room around it.
    /// </summary>
    public Plot Scatter(int count, float room, Area within, params Func<SceneObject>[] things)
    {
        for (var tries = count * 12; count > 0 && tries > 0; tries--)
        {
            var at = new Vector2(Random.Between(within.West, within.East), Random.Between(within.South, within.North));
            if (IsTaken(at.X, at.Y, room))
                continue;
            Put(Random.Pick(things)().Sized(Random.Between(0.8f, 1.2f)), at.X, at.Y, Random.Next(360), room);
            count--;
        }
        return this;
    }

    public SceneObject Finish()
    {
        for (var layer = 0; layer < layers.Count; layer++)
            if (layers[layer].VertexCount > 0)
                ground.Components.Add(new MeshRenderer
                {
                    mesh = layers[layer].Build(name),
                    material = Paving[layer],
                    isStatic = true,
                    castsShadow = false,
                });
        return ground;
    }

    Vector3 On(Vector2 point) => new(point.X, Step * layers.Count, point.Y);

    /// <summary>To the right of the line at one of its points.</summary>
    static Vector2 Side(ReadOnlySpan<Vector2> line, int at)
    {
        var along = Vector2.Normalize(line[Math.Min(at + 1, line.Length - 1)] - line[Math.Max(at - 1, 0)]);
        return new(along.Y, -along.X);
    }

    static float Distance(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        var part = along == default ? 0 : Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + along * part);
    }
}
