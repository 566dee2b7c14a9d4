using App.Scenery;
using Content.City.Ground;
using Content.City.Plan;
using Content.Effects;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Landmarks;

/// <summary>A dry way of glass from the beach down to the sea bed. It begins above the waves, so that none runs in.</summary>
static class SeaTunnel
{
    const float Width = 3.6f, Height = 3.2f, Length = 60, Glass = 0.15f, Base = 2.2f;

    /// <summary>Metres down for each metre out to sea.</summary>
    const float Slope = 0.15f;

    /// <summary>Between two arches, in metres.</summary>
    const float Bay = 4;

    /// <summary>In the middle of the uppermost edge of its floor.</summary>
    static readonly Vector3 mouth = new(701, 1.45f, 236);

    /// <summary>The ground that it takes up, ramp and all.</summary>
    public static readonly Area Ground = new(mouth.X - 3, mouth.Z - Length - 2, mouth.X + 3, mouth.Z + 7);

    /// <summary>Where it stands in the surface of the sea, which has a hole there from pane to pane.</summary>
    public static readonly Area Gap = new(mouth.X - Width / 2,
        mouth.Z - (mouth.Y + Height + Glass - CityPlan.SeaLevel) / Slope, mouth.X + Width / 2, mouth.Z);

    /// <summary>How blue the glass is over the water, right below the surface, and deep down, where the air itself looks blue.</summary>
    const float InAir = 0.06f, AtSurface = 0.6f, InDepth = 0.22f;

    /// <summary>Metres to where it is deep.</summary>
    const float Depth = 3;

    static readonly Material pane =
        new() { Name = "Tunnel glass", gloss = 0.9f, glow = 0.5f, blend = BlendMode.Transparent, doubleSided = true };

    public static SceneObject Build() => new("Sea tunnel")
    {
        Components = { new NavigationArea { area = NavigationAreas.NotWalkable } },
        Children = { Ramp().At(mouth.X, BlockSlab.Height, mouth.Z + 3.25f), Tube() },
    };

    static SceneObject Ramp() => Shaped("Ramp",
        Shapes.Wedge(Width, mouth.Y - BlockSlab.Height, 6.5f).Turned(yaw: 180).Standing().Tinted(Palette.Wood.Lighter(0.05f)));

    /// <summary>Runs along its own z axis.</summary>
    static SceneObject Tube()
    {
        return new("Tube")
        {
            Transform = { LocalPosition = mouth, LocalEulerAngles = new(float.RadiansToDegrees(MathF.Atan(Slope)), 180, 0) },
            Components =
            {
                new MeshRenderer { mesh = Frame(), isStatic = true },
                Wall(0, -Base / 2, Length / 2, Width + 2 * Glass, Base, Length),
                Wall(0, Height + Glass / 2, Length / 2, Width, Glass, Length),
                Wall(-(Width + Glass) / 2, Height / 2, Length / 2, Glass, Height, Length),
                Wall((Width + Glass) / 2, Height / 2, Length / 2, Glass, Height, Length),
                Wall(0, Height / 2, Length, Width, Height, Glass),
            },
            Children = { Scenery("Panes", Panes()).Coated(pane).Unshading(), Dry() },
        };
    }

    static BoxCollider Wall(float x, float y, float z, float width, float height, float depth) =>
        new() { center = new(x, y, z), size = new(width, height, depth) };

    /// <summary>Blue where there is water behind them: one sees through the glass where its surface is.</summary>
    static Mesh Panes()
    {
        const float Part = 1, Edge = Width / 2;
        var panes = new MeshBuilder();
        for (var z = 0f; z < Length; z += Part)
        {
            foreach (var x in (ReadOnlySpan<float>)[-Edge, Edge])
            {
                var (near, far) = (Waterline(z), Waterline(z + Part));
                Pane(new(x, near, z), new(x, Height, z), new(x, Height, z + Part), new(x, far, z + Part), isWet: false);
                Pane(new(x, 0, z), new(x, near, z), new(x, far, z + Part), new(x, 0, z + Part), isWet: true);
            }
            Pane(new(-Edge, Height, z), new(Edge, Height, z), new(Edge, Height, z + Part), new(-Edge, Height, z + Part),
                isWet: Waterline(z) >= Height);
        }
        Pane(new(-Edge, 0, Length), new(-Edge, Height, Length), new(Edge, Height, Length), new(Edge, 0, Length), isWet: true);
        return panes.Build("Panes");

        void Pane(Vector3 a, Vector3 b, Vector3 c, Vector3 d, bool isWet)
        {
            var normal = Vector3.Normalize(Vector3.Cross(b - a, d - a));
            var first = panes.VertexCount;
            foreach (var corner in (ReadOnlySpan<Vector3>)[a, b, c, d])
            {
                var depth = Math.Clamp((Surface(corner.Z) - corner.Y) / Depth, 0, 1);
                panes.Color = Palette.Sea with { A = isWet ? Maths.Lerp(AtSurface, InDepth, depth) : InAir };
                panes.Vertex(corner, normal);
            }
            panes.Face(first, first + 1, first + 2).Face(first, first + 2, first + 3);
        }
    }

    /// <summary>The height of the sea's surface from the floor, which may lie above it, and as far as the walls reach.</summary>
    static float Surface(float z) => CityPlan.SeaLevel - mouth.Y + z * Slope;

    static float Waterline(float z) => Math.Clamp(Surface(z), 0, Height);

    static Mesh Frame()
    {
        var arch = Shapes.Combine(
            Box(Palette.Teal, 0.2f, Height, 0.2f, -Width / 2), Box(Palette.Teal, 0.2f, Height, 0.2f, Width / 2),
            Box(Palette.Teal, Width + 0.2f, 0.2f, 0.2f, 0, Height - 0.1f));
        return Shapes.Combine(
            Box(Palette.Concrete, Width + 2 * Glass, Base, Length, 0, -Base, Length / 2),
            Box(Palette.Wood, Width - 0.6f, 0.01f, Bay - 0.3f).Row((int)(Length / Bay), 0, 0, Bay).Moved(0, 0, Bay / 2),
            arch.Row((int)(Length / Bay) + 1, 0, 0, Bay));
    }

    /// <summary>Nobody swims in here, and nothing splashes.</summary>
    static SceneObject Dry()
    {
        var (sea, shown) = (Underwater.Murk(), new Sky());
        (sea.Enabled, shown.Enabled) = (false, false);
        return new("Dry air")
        {
            Tag = Tags.UnderwaterBlocker, Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { isTrigger = true, center = new(0, Height / 2, Length / 2), size = new(Width, Height, Length) },
                sea, shown,
                new SunkenWindows
                {
                    room = new(new(-Width / 2, 0, 0), new(Width / 2, Height, Length)), surface = CityPlan.SeaLevel,
                    sea = sea, shown = shown,
                },
            },
        };
    }
}
