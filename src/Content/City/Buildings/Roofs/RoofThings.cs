/*
 * Makes the meshes of things that stand on flat roofs once, as static fields, and spreads them
 * over the roofs of buildings. Most are put together in a builder by Built or from ready shapes,
 * and lists then group them by kind of building. Furnish takes such a list, divides a roof into
 * squares and hands things from it to the building one after the other, using the building's own
 * random numbers. StairHouse needs no mesh of its own: it writes straight into the shell, the
 * details and the solids of the building.
 */
using Content.City.Buildings.Masonry;
using Content.Plants;

namespace Content.City.Buildings.Roofs;

/// <summary>What stands on flat roofs. All stand on height 0 and take no more than 4 by 4 metres.</summary>
static class RoofThings
{
    public static readonly Mesh Chimney = Built(parts =>
    {
        parts.Box(default, new(1.1f, 1.9f, 0.8f), Palette.Brick);
        parts.Box(new(0, 1.9f, 0), new(1.3f, 0.18f, 1), Palette.Stone);
        // The darker underside of the slab, at the height where it begins, since it reaches 0.1
        // metres beyond the brick on each side.
        parts.Ceiling(Footprint.Box(-0.65f, 0.65f, -0.5f, 0.5f), 1.9f, Palette.Stone.Darker(0.25f));
        parts.Box(new(-0.28f, 2.08f, 0), new(0.3f, 0.4f, 0.3f), Palette.Terracotta);
        parts.Box(new(0.28f, 2.08f, 0), new(0.3f, 0.4f, 0.3f), Palette.Terracotta);
    });

    public static readonly Mesh AirUnit = Built(parts =>
    {
        parts.Box(default, new(2.2f, 1.2f, 1.4f), Palette.Steel);
        parts.Box(new(0, 1.2f, 0), new(1.2f, 0.08f, 1.1f), Palette.Iron);
        parts.Box(new(0, 0.25f, -0.71f), new(1.8f, 0.7f, 0.04f), Palette.Slate);
    });

    public static readonly Mesh Vents = Built(parts =>
    {
        // Heights are 0.7, 0.85 and 1 metre, and the middle one stands half a metre further back.
        // Each cap starts where its shaft ends, so both lines need the same sum.
        for (var vent = 0; vent < 3; vent++)
        {
            parts.Box(new(vent * 0.9f - 0.9f, 0, vent % 2 * 0.5f), new(0.3f, 0.7f + vent * 0.15f, 0.3f), Palette.Steel);
            parts.Box(new(vent * 0.9f - 0.9f, 0.7f + vent * 0.15f, vent % 2 * 0.5f), new(0.5f, 0.15f, 0.5f), Palette.Iron);
        }
    });

    public static readonly Mesh Solar = Built(parts =>
    {
        for (var row = 0; row < 2; row++)
        {
            // The rows reach from -1.2 to 0 and from 0.6 to 1.8, which leaves a gap of 0.6 metres
            // between them.
            var z = row * 1.8f - 1.2f;
            parts.Color = Palette.Blue.Darker(0.5f);
            parts.Quad(new(-1.8f, 0.25f, z), new(-1.8f, 1, z + 1.2f), new(1.8f, 1, z + 1.2f), new(1.8f, 0.25f, z));
            parts.Color = Palette.Steel;
            // The upright back of the row. Its corners run the other way round from those of the
            // panel, so that it faces backwards.
            parts.Quad(new(1.8f, 0, z + 1.2f), new(1.8f, 1, z + 1.2f), new(-1.8f, 1, z + 1.2f), new(-1.8f, 0, z + 1.2f));
            parts.Color = Palette.Haze;
            // Three stripes 0.04 metres wide, around x = -0.9, 0 and 0.9. They lie 0.01 above the
            // panel, or both would be in one plane.
            for (var line = 1; line < 4; line++)
                parts.Quad(new(line * 0.9f - 1.82f, 0.26f, z), new(line * 0.9f - 1.82f, 1.01f, z + 1.2f),
                    new(line * 0.9f - 1.78f, 1.01f, z + 1.2f), new(line * 0.9f - 1.78f, 0.26f, z));
        }
    });

    public static readonly Mesh Aerial = Built(parts =>
    {
        parts.Box(default, new(0.08f, 3.6f, 0.08f), Palette.Iron);
        for (var arm = 0; arm < 4; arm++)
            parts.Box(new(0, 2.4f + arm * 0.3f, 0), new(1.4f - arm * 0.2f, 0.05f, 0.05f), Palette.Iron);
    });

    public static readonly Mesh Dish = Shapes.Combine(
        Shapes.Cylinder(0.06f, 1, 5).Standing().Tinted(Palette.Iron),
        Shapes.Cone(0.7f, 0.25f, 10).Turned(pitch: 130).Moved(0, 1.1f, 0).Tinted(Palette.Chalk));

