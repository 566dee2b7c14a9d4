using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Homes;

/// <summary>
/// The inside of a home on two floors. Stairs lead from the front door to a landing at the back. From there one door leads into the rooms
/// on the left and another one to a terrace on the right. Seen from the middle of the front: x to the right, z inwards.
/// </summary>
/// <param name="Floor">The height of the upper floor.</param>
/// <param name="StairsLeft">Inner face of the stairwell's wall, like <paramref name="StairsRight"/>.</param>
sealed record StairHome(float Width, float Depth, float Floor, float StairsLeft, float StairsRight)
{
    public const float Thickness = 0.3f;

    /// <summary>Of the rooms upstairs.</summary>
    public const float Height = 3;

    const float LandingDepth = 1.3f, Steepness = 0.6f;

    public float Left => Thickness - Width / 2;

    public float Right => Width / 2 - Thickness;

    public float Back => Depth - Thickness;

    /// <summary>Where the rooms on the left end, and where those on the right begin.</summary>
    public float RoomsRight => StairsLeft - Thickness;

    public float TerraceLeft => StairsRight + Thickness;

    public float StairsMiddle => (StairsLeft + StairsRight) / 2;

    /// <summary>Between landing and terrace, from the front.</summary>
    public (float From, float To) TerraceDoor => (Landing + 0.05f, Back - 0.05f);

    float Landing => Back - LandingDepth;

    float StairsFrom => Landing - Floor / Steepness;

    /// <param name="toLeft">Doors in the walls of the stairwell, from the inner face of the front.</param>
    public void Stairwell(Construction house, float front, Color walls, Color wood, ReadOnlySpan<Opening> toLeft,
        ReadOnlySpan<Opening> toRight)
    {
        var top = Floor - Floors.Thickness;
        var inside = new Partition(Thickness, top, walls, walls, StandsIndoors: true, Skirting: Palette.Chalk);
        house.Divide(Inwards(StairsLeft, front), inside, toLeft);
        house.DoorFrames(Inwards(StairsLeft, front), Thickness, Palette.Chalk, toLeft);
        house.Divide(Inwards(TerraceLeft, front), inside, toRight);
        house.DoorFrames(Inwards(TerraceLeft, front), Thickness, Palette.Chalk, toRight);
        var right = new Wall(new(StairsRight, 0, front + Back), new(StairsRight, 0, front + Thickness));
        foreach (var side in (ReadOnlySpan<Wall>)[Inwards(StairsLeft, front), right])
            house.Indoors.Panel(side, 0, side.Length, top, Floor, walls);
        foreach (var (x, inwards) in (ReadOnlySpan<(float, int)>)[(StairsLeft, 1), (StairsRight, -1)])
            Banister(house, x, inwards, front, wood);
        // They climb along with whoever looks at them.
        for (var picture = 0; picture < 3; picture++)
        {
            var steps = 1 + picture * 1.8f;
            house.Painting(right, Back - StairsFrom - steps, picture, 1.4f + steps * Steepness);
        }
        house.Indoors.Floor(Footprint.Box(StairsLeft, StairsRight, front + Thickness, front + StairsFrom), 0.02f, wood);
        house.Add(Floors.Walkable(Footprint.Box(StairsLeft, StairsRight, front + Thickness, front + StairsFrom + 0.2f)));
        house.Add(Floors.Stairs(StairsRight - StairsLeft, Floor, Landing - StairsFrom, wood, Palette.Red.Darker(0.2f))
            .At(StairsMiddle, 0, front + (StairsFrom + Landing) / 2));
    }

