/*
 * Builds a whole bank of slot machines as a few merged meshes: polished bodies and seats, gilded
 * trim, lit panels and the reels. Bank gathers the parts of each machine, moves them to its place
 * and combines them by material. The reels go into a child with a Reels component, which turns
 * them all together. The seed varies colours, symbols and the start of the games from bank to
 * bank.
 */
using static Content.Things.Crafting;
using static Content.Things.Lights;

namespace Content.Places.Casino.Gaming;

/// <summary>One-armed bandits in banks. The players sit on the side of -z.</summary>
static class SlotMachine
{
    public const float Step = 0.86f, StoolZ = -0.82f;

    const float Width = 0.72f;

    static readonly Color[] colors = [Decor.Wine.Lighter(0.1f), Palette.Teal.Darker(0.35f), Decor.Plum.Lighter(0.12f),
        Palette.Blue.Darker(0.35f), Palette.Orange.Darker(0.3f)];
    /// <summary>
    /// Picked with the same index as colors, so both lists need the same length.
    /// </summary>
    static readonly Color[] lights = [Palette.Rose, Palette.Teal.Lighter(0.3f), Palette.Violet.Lighter(0.3f), Palette.Haze,
        Palette.Yellow];

    public static SceneObject Bank(int count, int seed)
    {
        var (bodies, gold, lit, reels) = (new List<Mesh>(), new List<Mesh>(), new List<Mesh>(), new MeshBuilder());
        for (var machine = 0; machine < count; machine++)
        {
            // Centres the bank on x 0: four machines stand at -1.29, -0.43, 0.43 and 1.29. The
            // remainder serves as an index, so seed must not be negative.
            var (x, look) = ((machine - (count - 1) / 2f) * Step, (machine + seed) % colors.Length);
            bodies.Add(Cabinet(colors[look]).Moved(x, 0, 0));
            bodies.Add(Stool.Soft(colors[look].Darker(0.1f)).Moved(x, 0, StoolZ));
            gold.Add(trim.Moved(x, 0, 0));
            lit.Add(Panels(lights[look]).Moved(x, 0, 0));
            // Neighbouring reels are 7 symbols apart, which is 1 on a strip of 6. For the first
            // machine with seed 0 the counts 53, 60 and 67 show symbols 5, 0 and 1. As the reels
            // of a bank move by the same amount, no machine comes to show three alike.
            for (var reel = -1; reel <= 1; reel++)
                ReelStrip.AddWindow(reels, x + reel * 0.19f, machine * 5 + reel * 7 + seed * 3 + 60);
        }
        return new("Slot machines")
        {
            Components =
            {
                Decor.Polished(Shapes.Combine([.. bodies])), Decor.Gilded(Shapes.Combine([.. gold])),
                Lit(Shapes.Combine([.. lit])),
                new BoxCollider { center = new(0, 1, 0), size = new(count * Step, 2, 0.64f) },
            },
            Children =
            {
                new SceneObject("Reels")
                {
                    // Reels looks for a MeshRenderer when it is created, so the strips share an
                    // object with it, apart from the renderers of the cabinets. One game takes 5
                    // seconds, and each step of seed puts a bank 1.3 seconds ahead.
                    Components = { new MeshRenderer { mesh = reels.Build("Reels"), material = ReelStrip.Material,
                        castsShadow = false },
                        new Reels { startsAfter = seed * 1.3f } },
                },
            },
        };
    }

    /// <summary>Its outline from the side: foot, buttons, screen and crown.</summary>
    static Mesh Cabinet(Color color) => Shapes.Extrusion(
            [new(-0.3f, 0), new(-0.3f, 0.72f), new(-0.36f, 0.78f), new(-0.36f, 0.84f), new(-0.16f, 0.92f), new(-0.12f, 1.42f),
                new(-0.2f, 1.5f), new(-0.14f, 1.95f), new(0.05f, 2.02f), new(0.3f, 2.02f), new(0.3f, 0)], Width)
        .Turned(yaw: -90).Graded(color.Darker(0.35f), color);

    /// <summary>
    /// White, as the gilding brings the colour. The lever stands outside the cabinet and its knob
    /// reaches x 0.445; the next cabinet begins at Step - Width / 2 = 0.5, so a smaller Step or a
    /// wider cabinet soon makes them collide.
    /// </summary>
    static readonly Mesh trim = Shapes.Combine(
        Box(Color.White, 0.03f, 0.54f, 0.03f, -0.32f, 0.9f, -0.16f), Box(Color.White, 0.03f, 0.54f, 0.03f, 0.32f, 0.9f, -0.16f),
        Box(Color.White, 0.66f, 0.03f, 0.04f, 0, 1.4f, -0.15f), Box(Color.White, 0.4f, 0.05f, 0.1f, 0, 0.5f, -0.33f),
        Box(Color.White, Width + 0.02f, 0.04f, 0.05f, 0, 0.76f, -0.35f),
        Shapes.Cylinder(0.014f, 0.4f, 5).Moved(0.41f, 1.18f, -0.05f), Shapes.Sphere(0.035f, 6).Moved(0.41f, 1.4f, -0.05f),
        Stool.Metal.Moved(0, 0, StoolZ));

    /// <summary>The picture above, the belly, and a row of buttons.</summary>
    static Mesh Panels(Color light) => Shapes.Combine(
        Shapes.Box(0.6f, 0.34f, 0.02f).Graded(light.Darker(0.35f), light.Lighter(0.3f)).Turned(pitch: 7.6f)
            .Moved(0, 1.73f, -0.185f),
        Shapes.Extrusion([new(-0.2f, 0), new(0, 0.13f), new(0.2f, 0), new(0, -0.13f)], 0.02f).Turned(pitch: 7.6f)
            .Moved(0, 1.73f, -0.2f).Tinted(Palette.Chalk),
        Shapes.Box(0.56f, 0.26f, 0.02f).Moved(0, 0.3f, -0.305f).Graded(light.Darker(0.6f), light.Darker(0.1f)),
        Box(Palette.Yellow, 0.07f, 0.025f, 0.05f, -0.2f, 0.865f, -0.27f).Row(4, 0.1f),
        Box(Palette.Red, 0.1f, 0.03f, 0.07f, 0.24f, 0.865f, -0.27f));
}