    /// <summary>
    /// The heights build on each other: the barrel starts at 2.2, the length of a leg, and the roof
    /// at 4.8, which is 2.2 plus the 2.6 of the barrel. Whoever changes one has to move what is
    /// above it.
    /// </summary>
    public static readonly Mesh WaterTower = Shapes.Combine(
        Leg(-1, -1), Leg(1, -1), Leg(1, 1), Leg(-1, 1),
        Shapes.Cylinder(1.5f, 2.6f, 10).Standing().Moved(0, 2.2f, 0).Graded(Palette.DarkWood, Palette.Wood),
        Shapes.Cone(1.7f, 1, 10).Standing().Moved(0, 4.8f, 0).Tinted(Palette.Slate));

    public static readonly Mesh Tank = Shapes.Combine(
        Shapes.Cylinder(1, 1.9f, 10).Standing().Tinted(Palette.Haze.Lighter(0.3f)),
        Shapes.Cylinder(0.3f, 0.2f, 6).Standing().Moved(0, 1.9f, 0).Tinted(Palette.Slate));

    public static readonly Mesh Lawn = Built(parts =>
    {
        parts.Box(default, new(3.8f, 0.35f, 3.4f), Palette.Wood);
        parts.Box(new(0, 0.35f, 0), new(3.5f, 0.06f, 3.1f), Palette.Grass);
        parts.Box(new(-1, 0.4f, 0.6f), new(1, 0.7f, 1), Palette.Leaf);
        parts.Box(new(0.9f, 0.4f, -0.5f), new(0.8f, 0.5f, 0.8f), Palette.Pine);
    });

    public static readonly Mesh Beds = Built(parts =>
    {
        // The first colour is for the leaves, the others for one bed each. The odd plant is where
        // plant + bed leaves 1 when divided by 4: plant 1 in bed 0, plant 0 in bed 1 and plant 3
        // in bed 2, with the colours 1, 2 and 3.
        Color[] crops = [Palette.Leaf, Palette.Red, Palette.Grass, Palette.Yellow];
        for (var bed = 0; bed < 3; bed++)
        {
            parts.Box(new(0, 0, bed * 1.2f - 1.2f), new(3, 0.4f, 0.8f), Palette.DarkWood);
            // Leaves, and one plant of another colour in each bed.
            for (var plant = 0; plant < 4; plant++)
                parts.Box(new(plant * 0.7f - 1.05f, 0.4f, bed * 1.2f - 1.2f), new(0.45f, 0.35f, 0.45f),
                    crops[(plant + bed) % 4 == 1 ? bed + 1 : 0]);
        }
    });

    public static readonly Mesh Washing = Built(parts =>
    {
        Color[] cloth = [Palette.Chalk, Palette.Red, Palette.Haze, Palette.Yellow, Palette.Chalk, Palette.Teal];
        parts.Box(new(-1.8f, 0, 0), new(0.08f, 1.9f, 0.08f), Palette.Wood);
        parts.Box(new(1.8f, 0, 0), new(0.08f, 1.9f, 0.08f), Palette.Wood);
        parts.Box(new(0, 1.8f, 0), new(3.6f, 0.03f, 0.03f), Palette.Chalk);
        // What a piece starts higher it is shorter by, so that all end at 1.8, the height of the
        // line: 0.8 + 1, 0.95 + 0.85 and 1.1 + 0.7.
        for (var piece = 0; piece < 6; piece++)
            parts.Box(new(piece * 0.58f - 1.45f, 0.8f + piece % 3 * 0.15f, 0), new(0.45f, 1 - piece % 3 * 0.15f, 0.02f),
                cloth[piece]);
    });

    public static readonly Mesh Skylight = Built(parts =>
    {
        parts.Box(default, new(2.4f, 0.4f, 2), Palette.Chalk);
        parts.Box(new(0, 0.4f, 0), new(2.1f, 0.08f, 1.7f), Palette.Haze.Darker(0.15f));
    });

    public static readonly Mesh Parasol = Shapes.Combine(
        Shapes.Cylinder(0.05f, 2.5f, 4).Standing().Tinted(Palette.Wood),
        Shapes.Cone(1.6f, 0.6f, 8).Standing().Moved(0, 2.1f, 0).Tinted(Palette.Red.Lighter(0.1f)),
        Shapes.Cylinder(0.6f, 0.08f, 8).Moved(0, 0.75f, 0).Tinted(Palette.Chalk),
        Chair().Turned(yaw: 90).Moved(1.15f, 0, 0), Chair().Turned(yaw: -70).Moved(-1.05f, 0, 0.4f));

