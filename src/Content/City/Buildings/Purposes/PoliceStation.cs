/*
 * Builds a police station whose front is divided into eleven equal parts, on which the place of
 * the tower and the width of the drive depend. Build sets up the main house, then the tower that
 * stands before it and rises 3.5 m above its roof. Front dresses the street side of that tower,
 * and Drive paves the ground before the gates. All of them add to the same Construction, which
 * Finish closes.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;

namespace Content.City.Buildings.Purposes;

/// <summary>White stone with a blue band, a star over the door, gates for the cars and a mast on the roof.</summary>
static class PoliceStation
{
    const int Floors = 2;
    /// <summary>
    /// Has to agree with the number of garage gates that Build puts into the front wall.
    /// </summary>
    const int Gates = 3;
    const float Porch = 0.8f;
    const float Top = Bay.Height + Floors * Storey.Height;

    static readonly Color blue = Palette.Blue.Darker(0.25f);

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var (walls, look) = (lot.Building().Shrunk(0, 0, Porch, 0), Storeys.OldTown[6]);
        var front = walls.Wall(0);
        // Eight windows and then three gates make eleven bays. Changing their number means
        // changing the elevenths in the tower's position and in the drive as well.
        house.GroundFloor(front, Bays.PlainWindow, Bays.PlainWindow, Bays.PlainWindow, Bays.PlainWindow, Bays.PlainWindow,
            Bays.PlainWindow, Bays.PlainWindow, Bays.PlainWindow, Bays.GarageGate, Bays.GarageGate, Bays.GarageGate);
        house.GroundFloor(walls.Wall(2), Bays.PlainWindow, Bays.GlassDoor);
        house.UpperFloors(walls, lot, look, Bay.Height, Floors);
        house.Solid(walls, 0, Top);
        house.Shell.Parapet(walls, Top, 0.7f, blue, Palette.Concrete);
        house.Shell.Ledge(front, 0, front.Length, Bay.Height - 0.15f, Bay.Height + 0.25f, 0.25f, blue);

        // Before the fifth and the sixth of eleven bays. At the back it ends behind the wall, through which it would show in stripes.
        var middle = front.Length * 5 / 11;
        // The main walls were drawn back by Porch, so this brings the tower forward again to the
        // building line.
        var tower = Footprint.Box(walls.Left + middle - 5, walls.Left + middle + 5, walls.Front - Porch, walls.Back - 0.15f);
        for (var side = 0; side < 4; side++)
            house.Shell.Panel(tower.Wall(side), 0, tower.Wall(side).Length, 0, Top + 3.5f, Palette.Chalk);
        house.Shell.Parapet(tower, Top + 3.5f, 0.5f, blue, Palette.Concrete);
        house.Solid(tower, 0, Top + 3.5f);
        Front(house, tower.Wall(0), lot.Site.Name);
        Drive(house, Footprint.Box(walls.Right - Gates * front.Length / 11, walls.Right, -Fronting.Seam, walls.Front));
        house.Shell.Box(tower.Center with { Y = Top + 3.5f }, new(0.25f, 12, 0.25f), Palette.Red);
        house.Shell.Add(RoofThings.Dish,
            Matrix4x4.CreateScale(2) * Matrix4x4.CreateTranslation(tower.Center + new Vector3(3, Top + 3.5f, 0)));
        // The tower reaches 5 m to either side of its middle; starting at 6 keeps the things on
        // both halves of the roof a metre away from it.
        RoofThings.Furnish(house, walls.Shrunk(middle + 6, 0, 0, 0), Top, RoofThings.OnTowers, 0.8f);
        RoofThings.Furnish(house, walls.Shrunk(0, walls.Width - middle + 6, 0, 0), Top, RoofThings.OnTowers, 0.8f);
        return house.Finish();
    }

    /// <summary>Asphalt with blue edges, from the gates to the street.</summary>
    static void Drive(Construction house, Footprint ground)
    {
        house.Shell.Floor(ground, 0.03f, Palette.Asphalt);
        for (var edge = 0; edge <= Gates; edge++)
        {
            // Three gates need four lines, the outer ones inset by 0.15 so that their half width
            // of 0.12 stays on the asphalt. On 12 m they lie at 0.15, 4.05, 7.95 and 11.85.
            var x = ground.Left + 0.15f + edge * (ground.Width - 0.3f) / Gates;
            house.Detail.Floor(Footprint.Box(x - 0.12f, x + 0.12f, 0, ground.Back), 0.05f, blue.Lighter(0.2f));
        }
    }

    static void Front(Construction house, in Wall wall, string name)
    {
        var middle = wall.Length / 2;
        // A wall of its own, two bays wide and 3 cm before the tower's face, or the chalk panel
        // would lie in the same plane as the doors.
        house.GroundFloor(
            new(wall.At(middle - Bay.Width, 0, 0.03f), wall.At(middle + Bay.Width, 0, 0.03f)), Bays.GlassDoor, Bays.GlassDoor);
        house.Shell.Ledge(wall, 0, wall.Length, Bay.Height - 0.15f, Bay.Height + 0.25f, 0.1f, blue);
        house.Shell.Add(Emblems.Star.Vanishing(), Matrix4x4.CreateScale(1.9f, 1.9f, 1) * wall.Pose(middle, Top + 0.9f, 0.1f));
        house.Board(wall, name, middle, Bay.Height + 0.8f, 1.1f, 9.4f, 0.2f);
        // Steps of 2.4 with panes of 1.6 give -3.2 to -1.6, -0.8 to 0.8 and 1.6 to 3.2 around the
        // middle.
        for (var window = 0; window < 3; window++)
            house.Shell.Panel(wall, middle - 3.2f + window * 2.4f, middle - 1.6f + window * 2.4f, Bay.Height + 2.6f, Top - 1.2f,
                Palette.Slate, 0.03f);
        foreach (var x in (ReadOnlySpan<float>)[0.4f, wall.Length - 0.4f])
        {
            house.Shell.Box(wall.At(x, 0, -0.3f), new(0.7f, Bay.Height + 0.25f, 0.9f), Palette.Chalk);
            house.Lights.Box(wall.At(x, 2.4f, 0.35f), new(0.35f, 0.5f, 0.35f), Palette.Blue.Lighter(0.3f));
        }
    }
}
