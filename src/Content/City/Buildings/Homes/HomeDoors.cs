using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.Plants;

namespace Content.City.Buildings.Homes;

/// <summary>Doors, gates and garages are alike at all homes.</summary>
static class HomeDoors
{
    public const float Width = 1.2f, Height = 2.2f, GateWidth = 3, GateHeight = 2.6f;

    /// <param name="middle">From the left end of the wall.</param>
    public static Opening Hole(float middle, float width = Width) => new(middle - width / 2, middle + width / 2, 0, Height);

    public static Opening GateHole(float middle) => new(middle - GateWidth / 2, middle + GateWidth / 2, 0, GateHeight);

    /// <summary>Wood around the holes in the front, and flowers beside the door.</summary>
    public static void Frame(Construction house, in Wall front, float door, float gate, Color frames)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            house.Detail.Ledge(front, door + side * 0.7f - 0.1f, door + side * 0.7f + 0.1f, 0, Height + 0.1f, 0.08f, frames);
            house.Detail.Ledge(front, gate + side * 1.62f - 0.12f, gate + side * 1.62f + 0.12f, 0, GateHeight + 0.12f, 0.1f, frames);
            house.Detail.Add(GardenPlants.FlowerPotMesh(Palette.Rose), front.Pose(door + side * 1.75f, 0, 0.4f));
        }
        house.Detail.Ledge(front, gate - 1.74f, gate + 1.74f, GateHeight, GateHeight + 0.24f, 0.1f, frames);
    }

    /// <summary>Floor, ceiling and light of the room behind the gate.</summary>
    public static void Garage(Construction house, Footprint room, float height)
    {
        house.Indoors.Ceiling(room, height, Palette.Chalk);
        house.Indoors.Floor(room, 0.02f, Palette.Concrete.Darker(0.1f));
        house.Tube(room.Center with { Y = height - 0.15f }, 0.5f, 3);
        house.Add(Floors.Walkable(room));
    }
}
