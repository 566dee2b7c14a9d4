using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// The ring: eight sides of wire net on a platform, with a way in for each team. A side is modelled around its middle, looking
/// outwards along z.
/// </summary>
static class Cage
{
    /// <summary>Counted clockwise from the one at z.</summary>
    const int Sides = 8;

    /// <summary>Of eight equal sides: half of one, and the way to a corner, for each metre from the middle to a side.</summary>
    const float HalfSide = 0.41421f, ToCorner = 1.0824f;

    const float NetHeight = 2.1f, GateWidth = TeamPassage, GateHeight = 2.6f, Apron = 0.6f, SideLength = RingReach * 2 * HalfSide;

    /// <summary>Over it nobody leaps, not even a hero.</summary>
    const float StopHeight = 6;

    static readonly Color canvas = Palette.Plaster.Darker(0.22f), steel = Palette.Iron;

    static readonly Color[] pads =
    [
        Palette.Yellow, Palette.Red, Palette.Red, Palette.Ink, Palette.Ink, Palette.Blue, Palette.Blue, Palette.Yellow,
    ];

    static readonly Material net = new()
    {
        Name = "Wire net", texture = Texture.Painted(64, 64, PaintNet), blend = BlendMode.Transparent, doubleSided = true,
    };

    public static SceneObject Build()
    {
        var cage = new SceneObject("Ring") { Layer = Layers.Ground, Children = { Platform(), RingLamps.Build() } };
        for (var side = 0; side < Sides; side++)
        {
            var turn = Maths.Euler(0, side * 360f / Sides);
            var place = Vector3.Transform(new(0, RingHeight, RingReach), turn);
            var (frame, nets) = (new MeshBuilder(), new MeshBuilder());
            frame.Add(Corner(pads[side]));
            var stops = new SceneObject("Side") { Transform = { LocalPosition = place, LocalRotation = turn } };
            foreach (var (middle, width) in Fences(side))
            {
                frame.Add(Rails(width).Moved(middle, 0, 0));
                nets.Add(Net(middle - width / 2, middle + width / 2));
                stops.Children.Add(Stop(width).At(middle, 0, 0));
            }
            if (IsGate(side))
            {
                frame.Add(Frame(side == 2 ? Palette.Red : Palette.Blue));
                stops.Children.Add(Steps().At(0, -RingHeight, Apron + 0.6f));
            }
            cage.Children.Add(Seen(stops, frame.Build("Cage"), nets.Build("Net")));
        }
        return cage.InPlace();
    }

    /// <summary>Nothing of it is in the way of those who look in.</summary>
    static SceneObject Seen(SceneObject fence, Mesh frame, Mesh wires) => fence.With(new MeshRenderer { mesh = frame })
        .With(new MeshRenderer { mesh = wires, material = net, castsShadow = false }).With(new OpenFence());

    /// <summary>On the right for the red team, on the left for the blue one.</summary>
    static bool IsGate(int side) => side is 2 or 6;

    static (float Middle, float Width)[] Fences(int side)
    {
        const float Wing = (SideLength - GateWidth) / 2, Aside = (GateWidth + Wing) / 2;
        return IsGate(side) ? [(-Aside, Wing), (Aside, Wing)] : [(0, SideLength)];
    }

    static SceneObject Platform()
    {
        // In rings, so that lamps can light it unevenly.
        const float Edge = (RingReach + Apron) * ToCorner;
        var top = new Vector2[6];
        for (var i = 0; i < top.Length; i++)
            top[i] = new(Edge * i / (top.Length - 1), RingHeight);
        return Shaped("Platform", Shapes.Combine(
                Octagon(canvas, top), Octagon(Palette.Red, new(Edge, RingHeight), new(Edge, RingHeight - 0.1f)),
                Octagon(Palette.Ink, new(Edge, RingHeight - 0.1f), new(Edge - 0.1f, 0))))
            .With(new MeshRenderer { mesh = Marks(), isStatic = true, castsShadow = false });
    }

    static Mesh Octagon(Color color, params ReadOnlySpan<Vector2> profile) =>
        Shapes.Lathe(profile, Sides, 0).Turned(yaw: 180f / Sides).Tinted(color);

    /// <summary>A circle to meet in, and a line for each team to wait behind.</summary>
    static Mesh Marks()
    {
        const float Lift = RingHeight + 0.012f;
        return Shapes.Combine(
            Shapes.Lathe([new(1.7f, Lift), new(1.9f, Lift)], 32).Tinted(Palette.Red),
            Shapes.Lathe([new(1.5f, Lift), new(1.56f, Lift)], 32).Tinted(Palette.Ink),
            Shapes.Plane(0.16f, 2.2f).Moved(-TeamLine, Lift, -TeamAside).Tinted(Palette.Blue),
            Shapes.Plane(0.16f, 2.2f).Moved(TeamLine, Lift, TeamAside).Tinted(Palette.Red));
    }

    static Mesh Corner(Color pad) => Shapes.Combine(
        Post(steel, 0.07f, NetHeight + 0.25f, SideLength / 2), Post(pad, 0.16f, 1.3f, SideLength / 2, 0.35f, sides: 8));

    static Mesh Rails(float width) =>
        Shapes.Combine(Box(Palette.Red, width, 0.12f, 0.14f, y: NetHeight), Box(steel, width, 0.05f, 0.05f));

    static Mesh Net(float from, float to)
    {
        const float Repeats = 2;
        var builder = new MeshBuilder();
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(from, 0), (from, NetHeight), (to, NetHeight), (to, 0)])
            builder.Vertex(new(x, y, 0), -Vector3.UnitZ, new Vector2(x, y) * Repeats);
        return builder.Face(0, 1, 2).Face(0, 2, 3).Build();
    }

    /// <summary>Closes the way in; it slides aside along its own x.</summary>
    public static SceneObject Gate() =>
        Seen(Stop(GateWidth).With(new Body { isKinematic = true }), Rails(GateWidth), Net(GateWidth / -2, GateWidth / 2));

    static Mesh Frame(Color color) => Shapes.Combine(
        Box(color, 0.12f, GateHeight, 0.14f, GateWidth / -2), Box(color, 0.12f, GateHeight, 0.14f, GateWidth / 2),
        Box(color, GateWidth + 0.12f, 0.14f, 0.16f, y: GateHeight));

    /// <summary>Bodies stop at it. The camera does not: one would see nothing of a fight in a cage.</summary>
    static SceneObject Stop(float width) => new("Fence")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { center = new(0, StopHeight / 2, 0), size = new(width, StopHeight, 0.12f) } },
    };

    static SceneObject Steps() => Shaped("Steps",
        Shapes.Stairs(GateWidth + 0.4f, RingHeight, 1.2f, 4).Standing().Turned(yaw: 180).Graded(steel, Palette.Steel));

    static void PaintNet(SkiaSharp.SKCanvas canvas)
    {
        using var wire = new SkiaSharp.SKPaint { Color = new(0xB4, 0xBE, 0xC8), StrokeWidth = 2.6f, IsAntialias = true };
        for (var i = -1; i <= 3; i++)
        {
            canvas.DrawLine(i * 32 - 8, -8, i * 32 + 72, 72, wire);
            canvas.DrawLine(i * 32 + 8, -8, i * 32 - 72, 72, wire);
        }
    }
}
