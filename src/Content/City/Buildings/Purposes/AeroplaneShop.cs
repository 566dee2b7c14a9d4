/*
 * Puts up a shop whose front is a glazed showroom that one sees but can't enter. Build draws the
 * outer walls, Close fills them with solids, Front hangs the sliding doors and the glazing bars,
 * and Showroom lines the room behind and furnishes it. The furnishings are two scene objects, one
 * at rest and one that turns, whose meshes are made once and shared by all such shops. Both are
 * laid out around the middle of the room, so the width, height and depth of the showroom hold all
 * parts together.
 */
using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Things;
using Content.Vehicles.Aircraft;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Purposes;

/// <summary>
/// A hangar with its doors pushed aside: behind the glass one of the goods turns on a stand, and another one flies above the roof.
/// </summary>
static class AeroplaneShop
{
    /// <summary>
    /// Must stay above the showroom's height of 4.5 m, since the wall over the glass fills what is
    /// between the two.
    /// </summary>
    const float Top = Bay.Height + 1;

    /// <summary>The showroom behind the glass.</summary>
    const float Width = 13.2f, Height = 4.5f, Depth = 11;

    /// <summary>
    /// The bars in Front leave a gap of this size, and Door fills it.
    /// </summary>
    const float DoorWidth = 2.4f, DoorHeight = 2.7f;

    /// <summary>Metres from which on nobody sees what stands behind the glass.</summary>
    const float Sight = 90;

    static readonly Color steel = Palette.Steel.Lighter(0.15f), frame = Palette.Ink.Lighter(0.1f);

    static readonly Material clean = new()
    {
        Name = "Shop window", color = Palette.ClearGlass.color with { A = 0.12f }, gloss = 1, blend = BlendMode.Transparent,
    };

