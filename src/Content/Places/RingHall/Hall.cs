/*
 * Builds the shell of the hall around the ring at the origin. Build lays one large floor collider
 * and hangs floor, markings, end walls, corridor and roof on it, all measured from HallPlan.
 * EndWall makes both ends from one recipe, and the corridor is fitted to the opening that it
 * leaves on the negative z side. Walls share Painted and Cells, which split them into columns.
 * Thin markings lie at 0.012, because at the floor's own height the two surfaces would flicker.
 */
using Content.Things;
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>Floor, end walls and roof, with the corridor through which one comes in.</summary>
static class Hall
{
    /// <summary>
    /// The height also tells EndWall where the lintel begins, so wall and corridor meet.
    /// </summary>
    const float CorridorLength = 5, CorridorHeight = 3.5f;

    static readonly Color floor = Palette.Concrete.Darker(0.28f), wall = Palette.Plaster.Darker(0.22f),
        paint = Palette.Teal.Darker(0.42f), steel = Palette.Slate;

    static readonly Material daylight = new() { Name = "Skylight", color = Palette.Haze.Lighter(0.2f), glow = 0.75f };

    /// <summary>
    /// The collider's top is at zero. Its middle is moved by -3, so it reaches 9 beyond the hall at
    /// the entrance and 3 at the other end; the corridor, 5 long, thus has ground under it.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Hall")
    {
        Layer = Layers.Ground,
        Components =
        {
            new BoxCollider { center = new(0, -0.5f, -3), size = new(HalfWidth * 2 + 12, 1, HalfLength * 2 + 12) },
        },
        Children =
        {
            Flat("Floor", Shapes.Plane(HalfWidth * 2 + 8, HalfLength * 2, 18).Tinted(floor)), Lane(),
            EndWall(-1), EndWall(1), Corridor(), Roofing(), Line(),
            Bunting.Build(GalleryEdge * 2).At(0, 9.3f, -10), Bunting.Build(GalleryEdge * 2).At(0, 9.3f, 9.5f),
        },
    }.InShade();

    /// <summary>Up to here and no farther, for those who only watch.</summary>
    static SceneObject Line()
    {
        // The lathe has eight sides of 45 degrees each; the turn by 22.5 is half a side. The band
        // is 0.14 wide and starts 2.2 outside the ring.
        const float Reach = RingReach + 2.2f;
        return Flat("Line", Shapes.Lathe([new(Reach, 0.012f), new(Reach + 0.14f, 0.012f)], 8).Turned(yaw: 22.5f)
            .Tinted(Palette.Yellow.Darker(0.2f)));
    }

    /// <summary>Where the way to the ring goes. Nobody has to be told.</summary>
    static SceneObject Lane()
    {
        const float Edge = 0.12f;
        // From the end wall at -HalfLength to 1.8 before the ring: the length is the difference of
        // the two ends, the middle their mean.
        var (length, middle) = (HalfLength - RingReach - 1.8f, -(HalfLength + RingReach + 1.8f) / 2);
        return Flat("Lane", Shapes.Combine(
            Shapes.Plane(2.2f, length, 8).Moved(0, 0.012f, middle).Tinted(Palette.Red.Darker(0.35f)),
            Shapes.Plane(Edge, length).Moved(-1.2f, 0.012f, middle).Tinted(Palette.Gold),
            Shapes.Plane(Edge, length).Moved(1.2f, 0.012f, middle).Tinted(Palette.Gold),
            TeamLane(Palette.Blue).Moved(-(HalfWidth + RingReach + 2) / 2, 0.012f, 0),
            TeamLane(Palette.Red).Moved((HalfWidth + RingReach + 2) / 2, 0.012f, 0)));
    }

    /// <summary>
    /// Reaches from 2 outside the ring to the side wall, which is why its middle is put at
    /// (HalfWidth + RingReach + 2) / 2.
    /// </summary>
    static Mesh TeamLane(Color color) => Shapes.Plane(HalfWidth - RingReach - 2, 1.8f, 4).Tinted(color.Darker(0.35f));

    /// <summary>The one before the entrance leaves it open.</summary>
    static SceneObject EndWall(int side)
    {
        // Only the end at negative z has an opening. Each half of the wall spans from the
        // opening's edge to HalfWidth: were that 10 and the opening 4, each would be 8 wide with
        // its middle at 6, from 2 to 10. Without an opening the halves meet at zero.
        var open = side < 0 ? EntranceWidth : 0;
        var width = HalfWidth - open / 2;
        var end = new SceneObject("End wall") { Layer = Layers.Ground };
        foreach (var x in (ReadOnlySpan<float>)[-(width + open) / 2, (width + open) / 2])
            end.Children.Add(Solid("Wall", Painted(width, UpperFloor), new(width, UpperFloor, 0.4f)).At(x, 0, 0));
        // Closes the gap between the corridor's ceiling and the upper wall. It is 0.5 deep against
        // the wall's 0.4, so it stands out a little on both sides.
        if (open > 0)
            end.Children.Add(Flat("Lintel", Box(steel, open, UpperFloor - CorridorHeight, 0.5f, y: CorridorHeight)));
        var above = Roof - UpperFloor;
        end.Children.Add(Solid("Upper wall", Cells(wall, HalfWidth * 2, above, 10), new(HalfWidth * 2, above, 0.4f))
            .At(0, UpperFloor, 0));
        // The wall is 0.4 thick, so a middle 0.2 farther out puts its inner face exactly at the
        // hall's end.
        return end.At(0, 0, (HalfLength + 0.2f) * side, side < 0 ? 180 : 0);
    }

