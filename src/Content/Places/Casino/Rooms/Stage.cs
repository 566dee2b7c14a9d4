/*
 * Assembles the casino's stage around a local origin, with the audience towards -z, and moves the
 * whole to Middle at the end. Build takes its parts from the small builders below it and from two
 * static meshes, the stepped platform and the gold rings along its edges. The rings and the lower
 * bulbs take their radii from Radius, as the platform does, so they follow when it changes.
 */
using Content.Places.Casino.Lighting;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>A round stage before a fan of northern lights, which gave the house its name.</summary>
static class Stage
{
    public const float Height = 0.6f, Radius = 6.4f, Middle = Shell.Back - 0.3f;

    public static SceneObject Build() => new SceneObject("Stage")
    {
        Layer = Layers.Ground,
        // Nobody gets behind the rays.
        Components = { new BoxCollider { center = new(0, 4.5f, 0.2f), size = new(NorthernLights.Radius * 2, 8, 1.2f) } },
        Children =
        {
            Shaped("Platform", platform).With(Decor.Gilded(edges)),
            NorthernLights.Build().At(0, Height + 0.1f, -0.1f),
            Bulbs.Running(
                "Bulbs", [.. Enumerable.Range(0, 46).Select(OnArch), .. Enumerable.Range(0, 33).Select(OnEdge)], size: 0.09f),
            Curtain().At(-8.5f, 0, -0.5f), Curtain().At(8.5f, 0, -0.5f),
            GrandPiano.Build().At(-2.9f, Height, -3, yaw: 150),
            Microphone().At(1.3f, Height, -4.6f),
            Lamp("Spotlight", Palette.Rose.Lighter(0.2f), range: 10, intensity: 0.8f).At(0, 4, -4.5f),
        },
    }.At(0, 0, Middle);

    /// <summary>
    /// The profile runs from the axis outwards and down: the top at 0.6, then steps at 0.4 and 0.2,
    /// each 0.4 deep, out to a radius of 7.2. The first three rings in edges repeat these radii and
    /// heights and must change with them.
    /// </summary>
    static readonly Mesh platform = Shapes.Lathe(
        [new(0, Height), new(Radius, Height), new(Radius, 0.4f), new(Radius + 0.4f, 0.4f), new(Radius + 0.4f, 0.2f),
            new(Radius + 0.8f, 0.2f), new(Radius + 0.8f, 0)], 40).Tinted(Decor.Walnut.Darker(0.2f));

    static readonly Mesh edges = Shapes.Combine(
        Shapes.Pipe(Radius + 0.02f, Radius - 0.1f, 0.06f, 40).Moved(0, Height - 0.02f, 0),
        Shapes.Pipe(Radius + 0.42f, Radius + 0.3f, 0.05f, 40).Moved(0, 0.39f, 0),
        Shapes.Pipe(Radius + 0.82f, Radius + 0.7f, 0.05f, 40).Moved(0, 0.19f, 0),
        Shapes.Pipe(2.4f, 2.3f, 0.02f, 32).Moved(0, Height + 0.005f, -3.2f));

    /// <summary>
    /// Dividing by 45, one less than the 46 bulbs, puts the first at 0 and the last at 1.
    /// </summary>
    static Vector3 OnArch(int bulb) => NorthernLights.OnRim(bulb / 45f) + new Vector3(0, Height + 0.1f, -0.26f);

    /// <summary>
    /// Half a circle on the audience's side: bulb 0 gives (-6.45, 0.5, 0), bulb 16 (0, 0.5, -6.45)
    /// and bulb 32 (6.45, 0.5, 0).
    /// </summary>
    static Vector3 OnEdge(int bulb)
    {
        var (sin, cos) = MathF.SinCos(bulb * MathF.PI / 32);
        return new(-cos * (Radius + 0.05f), Height - 0.1f, -sin * (Radius + 0.05f));
    }

    static SceneObject Curtain()
    {
        const float Tall = 8.6f, Wide = 3;
        const int Folds = 24;
        var velvet = new MeshBuilder();
        for (var fold = 0; fold < Folds; fold++)
        {
            var (left, right) = (fold * Wide / Folds - Wide / 2, (fold + 1) * Wide / Folds - Wide / 2);
            velvet.Color = fold % 2 == 0 ? Palette.Red.Darker(0.25f) : Palette.Red.Darker(0.5f);
            // Even folds go from z 0 to 0.16 and odd ones back again, so neighbours share an edge
            // and the cloth has no gaps.
            var (near, far) = (fold % 2 == 0 ? 0 : 0.16f, fold % 2 == 0 ? 0.16f : 0);
            velvet.Quad(new(left, 0.05f, near), new(left, Tall, near), new(right, Tall, far), new(right, 0.05f, far));
        }
        return Flat("Curtain", velvet.Build("Velvet")).With(Decor.Gilded(Shapes.Combine(
            Shapes.Box(Wide, 0.14f, 0.4f).Moved(0, 0.12f, 0.1f), Shapes.Box(Wide + 0.2f, 0.5f, 0.5f).Moved(0, Tall, 0.1f))));
    }

    static SceneObject Microphone() => new SceneObject("Microphone").With(Decor.Gilded(Shapes.Combine(
        Post(Color.White, 0.2f, 0.04f, sides: 12), Post(Color.White, 0.018f, 1.48f),
        Shapes.Capsule(0.05f, 0.16f, 8).Turned(pitch: 70).Moved(0, 1.52f, 0.02f))));
}
