/*
 * Builds the villa as two Constructions, one for the ground floor with its grounds and one for the
 * upper floor, which Build adds as an object raised by Plan.Floor. Heights in Upstairs therefore
 * count from the bedroom's floor. In the plan x counts from the middle of the house and z from the
 * street, while openings, boards and pictures count from the left end of their wall as one faces
 * it; hence the many additions of half the width. Plan supplies the stairwell and the outlines
 * that both floors must agree on.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Plants;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Homes;

/// <summary>
/// White walls between the street and the sea. The hall opens onto a terrace with a pool, the bedroom above it onto a balcony; over kitchen
/// and garage lies a deck.
/// </summary>
static class SeaVilla
{
    /// <summary>
    /// Centred on x = 0, the house reaches from -14 to 14. Stairs from -2 to 0.4 part the hall from
    /// the kitchen.
    /// </summary>
    public static readonly StairHome Plan = new(Width: 28, Depth: 12, Floor: 3.7f, StairsLeft: -2, StairsRight: 0.4f);

    /// <summary>Between kitchen and garage, and the middle of the garage's gate.</summary>
    public const float KitchenRight = 6.9f, GarageLeft = KitchenRight + StairHome.Thickness, Gate = 10.4f;

    /// <summary>The glass doors to the terrace and to the balcony, in the wall to the sea.</summary>
    public const float TerraceDoor = -8, GlassWidth = 2.4f;

    /// <summary>Metres from the house to the end of the balcony, and to where the sand begins.</summary>
    public const float Balcony = 2.6f, Terrace = 13;

    /// <summary>Of the rooms on the ground.</summary>
    public const float Height = 3.4f;

    /// <summary>Its upper side, from the floor of the bedroom. Thick enough for what is let into it.</summary>
    const float Roof = StairHome.Height + 0.7f;

    static readonly Color white = Palette.Chalk, outside = Palette.Peach.Lighter(0.12f), wall = Palette.Haze.Lighter(0.72f),
        accent = Palette.Sea.Darker(0.28f), curtains = Palette.Mint.Lighter(0.35f), wood = Palette.Wood.Lighter(0.06f),
        frames = Palette.Teal.Darker(0.2f), deck = Palette.Wood.Lighter(0.12f);

    public static SceneObject Build(Lot lot)
    {
        var (house, front) = (new Construction(lot.Site!.Name, lot.Seed), lot.Forecourt);
        // The house starts behind the forecourt, so all that belongs to it is placed from front
        // and moves along if the forecourt's depth changes.
        var walls = Footprint.Box(-Plan.Width / 2, Plan.Width / 2, front, front + Plan.Depth);
        GroundFloor(house, walls);
        Outside(house, lot, walls);
        // Marks the ground from the front of the house to the far end of the lot as belonging to
        // the home. The forecourt stays outside of it.
        house.Add(new("Private ground")
        {
            Components =
            {
                new NavigationAreaBox { area = GroundKinds.Home, center = new(0, 0, (front + lot.Depth) / 2),
                    size = new(lot.Width, 20, lot.Depth - front) },
            },
        });
        house.Add(Upstairs(lot).At(0, Plan.Floor, 0));
        return house.Finish(isRoofed: false);
    }

    static void GroundFloor(Construction house, Footprint walls)
    {
        // Side 0 faces the street and side 2 the sea. The partition stops short of the upper floor
        // by the floor's thickness; the white band added below closes that strip.
        var (front, street, sea, plain) = (walls.Front, walls.Wall(0), walls.Wall(2),
            new Partition(StairHome.Thickness, Plan.Floor - Floors.Thickness, outside, wall, Skirting: white));
        // From the left end, at x = -14: the gate's middle is 10.4 + 14 = 24.4, so its hole
        // reaches from 22.9 to 25.9.
        Opening[] toStreet = [new(1.5f, 4.5f, 1, 2.6f), new(6, 9, 1, 2.6f), HomeDoors.Hole(Plan.StairsMiddle + Plan.Width / 2),
            new(16.4f, 19.4f, 1, 2.6f), HomeDoors.GateHole(Gate + Plan.Width / 2)];
        // From right to left, for it is seen from the sea.
        Opening[] toSea = [new(8, 12.5f, 1, 2.7f), new(17.2f, 20.4f, 0.5f, 2.8f), HomeDoors.Hole(Plan.Width / 2 - TerraceDoor, GlassWidth),
            new(23.6f, 26.8f, 0.5f, 2.8f)];
        // The terrace door at x = -8 is 14 + 8 = 22 from the right end, so it takes up 20.8 to
        // 23.2, just between the windows that end at 20.4 and begin at 23.6. The same lists go to
        // Windows below, which keeps frames and curtains at their holes.
        house.Enclose(walls, plain, StairHome.Thickness, StairHome.Thickness, toStreet, toSea);
        house.Shell.Walls(walls, Plan.Floor - Floors.Thickness, Plan.Floor, white);
        house.Windows(street, frames, curtains, toStreet);
        house.Windows(sea, frames, curtains, toSea);
        Opening[] inner = [new(0.5f, 2.5f, 0, 2.6f)];
        Plan.Stairwell(house, front, wall, wood, inner, inner);
        // Both of its faces are seen from rooms, so the outer colour gives way to the inner one.
        house.Divide(Plan.Inwards(GarageLeft, front), plain with { Outside = wall, StandsIndoors = true });

        var inside = walls.Shrunk(StairHome.Thickness);
        // Both are cut from the space within the outer walls: the hall ends where the stairs
        // begin, the kitchen lies between the stairs and its own right wall.
        var (hall, kitchen) = (inside.Shrunk(0, Plan.Right - Plan.StairsLeft, 0, 0),
            inside.Shrunk(Plan.StairsRight - Plan.Left, Plan.Right - KitchenRight, 0, 0));
        foreach (var room in (ReadOnlySpan<Footprint>)[hall, kitchen])
        {
            house.Boards(room, wood);
            house.Indoors.Ceiling(room, Height, white);
            house.Add(Floors.Walkable(room));
        }
        // The inner face is as long as the outer one and so runs on into the corners. Leaving out
        // a wall's thickness at each end keeps the paint within the room.
        house.Paint(walls.Wall(3).Inner(), Height, accent, StairHome.Thickness);
        // Runs from the back to the front so that it faces the kitchen. Turned round, paint and
        // pictures would be on the garage's side.
        var dining = new Wall(new(KitchenRight, 0, inside.Back), new(KitchenRight, 0, inside.Front));
        house.Paint(dining, Height, Palette.Orange.Lighter(0.3f));
        house.Rug(new(-8, 0, front + 5.6f), 5.6f, 4, Palette.Teal, Palette.Sand.Lighter(0.35f));
        // The four calls use each of the four motifs once. Their first number is the distance
        // along the wall, the last the height.
        house.Painting(Plan.RoomsWall(front), 2.2f, 0, 1.6f);
        house.Painting(walls.Wall(3).Inner(), 3.2f, 2, 1.6f);
        house.Painting(dining, 7.6f, 3, 1.45f);
        house.Painting(dining, 2.6f, 1, 1.45f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-8, 5.6f), (3.8f, 4.5f), (3.8f, 8.5f)])
            house.Pendant(new(x, Height, front + z), Palette.Chalk);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-13.1f, 11.1f), (-13.1f, 0.9f), (-2.9f, 11.1f), (6.3f, 0.9f)])
            house.Plant(new(x, 0, front + z));
        HomeDoors.Garage(house, inside.Shrunk(GarageLeft - Plan.Left, 0, 0, 0), Height);
        // Two slabs instead of one, for between them the stairs come up and need an open way.
        foreach (var ceiling in (ReadOnlySpan<Footprint>)[walls.Shrunk(0, Plan.Width / 2 - Plan.RoomsRight, 0, 0), Plan.Terrace(front)])
            house.Solid(ceiling, Height, Plan.Floor - Floors.Thickness);
    }

    static SceneObject Upstairs(Lot lot)
    {
        var (walls, deckArea) = (Plan.UpperWalls(lot.Forecourt), Plan.Terrace(lot.Forecourt));
        var sea = walls.Wall(2);
        // This wall counts from its right end, and the door is -8 + 14 = 6 from the left. Taking
        // it from TerraceDoor keeps it above the door on the ground when that is moved.
        var door = HomeDoors.Hole(sea.Length - (TerraceDoor + Plan.Width / 2), GlassWidth);
        var house = Plan.Upstairs(lot.Seed + 1, lot.Forecourt, Storeys.OldTown[1] with { Wall = outside, Accent = frames }, wall, wood,
            curtains,
            [new(1.5f, 4.5f, 0.9f, 2.4f), new(6, 9, 0.9f, 2.4f)], [new(3.4f, 6.4f, 0.5f, 2.5f), door, new(9.8f, 13, 0.5f, 2.5f)]);
        house.Paint(walls.Wall(3).Inner(), StairHome.Height, accent, StairHome.Thickness);
        house.Rug(new(-8.5f, 0, walls.Front + 6.5f), 5, 4.2f, Palette.Rose.Lighter(0.1f), Palette.Chalk);
        house.Painting(walls.Wall(3).Inner(), 6.5f, 1, 1.5f);
        house.Pendant(new(-8, StairHome.Height, walls.Front + 6), Palette.Chalk);
        house.Plant(new(-13.1f, 0, walls.Back - 0.9f));
        // Shrinking by less than nothing widens it: the roof stands out by 0.5 all round. That is
        // why it needs an underside of its own, which can be seen from below.
        var roof = walls.Shrunk(-0.5f);
        house.Shell.Box(roof, StairHome.Height + 0.1f, Roof, white);
        house.Shell.Ceiling(roof, StairHome.Height + 0.1f, white.Darker(0.12f));
        house.Solid(roof, StairHome.Height + 0.1f, Roof);
        RoofThings.Furnish(house, walls, Roof, [RoofThings.Solar, RoofThings.Skylight], 0.5f);

        var balcony = Footprint.Box(Plan.Left - 0.3f, Plan.RoomsRight, walls.Back, walls.Back + Balcony);
        // The top of the slab is level with the bedroom's floor. The planks lie 0.01 above it so
        // that the two surfaces don't coincide.
        house.Shell.Box(balcony, -0.3f, 0, deck);
        Deck(house, balcony, 0.01f);
        house.Shell.Ceiling(balcony, -0.3f, white.Darker(0.1f));
        house.Solid(balcony, -0.3f, -Floors.Thickness);
        // Through the wall, to the floor of the room.
        house.Add(Floors.Walkable(balcony.Shrunk(0.1f, 0.1f, -StairHome.Thickness, 0.1f)));
        // Side 0 is left open, for there the balcony meets the house.
        Railing(house, balcony, 1, 2, 3);

        Deck(house, deckArea, 0.01f);
        // Here side 3 is left open, towards the upper rooms, which lie to the left of the deck.
        Railing(house, deckArea, 0, 1, 2);
        house.Detail.Add(RoofThings.Parasol, Matrix4x4.CreateTranslation(deckArea.Center + new Vector3(2, 0, -1)));
        foreach (var x in (ReadOnlySpan<float>)[deckArea.Left + 1.5f, deckArea.Right - 1])
            house.Detail.Add(RoofThings.PottedTree, Matrix4x4.CreateTranslation(x, 0, deckArea.Front + 1));
        return house.Finish();
    }

    /// <summary>Planks that run from the house to the sea.</summary>
    static void Deck(Construction house, Footprint floor, float height)
    {
        // One plain surface; the planks are only suggested by dark seams every 0.5, which lie 0.01
        // higher to be seen.
        house.Shell.Floor(floor, height, deck);
        for (var x = floor.Left + 0.5f; x < floor.Right; x += 0.5f)
            house.Detail.Floor(Footprint.Box(x, x + 0.03f, floor.Front, floor.Back), height + 0.01f, deck.Darker(0.15f));
    }

    /// <summary>Glass with a rail on it. One climbs over it easily.</summary>
    static void Railing(Construction house, Footprint floor, params ReadOnlySpan<int> sides)
    {
        const float Height = 0.95f, Post = 1.5f;
        foreach (var side in sides)
        {
            var edge = floor.Wall(side);
            // Two rails, at 0.89 and 0.85 below that, at 0.04. Posts start at the left end and are
            // rounded down: an edge of 10 gets 6 + 1 = 7, the last of them at 9.
            house.Detail.Add(Box(frames, edge.Length, 0.06f, 0.06f).Row(2, 0, 0.1f - Height), edge.Pose(edge.Length / 2, Height - 0.06f, 0))
                .Add(Box(frames, 0.05f, Height, 0.05f).Row((int)(edge.Length / Post) + 1, Post), edge.Pose(0, 0, 0));
        }
    }

    static void Outside(Construction house, Lot lot, Footprint walls)
    {
        var (land, street) = (Footprint.Box(-lot.Width / 2, lot.Width / 2, 0, lot.Depth), walls.Wall(0));
        // The drive is 3.6 wide for a gate of 3. Both paths begin a seam before the edge of the
        // lot and end at the wall.
        house.Shell.Floor(Footprint.Box(Gate - 1.8f, Gate + 1.8f, -Fronting.Seam, walls.Front), 0.04f, Palette.Concrete.Lighter(0.2f));
        house.Shell.Floor(Footprint.Box(Plan.StairsMiddle - 1, Plan.StairsMiddle + 1, -Fronting.Seam, walls.Front), 0.04f,
            Palette.Chalk.Darker(0.06f));
        HomeDoors.Frame(house, street, Plan.StairsMiddle + Plan.Width / 2, Gate + Plan.Width / 2, frames);
        house.Board(street, lot.Site!.Name, Plan.StairsMiddle + Plan.Width / 2, 2.75f, 0.55f, 4, 0.3f);

        // Wood on both sides of the door.
        foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(9.4f, 12.2f), (14, 16)])
        {
            // The two stretches keep clear of the windows that end at 9 and begin at 16.4 in the
            // wall to the street, so those numbers have to change together.
            house.Shell.Panel(street, from, to, 0, Plan.Floor, Palette.Wood, 0.03f);
            for (var y = 0.3f; y < Plan.Floor; y += 0.3f)
                house.Detail.Ledge(street, from, to, y, y + 0.025f, 0.04f, Palette.DarkWood);
        }
        foreach (var x in (ReadOnlySpan<float>)[-1.9f, 0.3f])
            house.Lights.Add(Box(Palette.LampLight.color, 0.16f, 0.34f, 0.16f, x, 1.9f, walls.Front - 0.1f));
        Blossoms(house, street);
        // All beyond 15 to either side, clear of the house, which ends at 14.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-15.5f, 4), (15.3f, 6), (-15.5f, 26), (15.5f, 24), (-15.5f, 32)])
            house.Add(Trees.Palm().At(x, 0, z));
        foreach (var x in (ReadOnlySpan<float>)[-12.5f, -10.4f, -8.3f, -6.2f, 6.5f])
            house.Add(Greenery.FlowerBush().At(x, 0, walls.Front - 1));

        // As wide as the house and measured from its back wall, so the pool keeps 1.5 from the
        // sand however deep the terrace is made.
        var terrace = Footprint.Box(walls.Left, walls.Right, walls.Back, walls.Back + Terrace);
        Deck(house, terrace, 0.03f);
        Pool.Build(house, Footprint.Box(terrace.Left + 4, terrace.Left + 14, terrace.Back - 6.5f, terrace.Back - 1.5f));
        foreach (var x in (ReadOnlySpan<float>)[terrace.Left + 17.5f, terrace.Left + 22])
            house.Detail.Add(RoofThings.Parasol, Matrix4x4.CreateTranslation(x, 0.03f, terrace.Back - 4));
    }

    /// <summary>They climb up the corner and hang over the edge of the deck.</summary>
    static void Blossoms(Construction house, in Wall street)
    {
        // The first nine climb in three columns from 0.3 to 4.3. The other thirteen go along the
        // edge from 15.2 to 26.6, in steps of 0.95, and hang down to 3.35.
        for (var ball = 0; ball < 22; ball++)
        {
            var (x, y) = ball < 9 ? (0.2f + ball % 3 * 0.35f, 0.3f + ball * 0.5f) : (15.2f + (ball - 9) * 0.95f, 3.75f - ball % 3 * 0.2f);
            // The leaf is tested first: ball 3 is one, and only the rest alternate between two
            // tones of rose.
            var color = ball % 4 == 3 ? Palette.Leaf : ball % 2 == 0 ? Palette.Rose : Palette.Rose.Darker(0.12f);
            house.Detail.Add(Leaves.Ball(0.34f + ball % 3 * 0.07f, color, sides: 6), Matrix4x4.CreateTranslation(street.At(x, y, 0.1f)));
        }
    }
}
