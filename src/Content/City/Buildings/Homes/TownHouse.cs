/*
 * Puts up a house in the frame of its lot, with x = 0 in the middle of the front. Build takes the
 * outer walls from the lot's forecourt and the look from its district, then lets one method for
 * each part of the house add to the same Construction, which Finish turns into the scene object.
 * Lengths along a wall count from where that wall starts, so the front is measured from its left
 * corner and the back from its right one. The shared constants keep holes, partitions, furniture
 * and garden paths in line.
 */
using Content.City.Buildings.Districts;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Purposes;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.Things;

namespace Content.City.Buildings.Homes;

/// <summary>A house with two rooms and a garage that one can walk into. Above lies a floor that is only looked at.</summary>
static class TownHouse
{
    public const float Width = 22, Depth = 8, Height = 3;

    const float Thickness = 0.3f, GarageWidth = 6.4f;

    /// <summary>The floor of the terrace over the garage.</summary>
    const float Deck = Height + 0.2f;

    /// <summary>Where rooms end, from the left corner of the front.</summary>
    const float GarageFrom = Width - 2 * Thickness - GarageWidth, KitchenFrom = (GarageFrom + Thickness) / 2;

    /// <summary>
    /// GarageFrom is 22 - 0.6 - 6.4 = 15 and KitchenFrom 7.65, so the door at 6.2 opens into the
    /// living room, and the gate at 15 + 0.3 + 3.2 = 18.5 is in the middle of the garage.
    /// </summary>
    const float DoorAt = 6.2f, GateAt = GarageFrom + Thickness + GarageWidth / 2;

    /// <summary>The middles of the holes in the front, from the middle of the house.</summary>
    public const float DoorX = DoorAt - Width / 2, GateX = GateAt - Width / 2;

    static readonly Color living = Palette.Peach.Lighter(0.45f), kitchen = Palette.Mint.Lighter(0.4f);