    /// <summary>
    /// The lot needs a site, whose name goes on the board. Its building must be wider than the
    /// glass and deeper than the showroom after the margins are taken off.
    /// </summary>
    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building().Shrunk(2, 2, 0, 9);
        var front = walls.Wall(0);
        for (var side = 0; side < 4; side++)
        {
            // The front gets no bays, as the glass and the door leaves take their place; its plain
            // wall starts only at the top of the showroom.
            if (side > 0)
                house.GroundFloor(walls.Wall(side), walls.Wall(side).Bays(Bays.Lobby, Bays.LobbyDoor));
            house.Shell.Panel(walls.Wall(side), 0, walls.Wall(side).Length, side > 0 ? Bay.Height : Height, Top, Palette.Teal);
        }
        Close(house, walls);
        Front(house, front);
        Showroom(house, front);
        ArchedRoof.Raise(house, walls, Top, 5.5f, Palette.Teal.Lighter(0.15f), Palette.Chalk);
        house.Board(front, lot.Site.Name, front.Length / 2, Top + 0.4f, 2, 12, 0.2f);
        // The post ends 8 m above Top. The axis of the aeroplane is at 4 + 4.6 = 8.6 m, with a
        // body about 0.75 m in radius there, so the post reaches into it and no gap shows.
        house.Shell.Box(front.At(front.Length / 2, Top + 5, -6), new(0.4f, 3, 0.4f), Palette.Steel);
        house.Shell.Add(Emblems.Aeroplane.Vanishing(), front.Pose(front.Length / 2, Top + 4, -6));
        Garden.Lay(house, lot, walls, drive: 0, path: 8);
        return house.Finish();
    }

    /// <summary>
    /// Nobody gets in: what one buys waits at the airfield. The showroom is filled with slices, which are too thin to count as hiding
    /// what stands in them.
    /// </summary>
    static void Close(Construction house, Footprint walls)
    {
        const int Slices = 3;
        const float Thickness = Depth / Slices;
        // Each slice is 11 / 3 = 3.67 m deep: 0 to 3.67, 3.67 to 7.33 and 7.33 to 11. They touch,
        // so there is no way between them, and the last solid takes all that lies behind the
        // showroom.
        for (var slice = 0; slice < Slices; slice++)
            house.Solid(walls.Shrunk(0, 0, slice * Thickness, walls.Depth - (slice + 1) * Thickness), 0, Top);
        house.Solid(walls.Shrunk(0, 0, Depth, 0), 0, Top);
    }

    /// <summary>The doors hang from one rail, and cover the walls beside the glass.</summary>
    static void Front(Construction house, in Wall wall)
    {
        // Each leaf is as wide as the wall beside the glass. On a wall of 20 m that is 3.4 m, with
        // the middles at 1.7 and 18.3. The leaf itself is made 0.1 m narrower than the wall it
        // covers.
        var (middle, leaf) = (wall.Length / 2, (wall.Length - Width) / 2);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var x = middle + side * (Width + leaf) / 2;
            house.Shell.Panel(wall, x - leaf / 2, x + leaf / 2, 0, Height, steel.Darker(0.3f));
            house.Shell.Add(Leaf(leaf - 0.1f), wall.Pose(x, 0));
        }
        house.Detail.Ledge(wall, 0, wall.Length, Height - 0.1f, Height + 0.12f, 0.45f, Palette.Yellow);
        var bars = new MeshBuilder();
        const int Panes = 6;
        // Seven bars bound six panes. The outermost stand at 6.55 m from the middle and are 0.1 m
        // wide, so they end flush with the glass at 6.6. The middle one is left out, as it would
        // run through the door, and a short one above the door replaces it.
        for (var pane = 0; pane <= Panes; pane++)
            if (pane != Panes / 2)
                bars.Add(Box(frame, 0.1f, Height, 0.12f, (pane / (float)Panes - 0.5f) * (Width - 0.1f)));
        // The low board is in two parts of 5.4 m, one on either side of the door. Row sets them
        // 7.8 m apart starting from the middle, and the shift by 3.9 m centres the pair.
        bars.Add(Box(frame, 0.1f, Height - DoorHeight, 0.12f, 0, DoorHeight)).Add(Box(frame, Width, 0.12f, 0.14f, 0, DoorHeight + 0.1f))
            .Add(Box(frame, (Width - DoorWidth) / 2, 0.25f, 0.14f).Row(2, (Width + DoorWidth) / 2).Moved(-(Width + DoorWidth) / 4, 0, 0))
            .Add(Door());
        house.Shell.Add(bars.Build("Glazing"), wall.Pose(middle, 0, -0.08f));
    }

    /// <summary>Corrugated, with a stripe that tells pilots where it ends.</summary>
    static Mesh Leaf(float width)
    {
        const float Rib = 0.36f;
        // Rounded down, and then spread evenly: 3.3 m gives 9 ribs at 0.367 m. A leaf narrower
        // than one rib would divide by zero.
        var ribs = (int)(width / Rib);
        // Seen from the street, -z is nearer. Sheet, ribs, stripe and slanted marks each lie a
        // little further out than the last, so that none sinks into another. The marks are centred
        // by their count: five of them start at -1.2 and end at 1.2.
        return Shapes.Combine(
            Box(steel, width, Height - 0.15f, 0.1f, 0, 0.05f, -0.12f),
            Box(steel.Lighter(0.12f), 0.16f, Height - 0.2f, 0.06f).Row(ribs, width / ribs)
                .Moved(width / ribs / 2 - width / 2, 0.08f, -0.2f),
            Box(Palette.Yellow, width, 0.5f, 0.02f, 0, 0.7f, -0.24f),
            Shapes.Extrusion([new(-0.3f, 0), new(0, 0.5f), new(0.3f, 0.5f), new(0, 0)], 0.02f).Row((int)(width / 0.6f), 0.6f)
                .Moved(0.3f - (int)(width / 0.6f) * 0.3f, 0.7f, -0.255f).Tinted(Palette.Ink));
    }

    /// <summary>
    /// Posts at -1.2, 0 and 1.2 make two leaves, with a handle on either side of the middle post.
    /// </summary>
    static Mesh Door() => Shapes.Combine(
        Box(Palette.Gold, 0.12f, DoorHeight, 0.16f).Row(3, DoorWidth / 2).Moved(-DoorWidth / 2, 0, 0),
        Box(Palette.Gold, DoorWidth + 0.12f, 0.12f, 0.16f, 0, DoorHeight - 0.1f), Box(Palette.Gold, DoorWidth, 0.16f, 0.12f),
        Box(Palette.Gold.Lighter(0.2f), 0.05f, 0.8f, 0.05f, -0.18f, 0.9f, -0.14f),
        Box(Palette.Gold.Lighter(0.2f), 0.05f, 0.8f, 0.05f, 0.18f, 0.9f, -0.14f));

    static void Showroom(Construction house, in Wall front)
    {
        var middle = front.At(front.Length / 2, 0);
        // Laid out along the axes from the middle of the front, so it holds only for a front that
        // runs along x with the house towards +z.
        var room = Footprint.Box(middle.X - Width / 2, middle.X + Width / 2, middle.Z, middle.Z + Depth);
        house.Indoors.Floor(room, 0.05f, Palette.Chalk.Darker(0.04f));
        house.Indoors.Ceiling(room, Height, Palette.Chalk);
        // Corners are taken against the usual direction, which turns the outward side of these
        // walls into the room: left, back, right.
        foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(0, 3), (3, 2), (2, 1)])
        {
            Wall wall = new(room.Corners[from], room.Corners[to]);
            house.Indoors.Panel(wall, 0, wall.Length, 0, 1.2f, Palette.Red.Darker(0.1f));
            house.Indoors.Panel(wall, 0, wall.Length, 1.2f, 1.35f, Palette.Chalk);
            house.Indoors.Panel(wall, 0, wall.Length, 1.35f, Height, Palette.Haze.Lighter(0.35f));
        }
        foreach (var x in (ReadOnlySpan<float>)[-4, 0, 4])
            house.Tube(new(middle.X + x, Height - 0.1f, room.Center.Z), 0.3f, 8);
        house.Add(new SceneObject("Showroom") { Children = { Fittings(), Turning() } }.At(room.Center with { Y = 0.05f }));
    }

    static SceneObject Fittings()
    {
        // The pane has a renderer of its own because it needs a transparent material, unlike the
        // rest.
        var glass = new MeshRenderer { mesh = panes, material = clean, isStatic = true, castsShadow = false };
        var things = Scenery("Fittings", fittings).Coated(Construction.Lamplit).Unshading().With(glass);
        return things.SeenUntil(Sight, things.Find<MeshRenderer>()!, glass);
    }

    /// <summary>
    /// An object apart from the fittings, so that the turntable takes only the aeroplane with it;
    /// at 7 degrees a second a round lasts about 51 seconds. Its renderer is not static because it
    /// moves.
    /// </summary>
    static SceneObject Turning()
    {
        var plane = new MeshRenderer { mesh = goods, material = Construction.Lamplit, castsShadow = false };
        return new SceneObject("For sale") { Components = { plane, new Turntable { degreesPerSecond = 7 } } }.SeenUntil(Sight, plane);
    }

    /// <summary>
    /// Lifted until the model's ground level is at 0.3 m, just above the top of the stand at 0.24 +
    /// 0.03 = 0.27.
    /// </summary>
    static readonly Mesh goods = Shapes.Combine(
        PlaneModel.Airframe, PlaneModel.Propeller.Moved(0, 0, PlaneModel.NoseTip)).Moved(0, 0.3f - PlaneModel.Ground, 0);

    /// <summary>
    /// Depth is measured from the middle of the room, which puts the pane 5 cm behind the front.
    /// </summary>
    static readonly Mesh panes = Box(Color.White, Width, Height, 0.02f, 0, 0, 0.05f - Depth / 2);

    /// <summary>The stand, a rope around it, and clouds on the back wall.</summary>
    static readonly Mesh fittings = Shapes.Combine(
        Post(Palette.Ink.Lighter(0.15f), 3.2f, 0.22f, sides: 40), Post(Palette.Yellow, 3.1f, 0.03f, 0, 0.22f, sides: 40),
        Post(Palette.Chalk, 2.95f, 0.03f, 0, 0.24f, sides: 40),
        Cloud(1.1f).Moved(-3.6f, 2.7f, Depth / 2 - 0.06f), Cloud(0.8f).Moved(3.9f, 3.2f, Depth / 2 - 0.06f),
        Cloud(0.6f).Moved(0.8f, 2.2f, Depth / 2 - 0.06f));

    /// <summary>
    /// Scaled only in width and height, so clouds of all sizes are equally thick and keep their
    /// distance from the back wall.
    /// </summary>
    static Mesh Cloud(float size) => Shapes.Combine(
        Puff(-0.9f, 0, 0.45f), Puff(-0.3f, 0.25f, 0.65f), Puff(0.45f, 0.12f, 0.55f), Puff(1, -0.03f, 0.38f)).Scaled(size, size, 1);

    static Mesh Puff(float x, float y, float radius) =>
        Shapes.Cylinder(radius, 0.05f, 18).Turned(pitch: 90).Moved(x, y, 0).Tinted(Palette.Chalk);
}
