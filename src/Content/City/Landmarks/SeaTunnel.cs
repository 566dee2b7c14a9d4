using Content.City.Ground;
using Content.City.Plan;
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

    /// <summary>Where it stands in the surface of the sea, which has a hole there.</summary>
    public static readonly Area Gap = new(mouth.X - Width / 2 - Glass,
        mouth.Z - (mouth.Y + Height + Glass - CityPlan.SeaLevel) / Slope, mouth.X + Width / 2 + Glass, mouth.Z);

    /// <summary>As much of the sea as one sees through the glass at the upper end and at the lower.</summary>
    const float ClearAir = 0.08f, DeepSea = 0.55f;

    static readonly Material pane = new() { Name = "Tunnel glass", gloss = 0.9f, glow = 0.5f, blend = BlendMode.Transparent };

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

    /// <summary>The deeper they lie, the bluer it is behind them.</summary>
    static Mesh Panes()
    {
        var panes = new MeshBuilder();
        for (var z = 0f; z < Length; z += Bay)
        {
            var sea = Palette.Sea with { A = Maths.Lerp(ClearAir, DeepSea, Maths.SmoothStep(z / Length)) };
            panes.Add(Box(sea, Glass, Height, Bay, -(Width + Glass) / 2, 0, z + Bay / 2));
            panes.Add(Box(sea, Glass, Height, Bay, (Width + Glass) / 2, 0, z + Bay / 2));
            panes.Add(Box(sea, Width, Glass, Bay, 0, Height, z + Bay / 2));
        }
        panes.Add(Box(Palette.Sea with { A = DeepSea }, Width, Height, Glass, 0, 0, Length));
        return panes.Build("Panes");
    }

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
    static SceneObject Dry() => new("Dry air")
    {
        Tag = Tags.UnderwaterBlocker, Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { isTrigger = true, center = new(0, Height / 2, Length / 2), size = new(Width, Height, Length) } },
    };
}
