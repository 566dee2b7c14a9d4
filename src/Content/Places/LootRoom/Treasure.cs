/*
 * Heaps coins, gems and gold bars along the sides of the vault. Build places the heaps and stacks
 * under one object and then mirrors that object as a whole below the floor. Each heap and each
 * stack is merged into a single mesh, and a heap also carries a small particle system for its
 * glints. A heap's seed decides its look, so equal seeds give equal heaps.
 */
using Content.Things;
using Engine.Particles.Emitters;
using static Content.Places.LootRoom.Vault;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>What did not fit into the drawers.</summary>
static class Treasure
{
    static readonly Color[] coins = [Palette.Gold, Palette.Gold.Lighter(0.25f), Palette.Yellow.Darker(0.1f)];
    static readonly Color[] gems = [Palette.Red, Palette.Teal, Palette.Blue, Palette.Rose, Palette.Green];

    public static SceneObject Build()
    {
        var treasure = new SceneObject("Treasure")
        {
            Children =
            {
                Heap(1).At(-4.9f, 0, 3.2f), Heap(2).At(5.1f, 0, 1.4f, yaw: 120), Heap(3).At(-5.2f, 0, -1.8f),
                // Farther back than the prizes, and seen between them.
                Heap(4).At(4.6f, 0, 13.2f), Heap(5).At(-4.6f, 0, 12.8f),
                Bars().At(4.7f, 0, 4.4f, yaw: -20), Bars().At(5.8f, 0, 12.4f, yaw: 35), Bars().At(5.1f, 0, -2.4f, yaw: 70),
            },
        };
        // The image is made before With adds it, so it does not contain itself. Reflection has no
        // case for particle systems, so the glints are not mirrored.
        return treasure.With(Reflection.Of(treasure));
    }

    /// <summary>Coins as they fell, and a few stones among them.</summary>
    static SceneObject Heap(int seed)
    {
        // The draws below share this one sequence; an added or moved draw changes all that come
        // after it in the heap.
        var random = new Random(seed);
        var coin = Shapes.Cylinder(0.07f, 0.018f, 6);
        var gem = Shapes.Lathe([new(0, 0.1f), new(0.07f, 0.04f), new(0, -0.06f)], 6, 0);
        var parts = new List<Mesh>
        {
            Shapes.Lathe([new(0, 0.5f), new(0.25f, 0.4f), new(0.6f, 0.12f), new(0.85f, 0)], 11)
                .Tinted(Palette.Gold.Darker(0.18f)),
        };
        for (var i = 0; i < 45; i++)
        {
            // The root spreads the coins evenly over the disc; without it they would crowd in the
            // middle.
            var (away, (sin, cos)) = (MathF.Sqrt(random.NextSingle()) * 0.95f, MathF.SinCos(random.Between(0, MathF.Tau)));
            // Follows the slope of the mound beneath: 0.47 at the centre, 0.22 at a distance of
            // 0.5. From about 0.81 outwards the lower limit of 0.01 keeps coins on the floor.
            var height = away < 0.25f ? 0.47f - away * 0.3f : MathF.Max(0.01f, 0.56f - away * 0.68f);
            parts.Add(coin.Turned(pitch: random.Between(-35, 35), roll: random.Between(-35, 35))
                .Moved(sin * away, height, cos * away).Tinted(random.Pick<Color>(coins)));
        }
        for (var i = 0; i < 6; i++)
        {
            // Steps of 2.4 radians, about 137 degrees, keep the six stones well apart on their
            // circle, and the seed turns the circle from heap to heap.
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
            parts.Add(gem.Turned(pitch: i * 50, yaw: i * 30).Moved(sin * 0.45f, 0.3f, cos * 0.45f)
                .Tinted(random.Pick<Color>(gems)));
        }
        return Piece("Coins", Shapes.Combine([.. parts]), Gold).With(Glints(seed));
    }

    static SceneObject Glints(int seed) => new SceneObject("Glints")
    {
        Components =
        {
            new ParticleSystem
            {
                // Sizes start and end at 0, so that a glint swells and fades instead of popping in
                // and out.
                material = ParticleMaterials.Spark, shape = new BoxShape { size = new(1.5f, 0.3f, 1.5f) }, seed = seed,
                rate = 2.5f, startLife = (0.4f, 0.8f), startSpeed = 0, startSize = (0.05f, 0.11f), spin = (-90, 90),
                startColors = [Palette.Butter, Palette.Chalk], sizeOverLife = [0, 1, 0],
            },
        },
    }.At(0, 0.35f, 0);

    /// <summary>Four below, one on top.</summary>
    static SceneObject Bars()
    {
        // Width is the step from bar to bar; the bars are 0.2 wide, which leaves 0.03 between
        // them.
        const float Width = 0.23f, Height = 0.11f;
        var bar = Shapes.Block(0.2f, Height, 0.46f, 0.025f).Tinted(Palette.Gold);
        // Layers hold 4, 3, 2 and 1 bars. Each starts half a step farther in than the one below,
        // from -0.345 at the bottom to 0 on top, so a bar rests over a gap.
        return Piece("Bars", Shapes.Combine([.. Enumerable.Range(0, 4).Select(layer =>
            bar.Row(4 - layer, Width).Moved((layer - 3) * Width / 2, (layer + 0.5f) * Height, 0))]), Gold);
    }
}