    /// <summary>Oil paint up to the shoulders, with a line above it.</summary>
    static Mesh Painted(float width, float height) => Shapes.Combine(
        Cells(paint, width, 1.5f, 6), Box(Palette.Chalk.Darker(0.2f), width, 0.08f, 0.42f, y: 1.5f),
        Cells(wall, width, height - 1.58f, 6).Moved(0, 1.58f, 0));

    /// <summary>In columns, so that lamps can light it unevenly.</summary>
    static Mesh Cells(Color color, float width, float height, int columns) =>
        Box(color, width / columns, height, 0.4f, x: (width / columns - width) / 2).Row(columns, width / columns);

    /// <summary>Goes on behind the door: the eye has room there, the feet have not.</summary>
    static SceneObject Corridor()
    {
        // Modelled around its own middle, with the mouth towards the hall at z = 2.5 and the steel
        // door at the other end. The threshold's collider lies from 2.25 to 2.45, just inside the
        // mouth, on the layer that rays ignore, so it stops bodies but not such rays.
        var corridor = new SceneObject("Corridor")
        {
            Layer = Layers.Ground,
            Children =
            {
                Flat("Floor", Shapes.Plane(EntranceWidth, CorridorLength, 3).Tinted(floor.Darker(0.2f))),
                Solid("Ceiling", Box(wall, EntranceWidth, 0.3f, CorridorLength), new(EntranceWidth, 0.3f, CorridorLength))
                    .At(0, CorridorHeight, 0),
                Solid("End", Shapes.Combine(Painted(EntranceWidth, CorridorHeight), SteelDoor().Moved(0, 0, 0.2f)),
                    new(EntranceWidth, CorridorHeight, 0.4f)).At(0, 0, -CorridorLength / 2),
                new SceneObject("Threshold")
                {
                    Layer = Layers.IgnoreRaycast,
                    Components =
                    {
                        new BoxCollider { center = new(0, 2, CorridorLength / 2 - 0.15f), size = new(EntranceWidth, 4, 0.2f) },
                    },
                },
            },
        };
        // Half the wall's thickness is added, so the full width of the entrance stays free between
        // them.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var panel = Solid("Wall", Painted(CorridorLength, CorridorHeight), new(CorridorLength, CorridorHeight, 0.4f));
            corridor.Children.Add(panel.At((EntranceWidth / 2 + 0.2f) * side, 0, 0, yaw: 90));
        }
        // Puts the mouth at -HalfLength, where the opening in the end wall is.
        return corridor.At(0, 0, -HalfLength - CorridorLength / 2);
    }

    /// <summary>
    /// All boxes share one middle plane, and each layer is deeper than the one under it: 0.08,
    /// 0.14, 0.18, 0.22. That way the leaf shows before the frame, the bars before the leaf and the
    /// handle before all. The corridor sets that plane on the face of its end wall, so half of each
    /// depth is seen.
    /// </summary>
    static Mesh SteelDoor() => Shapes.Combine(
        Box(steel.Darker(0.2f), 1.9f, 2.6f, 0.08f), Box(Palette.Iron, 1.6f, 2.4f, 0.14f),
        Box(Palette.Steel, 1.6f, 0.08f, 0.18f, y: 0.5f), Box(Palette.Steel, 1.6f, 0.08f, 0.18f, y: 1.9f),
        Box(Palette.Ink, 0.5f, 0.14f, 0.18f, y: 1.6f), Box(Palette.Gold, 0.08f, 0.3f, 0.22f, x: 0.6f, y: 1));

    static SceneObject Roofing()
    {
        // Each truss stands in the middle of its own sixth of the hall, so the first and the last
        // are half a step from the end walls.
        const int Trusses = 6;
        const float Step = HalfLength * 2 / Trusses;
        var truss = Shapes.Combine(
            Box(steel, HalfWidth * 2, 0.16f, 0.2f, y: -0.3f), Box(steel, HalfWidth * 2, 0.12f, 0.16f, y: -1.3f),
            Zigzag(steel, HalfWidth * 2, 1, 12, 0.08f).Moved(0, -1.25f, 0));
        // Zero is the ceiling here and everything else hangs below it; the last line lifts the
        // whole to Roof. The planes are turned by 180 degrees to face down, since they would
        // otherwise show only from above.
        var roof = new SceneObject("Roof")
        {
            Children =
            {
                Flat("Ceiling", Shapes.Plane(HalfWidth * 2 + 8, HalfLength * 2, 8).Turned(pitch: 180)
                    .Tinted(steel.Darker(0.35f))),
                Flat("Trusses", truss.Row(Trusses, 0, 0, Step)).At(0, 0, -HalfLength + Step / 2),
            },
        };
        // They hang 0.05 under the ceiling, or it would hide them, and stop 2 short of each end
        // wall.
        foreach (var x in (ReadOnlySpan<float>)[-8, 8])
            roof.Children.Add(new SceneObject("Skylight")
            {
                Components =
                {
                    new MeshRenderer { mesh = Shapes.Plane(1.6f, HalfLength * 2 - 4).Turned(pitch: 180), material = daylight,
                        isStatic = true, castsShadow = false },
                },
            }.At(x, -0.05f, 0));
        return roof.At(0, Roof, 0);
    }
}
