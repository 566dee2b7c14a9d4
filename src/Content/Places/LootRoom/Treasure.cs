using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>What did not fit into the drawers.</summary>
static class Treasure
{
    public static SceneObject Build()
    {
        var treasure = new SceneObject("Treasure")
        {
            Children =
            {
                Heap(1).At(-4.9f, 0, 3.2f), Heap(2).At(5.1f, 0, 1.4f, yaw: 120), Heap(3).At(-5.2f, 0, -1.8f), Heap(4).At(4.9f, 0, 10.5f),
                Heap(5).At(-4.6f, 0, 12.8f), Bars().At(4.7f, 0, 4.4f, yaw: -20), Bars().At(-4.7f, 0, 9.9f, yaw: 35), Bars().At(5.1f, 0, -2.4f, yaw: 70),
            },
        };
        treasure.Children.Add(Reflection.Of(treasure));
        return treasure;
    }

    static SceneObject Gleaming(string name, Mesh mesh) => new(name)
    {
        Components = { new MeshRenderer { mesh = mesh, material = Vault.Gold, isStatic = true, castsShadow = false } },
    };

    /// <summary>Coins as they fell, and a few stones among them.</summary>
    static SceneObject Heap(int seed)
    {
        var random = new Random(seed);
        var coin = Shapes.Cylinder(0.07f, 0.018f, 6);
        var parts = new List<Mesh>
        {
            Shapes.Lathe([new(0, 0.5f), new(0.25f, 0.4f), new(0.6f, 0.12f), new(0.85f, 0)], 11).Tinted(Palette.Gold.Darker(0.18f)),
        };
        for (var i = 0; i < 45; i++)
        {
            var (away, (sin, cos)) = (MathF.Sqrt(random.NextSingle()) * 0.95f, MathF.SinCos(random.Between(0, MathF.Tau)));
            var height = away < 0.25f ? 0.47f - away * 0.3f : MathF.Max(0.01f, 0.56f - away * 0.68f);
            parts.Add(coin.Turned(pitch: random.Between(-35, 35), roll: random.Between(-35, 35)).Moved(sin * away, height, cos * away)
                .Tinted(random.Pick(Palette.Gold, Palette.Gold.Lighter(0.25f), Palette.Yellow.Darker(0.1f))));
        }
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
            parts.Add(Shapes.Lathe([new(0, 0.1f), new(0.07f, 0.04f), new(0, -0.06f)], 6, 0).Turned(pitch: i * 50, yaw: i * 30)
                .Moved(sin * 0.45f, 0.3f, cos * 0.45f).Tinted(random.Pick(Palette.Red, Palette.Teal, Palette.Blue, Palette.Rose, Palette.Green)));
        }
        return Gleaming("Coins", Shapes.Combine([.. parts]));
    }

    static SceneObject Bars()
    {
        var bar = Shapes.Block(0.2f, 0.11f, 0.46f, 0.025f).Tinted(Palette.Gold);
        return Gleaming("Bars", Shapes.Combine(
            bar.Row(4, 0.23f).Moved(-0.345f, 0.06f, 0), bar.Row(3, 0.23f).Moved(-0.23f, 0.17f, 0), bar.Row(2, 0.23f).Moved(-0.115f, 0.28f, 0),
            bar.Moved(0, 0.39f, 0)));
    }
}