    /// <summary>
    /// The lot must have a Site: its name is read at once, and goes on the board over the door too.
    /// </summary>
    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = Footprint.Box(-Width / 2, Width / 2, lot.Forecourt, lot.Forecourt + Depth);
        var look = lot.District switch
        {
            District.Villas => Storeys.OldTown[1],
            District.Housing => Storeys.OldTown[3],
            _ => Storeys.OldTown[0],
        };
        Outside(house, walls, look);
        Inside(house, walls.Shrunk(Thickness));
        Above(house, walls, look);
        Porch(house, walls.Wall(0), lot.Site.Name, look.Accent);
        if (lot.District == District.Villas)
        {
            // Drive and path are wanted in the frame of the lot, hence the left edge added to
            // both: -11 + 18.5 = 7.5 for the gate.
            Garden.Lay(house, lot, walls, drive: walls.Left + GateAt, path: walls.Left + DoorAt);
            // No monster fits between house and hedge: he would look for a way around through half the city, again and again.
            house.Add(new("Back garden")
            {
                Components =
                {
                    new NavigationAreaBox { area = GroundKinds.Room, center = new(0, 0, (walls.Back + lot.Depth) / 2),
                        size = new(lot.Width, 1, lot.Depth - walls.Back) },
                },
            });
        }
        // Has to come last, since it builds the meshes from all that was added before.
        return house.Finish();
    }

    static void Outside(Construction house, Footprint walls, Storey look)
    {
        var (front, back) = (walls.Wall(0), walls.Wall(2));
        Opening[] windows = [new(1.4f, 4.4f, 0.9f, 2.4f), new(KitchenFrom + 2, KitchenFrom + 5, 0.9f, 2.4f)];
        // The back wall runs from right to left, so its windows are mirrored: 9.35 to 12.35 here
        // is 9.65 to 12.65 from the left, just opposite the kitchen window in the front.
        Opening[] behind = [new(Width - KitchenFrom - 5, Width - KitchenFrom - 2, 0.9f, 2.4f),
            new(Width - 5.2f, Width - 2.2f, 0.9f, 2.4f)];
        house.Enclose(walls, new(Thickness, Height, look.Wall.Lighter(0.35f), living, Skirting: Palette.Chalk), Thickness, Thickness,
            [windows[0], HomeDoors.Hole(DoorAt), windows[1], HomeDoors.GateHole(GateAt)],
            behind);
        // Only the windows are glazed; door and gate are holes in the wall above, but are not
        // passed on here.
        house.Windows(front, look.Accent, Palette.Rose.Lighter(0.35f), windows);
        house.Windows(back, look.Accent, Palette.Rose.Lighter(0.35f), behind);
    }

    /// <summary>From the left: living room, kitchen, garage.</summary>
    static void Inside(Construction house, Footprint rooms)
    {
        var doorway = new Opening(2.4f, 3.6f, 0, 2.2f);
        foreach (var x in (ReadOnlySpan<float>)[KitchenFrom, GarageFrom])
        {
            // From back to front, so that the wall faces left and the doorway counts from the
            // back. Taking Thickness off again leads from the inner face to the outer corner, from
            // which KitchenFrom and GarageFrom are measured.
            var between = new Wall(new(rooms.Left - Thickness + x, 0, rooms.Back),
                new(rooms.Left - Thickness + x, 0, rooms.Front));
            house.Divide(between, new(Thickness, Height, kitchen, living, StandsIndoors: true, Skirting: Palette.Chalk),
                doorway);
            house.DoorFrames(between, Thickness, Palette.Chalk, doorway);
        }
        var garage = rooms.Shrunk(rooms.Width - GarageWidth, 0, 0, 0);
        house.Indoors.Ceiling(rooms, Height, Palette.Chalk);
        // Boards reach to where the concrete of the garage begins, and so lie in both doorways as
        // well.
        house.Boards(rooms.Shrunk(0, GarageWidth, 0, 0), Palette.Wood);
        house.Indoors.Floor(garage, 0.02f, Palette.Concrete.Darker(0.1f));
        house.Rug(new(rooms.Left + 4, 0, rooms.Front + 4.2f), 4, 3.2f, Palette.Terracotta, Palette.Butter);
        foreach (var x in (ReadOnlySpan<float>)[rooms.Left + 3.5f, rooms.Left + KitchenFrom + 3.5f])
            house.Pendant(new(x, Height, rooms.Center.Z), Palette.Teal.Lighter(0.2f));
        house.Lights.Box(garage.Center with { Y = Height - 0.2f }, new(0.7f, 0.18f, 0.7f), Palette.LampLight.color);
        house.Rug(new(rooms.Left + KitchenFrom + 3.5f, 0, rooms.Front + 2), 3.6f, 3, Palette.Teal, Palette.Sand.Lighter(0.4f));
        // Runs from front to back and thus faces right, into the living room; the other way round
        // the picture would face out of the house.
        house.Painting(new(new(rooms.Left, 0, rooms.Front), new(rooms.Left, 0, rooms.Back)), 6.4f, 1, 1.5f);
        var dining = rooms.Left - Thickness + GarageFrom;
        // Faces left into the kitchen. At 4.8 from the back the picture is clear of the doorway,
        // which ends at 3.6.
        house.Painting(new(new(dining, 0, rooms.Back), new(dining, 0, rooms.Front)), 4.8f, 3, 1.4f);
        house.Plant(new(rooms.Left + 0.6f, 0, rooms.Front + 0.5f));
        house.Plant(new(rooms.Left + KitchenFrom + 0.7f, 0, rooms.Back - 0.6f));
        house.Add(Workshop.Tools().At(garage.Center.X, 0, garage.Back));
        // One floor under all three rooms, so that the way through the doorways has no gaps.
        house.Add(Floors.Walkable(rooms));
    }

    static void Above(Construction house, Footprint walls, Storey look)
    {
        // Takes off the garage and the walls on both sides of it, 7 in all: the upper floor is 15
        // wide and ends at GarageFrom, and the terrace gets the rest.
        var upper = walls.Shrunk(0, GarageWidth + 2 * Thickness, 0, 0);
        var terrace = walls.Shrunk(upper.Width, 0, 0, 0);
        for (var side = 0; side < 4; side++)
            house.Windows(upper.Wall(side), look, Height, 1);
        // Solid from the ceiling up only, or the rooms below would be filled.
        house.Solid(upper, Height, Height + Storey.Height);
        PitchedRoof.Raise(house, upper, Height + Storey.Height, 2.6f, along: true, Palette.Terracotta, look.Wall);
        house.Stand(RoofThings.Chimney, new(upper.Left + 3, Height + Storey.Height + 1.2f, upper.Center.Z + 1));
        house.Shell.Parapet(terrace, Deck, 0.8f, Palette.Chalk, Palette.Sand);
        house.Shell.Walls(terrace, Height, Deck, Palette.Chalk);
        // Ends at Deck, where one stands; the parapet around it is only seen.
        house.Solid(terrace, Height, Deck);
        house.Detail.Add(RoofThings.Parasol, Matrix4x4.CreateTranslation(terrace.Center with { Y = Deck }));
        house.Detail.Add(RoofThings.PottedTree, Matrix4x4.CreateTranslation(terrace.Left + 1.2f, Deck, terrace.Back - 1.2f));
    }

    static void Porch(Construction house, in Wall front, string name, Color frames)
    {
        house.Shell.Ledge(front, DoorAt - 1.5f, DoorAt + 1.5f, 2.55f, 2.75f, 1.5f, Palette.Terracotta);
        // The posts end at 2.55, right under the canopy, and at 1.3 outwards they stay within its
        // 1.5.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            house.Detail.Box(front.At(DoorAt + side * 1.3f, 0, 1.3f), new(0.16f, 2.55f, 0.16f), Palette.Chalk);
        HomeDoors.Frame(house, front, DoorAt, GateAt, frames);
        house.Board(front, name, DoorAt, 2.82f, 0.55f, 4, 1.2f);
    }
}
