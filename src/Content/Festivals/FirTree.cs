/*
 * Builds the gift tree from generated meshes in the colours of a TreeDress. Trunk, tiers, balls
 * and, if the dress is snowy, snow are merged into one static mesh; what moves or glows is added
 * as children. Rim gives the size and place of each tier, and Tier and Balls both follow it and
 * the same turn of 8 degrees per tier, which keeps the balls at the ends of the branches. The tree
 * and snow meshes are made once, balls and bulbs on each call of Build.
 */
using Content.Places.LootRoom;
using Content.Things;
using Engine.Particles.Emitters;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Festivals;

/// <summary>A fir as high as a house, with balls, a chain of lights and a star.</summary>
static class FirTree
{
    /// <summary>
    /// Where the star sits. The top tier ends at 9.8 + 3.1 = 12.9, so its tip reaches half a metre
    /// up into the star.
    /// </summary>
    public const float Height = 12.4f;

    const int Tiers = 6, Points = 11, BulbGroups = 3;

    public static SceneObject Build(TreeDress dress)
    {
        var bulbs = Enumerable.Range(0, BulbGroups)
            .Select(group => new MeshRenderer { mesh = Bulbs(group), material = OwnLight, castsShadow = false }).ToArray();
        var twinkling = new SceneObject("Lights") { Components = { new RunningLights { groups = bulbs, secondsPerStep = 0.5f } } };
        // RunningLights only refers to the renderers; they must be components of the object as
        // well to be drawn.
        foreach (var group in bulbs)
            twinkling.Components.Add(group);
        return new("Gift tree")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(dress.IsSnowy ? [tree, snow, Balls(dress.Balls)] : [tree, Balls(dress.Balls)]), isStatic = true
                },
                new MeshCollider { mesh = Shapes.Cone(3.3f, 10).Standing().Moved(0, 0.9f, 0), convex = true },
                new CapsuleCollider { center = new(0, 1, 0), radius = 0.4f, height = 2 },
            },
            Children = { twinkling, Star(dress.Star).At(0, Height, 0), Sparkle(), Lamp("Glow", Palette.Butter, 16, 1.6f).At(0, 3, 4.8f) },
        };
    }

    /// <summary>Radius and height of the rim of each tier.</summary>
    static (float Radius, float Height) Rim(int tier) => (3.5f - tier * 0.52f, 1.2f + tier * 1.72f);

    /// <summary>
    /// The shares from and to run from the tip, 0, to the rim, 1. Starting at 0 gives a whole tier
    /// with an underside; anything above gives only a strip with a short edge, as for the snow,
    /// which is lifted by 0.06 to lie clear of the needles.
    /// </summary>
    static Mesh Tier(int tier, float lift, float from, float to, Color bottom, Color top)
    {
        var (radius, height) = Rim(tier);
        const float Peak = 3.1f;
        Vector2 At(float part) => new(radius * part, Peak * (1 - part) + lift);
        Vector2[] profile = from > 0
            ? [At(from), At(to), At(to) with { Y = At(to).Y - 0.12f }]
            : [At(0), At(0.5f), At(to), new(radius * 0.5f, 0.5f), new(0.2f, 0.7f)];
        // Twice as many sides as branches, so that each branch has a crest and a gap. The bending
        // has to come before the move, because Jagged measures from the tier's own axis.
        return Shapes.Lathe(profile, Points * 2).Bent(Jagged).Faceted().Graded(bottom, top).Turned(yaw: tier * 8).Moved(0, height, 0);

        // Branches reach out and hang down; between them the rim draws back.
        Vector3 Jagged(Vector3 point)
        {
            var reach = new Vector2(point.X, point.Z).Length() / radius;
            // Swings from 1 along a branch to -1 midway between two, eleven times around.
            var branch = MathF.Cos(MathF.Atan2(point.Z, point.X) * Points);
            // At the rim of the lowest tier a branch reaches 3.5 × 1.1 = 3.85 and hangs 0.22
            // lower, while a gap draws back to 3.15 and rises as much. At the tip reach is 0 and
            // nothing moves.
            var stretch = 1 + 0.1f * branch * reach;
            return new(point.X * stretch, point.Y - 0.22f * reach * reach * branch, point.Z * stretch);
        }
    }

    static readonly Mesh tree = Shapes.Combine(
    [
        Trunk(Palette.Bark, 0.42f, 3, 0.3f, sides: 8),
        .. Enumerable.Range(0, Tiers).Select(tier => Tier(tier, 0, 0, 1, Palette.Pine.Darker(0.3f), Palette.Pine.Lighter(0.1f))),
    ]);

    /// <summary>Lies on the outer half of the branches.</summary>
    static readonly Mesh snow = Shapes.Combine(
        [.. Enumerable.Range(0, Tiers).Select(tier => Tier(tier, 0.06f, 0.8f, 1.015f, Palette.Haze.Lighter(0.6f), Color.White))]);

    /// <summary>
    /// Needs at least one colour, as the remainder by a length of zero throws. Adding the tier to
    /// the point shifts the colours by one from tier to tier.
    /// </summary>
    static Mesh Balls(Color[] colors)
    {
        var builder = new MeshBuilder();
        for (var tier = 0; tier < Tiers; tier++)
        {
            var (radius, height) = Rim(tier);
            // The two narrow tiers at the top get a ball on every second branch, six instead of
            // eleven.
            for (var point = 0; point < Points; point += tier > 3 ? 2 : 1)
            {
                // The tier's yaw is subtracted because it turns against the direction in which
                // this angle grows.
                var (sin, cos) = MathF.SinCos(MathF.Tau * point / Points - tier * 8 * Maths.DegreesToRadians);
                // At 1.08 of the radius and 0.4 below the rim a ball hangs just under the end of
                // its branch, which reaches 1.1 and droops by 0.22.
                builder.Add(
                    Shapes.Sphere(0.21f, 8).Tinted(colors[(point + tier) % colors.Length]),
                    Matrix4x4.CreateTranslation(cos * radius * 1.08f, height - 0.4f, sin * radius * 1.08f));
            }
        }
        return builder.Build("Balls");
    }

    /// <summary>A chain that winds around the tree.</summary>
    static Mesh Bulbs(int group)
    {
        const int Count = 150;
        const float Rounds = 7.5f;
        var (builder, bulb) = (new MeshBuilder(), Shapes.Sphere(0.11f, 5).Tinted(Palette.Butter.Lighter(0.4f)));
        // Takes every third bulb, 50 for each group, so that neighbours on the chain belong to
        // different groups and the light can run along it.
        for (var i = group; i < Count; i += BulbGroups)
        {
            var part = MathF.Sqrt((float)i / Count);
            var (sin, cos) = MathF.SinCos(part * Rounds * MathF.Tau);
            // Narrows from 4 at the foot to nearly 0.25 at the top, while the height goes from 1.3
            // to about 11.4.
            var radius = 3.75f * (1 - part) + 0.25f;
            builder.Add(bulb, Matrix4x4.CreateTranslation(cos * radius, 1.3f + part * 10.1f, sin * radius));
        }
        return builder.Build("Bulbs");
    }

    /// <summary>
    /// With a height of zero Bobbing only turns the star.
    /// </summary>
    static SceneObject Star(Color color) => new("Star")
    {
        Components =
        {
            new Bobbing { height = 0, degreesPerSecond = 25 },
            new MeshRenderer { mesh = LootBoxes.Star(0.85f).Tinted(color), material = OwnLight, castsShadow = false },
        },
    };

    static SceneObject Sparkle() => new("Sparkle")
    {
        Components =
        {
            new ParticleSystem
            {
                // The cone is 3.9 wide at its foot, just outside the lowest branches at 3.85, so
                // the sparks are not buried in the tree.
                material = ParticleMaterials.Spark, rate = 55,
                shape = new MeshShape { mesh = Shapes.Cone(3.9f, 11).Standing().Moved(0, 1.2f, 0) },
                startLife = (0.7f, 1.6f), startSpeed = 0.1f, startSize = (0.25f, 0.6f),
                startColors = [Color.White, Palette.Butter, Palette.Gold],
                sizeOverLife = [0, 1, 0],
            },
        },
    };
}