    /// <summary>Rooms, landing and terrace, with their floor at height 0. They lack a roof.</summary>
    public Construction Upstairs(int seed, float front, Storey look, Color inside, Color wood, Color curtains,
        ReadOnlySpan<Opening> toStreet, ReadOnlySpan<Opening> toBack)
    {
        var (house, walls, plain) = (new Construction("Upstairs", seed), UpperWalls(front),
            new Partition(Thickness, Height, look.Wall, inside, Skirting: Palette.Chalk));
        var door = new Opening(TerraceDoor.From - Thickness, TerraceDoor.To - Thickness, 0, HomeDoors.Height);
        house.Divide(walls.Wall(0), plain, toStreet);
        house.Divide(Inwards(TerraceLeft, front), plain, door);
        house.Divide(walls.Wall(2), plain, toBack);
        house.Divide(new(new(walls.Left, 0, front + Back), new(walls.Left, 0, front + Thickness)), plain);
        house.Divide(Inwards(StairsLeft, front), plain with { Outside = inside, StandsIndoors = true }, door);
        foreach (var x in (ReadOnlySpan<float>)[TerraceLeft, StairsLeft])
            house.DoorFrames(Inwards(x, front), Thickness, look.Accent, door);
        house.Windows(walls.Wall(0), look.Accent, curtains, toStreet);
        house.Windows(walls.Wall(2), look.Accent, curtains, toBack);
        house.Indoors.Ceiling(walls.Shrunk(Thickness), Height, Palette.Chalk);
        house.Solid(walls, Height, Height + Thickness);
        house.Pendant(new(StairsMiddle, Height, front + (StairsFrom + Landing) / 2), Palette.Chalk);
        Arrive(house, new(new(StairsLeft, 0, front + Back), new(StairsRight, 0, front + Back)), curtains);

        var (rooms, landing) = (Footprint.Box(Left, StairsLeft, front + Thickness, front + Back),
            Footprint.Box(StairsLeft, TerraceLeft, front + Landing, front + Back));
        foreach (var floor in (ReadOnlySpan<Footprint>)[rooms, landing])
        {
            house.Boards(floor, wood);
            house.Add(Floors.Walkable(floor));
        }
        house.Add(Floors.Walkable(Terrace(front).Shrunk(0, 0.3f, 0.3f, 0.3f)));
        return house;
    }

    /// <summary>Panels along the steps, and a rail for the hand over them.</summary>
    void Banister(Construction house, float x, int inwards, float front, Color wood)
    {
        const float Panels = 0.8f, Thin = 0.03f;
        var (length, start) = (Landing - StairsFrom, new Vector3(x, 0, front + StairsFrom));
        var end = start + new Vector3(0, Floor, length);
        house.Indoors.Add(Shapes.Extrusion([new(0, 0), new(0, Panels), new(length, Floor + Panels), new(length, Floor)], Thin)
            .Turned(yaw: -90).Tinted(Palette.Chalk), Matrix4x4.CreateTranslation(start));
        house.Indoors.Add(Beam(wood.Darker(0.3f), start + new Vector3(inwards * 0.04f, Panels, 0),
            end + new Vector3(inwards * 0.04f, Panels, 0), 0.08f));
        for (var step = 0.9f; step < length; step += 0.9f)
            house.Indoors.Add(Box(wood.Darker(0.15f), 0.05f, Panels, 0.07f), Matrix4x4.CreateTranslation(
                start + new Vector3(0, step * Steepness, step)));
    }

    /// <summary>What one sees on the way up: a picture between two lamps on a painted wall, over a narrow table.</summary>
    static void Arrive(Construction house, in Wall end, Color paint)
    {
        var middle = end.Length / 2;
        house.Paint(end, Height, paint);
        house.Painting(end, middle, 1, 1.3f);
        house.Indoors.Add(Shapes.Combine(
            Box(Palette.DarkWood, 1.1f, 0.05f, 0.26f, 0, 0.78f), Box(Palette.DarkWood, 0.05f, 0.78f, 0.2f, -0.48f),
            Box(Palette.DarkWood, 0.05f, 0.78f, 0.2f, 0.48f), Post(Palette.Teal, 0.07f, 0.2f, -0.3f, 0.83f, sides: 10, top: 0.04f),
            Shapes.Sphere(0.13f, 7).Moved(-0.3f, 1.14f, 0).Tinted(Palette.Rose), Box(Palette.Red, 0.2f, 0.04f, 0.14f, 0.25f, 0.83f),
            Box(Palette.Yellow, 0.18f, 0.04f, 0.13f, 0.27f, 0.87f)), end.Pose(middle, 0, 0.14f));
        foreach (var side in (ReadOnlySpan<float>)[-0.68f, 0.68f])
            house.Lights.Add(Post(Palette.LampLight.color, 0.07f, 0.22f, top: 0.11f, sides: 10), end.Pose(middle + side, 1.75f, 0.1f));
    }

    public Footprint UpperWalls(float front) => Footprint.Box(-Width / 2, TerraceLeft, front, front + Depth);

    public Footprint Terrace(float front) => Footprint.Box(TerraceLeft, Width / 2, front, front + Depth);

    /// <summary>The one on the right of the rooms, as one sees it in there.</summary>
    public Wall RoomsWall(float front) => new(new(RoomsRight, 0, front + Back), new(RoomsRight, 0, front + Thickness));

    /// <summary>Between front and back, seen from the right.</summary>
    public Wall Inwards(float x, float front) => new(new(x, 0, front + Thickness), new(x, 0, front + Back));
}
