using Content.Painting;
using static Content.Things.Crafting;
using static Content.Things.Lights;

namespace Content.Places.Casino.Gaming;

/// <summary>One-armed bandits in banks. The players sit on the side of -z.</summary>
static class SlotMachine
{
    public const float Step = 0.86f, StoolZ = -0.82f;

    const float Width = 0.72f;
    const int Symbols = 6, SymbolEdge = 96;

    static readonly Color[] colors = [Decor.Wine.Lighter(0.1f), Palette.Teal.Darker(0.35f), Decor.Plum.Lighter(0.12f),
        Palette.Blue.Darker(0.35f), Palette.Orange.Darker(0.3f)];
    static readonly Color[] lights = [Palette.Rose, Palette.Teal.Lighter(0.3f), Palette.Violet.Lighter(0.3f), Palette.Haze,
        Palette.Yellow];

    static readonly Material strip = new()
    {
        Name = "Reels", glow = 0.9f,
        texture = Texture.Painted(SymbolEdge, SymbolEdge * Symbols, canvas =>
        {
            for (var symbol = 0; symbol < Symbols; symbol++)
            {
                using var brush = new Brush(canvas, 0, symbol * SymbolEdge, SymbolEdge, SymbolEdge, new(1, 1));
                Paint(brush.Fill(Palette.Chalk), symbol);
            }
        }),
    };

    public static SceneObject Bank(int count, int seed)
    {
        var (bodies, gold, lit, reels) = (new List<Mesh>(), new List<Mesh>(), new List<Mesh>(), new MeshBuilder());
        for (var machine = 0; machine < count; machine++)
        {
            var (x, look) = ((machine - (count - 1) / 2f) * Step, (machine + seed) % colors.Length);
            bodies.Add(Cabinet(colors[look]).Moved(x, 0, 0));
            gold.Add(trim.Moved(x, 0, 0));
            lit.Add(Panels(lights[look]).Moved(x, 0, 0));
            for (var reel = -1; reel <= 1; reel++)
                Reel(reels, x + reel * 0.19f, (machine * 5 + reel * 7 + seed * 3 + 60) % Symbols);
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
                    Components = { new MeshRenderer { mesh = reels.Build("Reels"), material = strip, castsShadow = false },
                        new Reels { startsAfter = seed * 1.3f } },
                },
            },
        };
    }

    static Mesh Cabinet(Color color) => Shapes.Combine(
        Side(color),
        Stool.Soft(color.Darker(0.1f)).Moved(0, 0, StoolZ));

    /// <summary>The outline from the side: foot, buttons, screen and crown.</summary>
    static Mesh Side(Color color) => Shapes.Extrusion(
            [new(-0.3f, 0), new(-0.3f, 0.72f), new(-0.36f, 0.78f), new(-0.36f, 0.84f), new(-0.16f, 0.92f), new(-0.12f, 1.42f),
                new(-0.2f, 1.5f),
                new(-0.14f, 1.95f), new(0.05f, 2.02f), new(0.3f, 2.02f), new(0.3f, 0)], Width)
        .Turned(yaw: -90).Graded(color.Darker(0.35f), color);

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

    /// <summary>Shows one symbol whole and a quarter of its neighbours.</summary>
    static void Reel(MeshBuilder into, float x, int symbol)
    {
        int Corner(int side, int up) => into.Vertex(new(x + side * 0.085f, 0.97f + up * 0.4f, -0.175f + up * 0.03f),
            -Vector3.UnitZ,
            new((side + 1) / 2, (symbol + 1.25f - up * 1.5f) / Symbols));
        var (a, b, c, d) = (Corner(-1, 0), Corner(-1, 1), Corner(1, 1), Corner(1, 0));
        into.Face(a, b, c).Face(a, c, d);
    }

    static void Paint(Brush brush, int symbol)
    {
        switch (symbol)
        {
            case 0:
                brush.Text("7", 0.5f, 0.18f, 0.64f, Palette.Red);
                break;
            case 1:
                brush.Shape(Palette.Leaf, new(0.3f, 0.4f), new(0.55f, 0.9f), new(0.6f, 0.86f), new(0.36f, 0.4f))
                    .Shape(Palette.Leaf, new(0.66f, 0.4f), new(0.55f, 0.9f), new(0.6f, 0.86f), new(0.72f, 0.4f))
                    .Disc(0.32f, 0.3f, 0.17f, Palette.Red).Disc(0.68f, 0.3f, 0.17f, Palette.Red);
                break;
            case 2:
                brush.Box(0.08f, 0.32f, 0.84f, 0.36f, Palette.Ink).Text("BAR", 0.5f, 0.39f, 0.22f, Palette.Yellow);
                break;
            case 3:
                brush.Shape(Palette.Blue, new(0.5f, 0.12f), new(0.14f, 0.6f), new(0.3f, 0.84f), new(0.7f, 0.84f),
                    new(0.86f, 0.6f))
                    .Shape(Palette.Haze, new(0.5f, 0.12f), new(0.36f, 0.6f), new(0.64f, 0.6f));
                break;
            case 4:
                brush.Disc(0.5f, 0.5f, 0.3f, Palette.Gold).Box(0.2f, 0.22f, 0.6f, 0.28f, Palette.Gold)
                    .Box(0.12f, 0.2f, 0.76f, 0.08f, Palette.Orange)
                    .Disc(0.5f, 0.16f, 0.08f, Palette.Orange);
                break;
            default:
                brush.Shape(Palette.Violet, new(0.5f, 0.95f), new(0.62f, 0.62f), new(0.95f, 0.6f), new(0.69f, 0.4f),
                    new(0.78f, 0.08f), new(0.5f, 0.27f),
                    new(0.22f, 0.08f), new(0.31f, 0.4f), new(0.05f, 0.6f), new(0.38f, 0.62f));
                break;
        }
    }
}