    public static readonly Mesh PottedTree = Shapes.Combine(
        Shapes.Box(0.9f, 0.7f, 0.9f).Standing().Tinted(Palette.Terracotta),
        Shapes.Cylinder(0.08f, 1.2f, 4).Standing().Moved(0, 0.7f, 0).Tinted(Palette.Bark),
        Leaves.Ball(0.85f, Palette.Leaf, 0, 2.3f, 0, 6));

    /// <summary>
    /// These lists have to stay below the meshes: static fields are set in the order in which they
    /// are written, so a list further up would be filled with nulls.
    /// </summary>
    public static readonly Mesh[] OnOldHouses = [Chimney, Washing, Beds, Aerial, Parasol, PottedTree, Skylight];
    public static readonly Mesh[] OnFlats = [Solar, Beds, Washing, Lawn, AirUnit, Vents, Dish, Tank];
    /// <summary>
    /// The air unit is listed twice, so it gets two of seven turns.
    /// </summary>
    public static readonly Mesh[] OnTowers = [AirUnit, AirUnit, Vents, Dish, Tank, Skylight, Lawn];
    public static readonly Mesh[] OnHalls = [Skylight, Vents, AirUnit, Solar];

    /// <summary>One has to go around these, or over them.</summary>
    static readonly Mesh[] massive = [Chimney, AirUnit, Solar, Tank];

    /// <summary>Strews things over a roof, each in a square of its own, so that there is a way between them.</summary>
    public static void Furnish(Construction house, Footprint roof, float height, Mesh[] things, float share = 0.5f)
    {
        const float Square = 5;
        // A side shorter than 6 metres gives no squares, and the roof stays empty. One of 16
        // metres gives three, each 5.33 wide. Squares are thus always a little wider than 5
        // metres.
        var (columns, rows) = ((int)((roof.Width - 1) / Square), (int)((roof.Depth - 1) / Square));
        // Starts anywhere in the list and then goes through it in turn, so that things repeat only
        // once the list is used up, unless it names one twice.
        var next = house.Random.Next(things.Length);
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                // An empty square uses up one random number, a filled one four. Another draw in
                // here would change whatever the same house draws later.
                if (house.Random.NextSingle() > share)
                    continue;
                // The middle of the square, moved by up to half a metre. Centres stay more than 2
                // metres from the edge and more than 4 from each other, which is why things may be
                // no larger than 4 by 4.
                var x = roof.Left + (column + 0.5f) * roof.Width / columns + house.Random.NextSingle() - 0.5f;
                var z = roof.Front + (row + 0.5f) * roof.Depth / rows + house.Random.NextSingle() - 0.5f;
                var thing = things[next++ % things.Length];
                // Turned first and moved afterwards; the other way round it would swing about the
                // origin. Quarter turns keep it within its square.
                var pose = Matrix4x4.CreateRotationY(house.Random.Next(4) * MathF.PI / 2) * Matrix4x4.CreateTranslation(x, height, z);
                house.Furnish(thing, pose, isSolid: massive.Contains(thing));
            }
    }

    /// <summary>The little house where the stairs come out, to climb on as well.</summary>
    public static void StairHouse(Construction house, Vector3 at, Color color)
    {
        // The given point is the middle of its floor. The front is 3.2 metres long, so a door from
        // 1 to 2.2 is in its middle.
        var walls = Footprint.Box(at.X - 1.6f, at.X + 1.6f, at.Z - 1.8f, at.Z + 1.8f);
        house.Shell.Box(walls, at.Y, at.Y + 2.8f, color);
        house.Detail.Panel(walls.Wall(0), 1, 2.2f, at.Y, at.Y + 2.1f, Palette.Slate, 0.04f);
        house.Solid(walls, at.Y, at.Y + 2.8f);
    }

    /// <summary>Its back is at z.</summary>
    static Mesh Chair() => Shapes.Combine(
        Shapes.Box(0.5f, 0.07f, 0.5f).Standing().Moved(0, 0.4f, 0).Tinted(Palette.Chalk),
        Shapes.Box(0.5f, 0.5f, 0.06f).Standing().Turned(pitch: 12).Moved(0, 0.45f, 0.24f).Tinted(Palette.Chalk),
        Shapes.Box(0.05f, 0.4f, 0.44f).Standing().Moved(-0.21f, 0, 0).Tinted(Palette.Wood),
        Shapes.Box(0.05f, 0.4f, 0.44f).Standing().Moved(0.21f, 0, 0).Tinted(Palette.Wood));

    static Mesh Leg(float x, float z) => Shapes.Box(0.18f, 2.2f, 0.18f).Standing().Moved(x, 0, z).Tinted(Palette.Iron);

    /// <summary>
    /// Each mesh gets a builder of its own, so a colour left set by one thing does not reach the
    /// next.
    /// </summary>
    static Mesh Built(Action<MeshBuilder> build)
    {
        var parts = new MeshBuilder();
        build(parts);
        return parts.Build();
    }
}
