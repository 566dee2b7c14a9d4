/*
 * Builds a round, soft patch and a controller that is given the hips of a person and the layers to
 * look for ground on. Patch draws the mesh once, and all shadows share it and its material. The
 * person must already have a skeleton, and the caller has to place the returned object in the
 * scene.
 */
namespace Content.People;

/// <summary>The dark patch around someone's feet. Without it people seem to float where the sun throws no shadows.</summary>
static class GroundShadow
{
    const int Corners = 16;

    /// <summary>From the middle outwards: radius in metres, darkness.</summary>
    static readonly (float Radius, float Alpha)[] rings = [(0, 0.6f), (0.2f, 0.48f), (0.34f, 0.18f), (0.48f, 0)];

    /// <summary>
    /// Must stay below rings: static fields are set from top to bottom, and Patch reads them.
    /// </summary>
    static readonly Mesh patch = Patch();
    static readonly Material dark = new() { blend = BlendMode.Transparent, decal = true, queue = 8 };

    public static SceneObject Build(SceneObject person)
    {
        var shadow = new SceneObject("Patch") { Components = { new MeshRenderer { mesh = patch, material = dark } } };
        return new("Ground shadow")
        {
            Transform = { LocalPosition = new(0, 0.2f, 0) },
            Components =
            {
                new FakeShadowController
                {
                    shadow = shadow.Transform, shadowRenderer = shadow.Find<MeshRenderer>()!, groundOffset = 0.025f, besideSun = 0.6f,
                    body = HumanSkeleton.BonesBelow(person)[(int)HumanBone.Hips].Transform,
                    mask = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy),
                },
            },
            Children = { shadow },
        };
    }

    static Mesh Patch()
    {
        var builder = new MeshBuilder();
        // The first ring has radius 0, so its 16 points coincide in the middle.
        foreach (var (radius, alpha) in rings)
        {
            builder.Color = new(0, 0, 0, alpha);
            for (var corner = 0; corner < Corners; corner++)
            {
                var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Corners);
                builder.Vertex(new(sin * radius, 0, cos * radius), Vector3.UnitY);
            }
        }
        for (var inner = 0; inner < Corners * (rings.Length - 1); inner++)
        {
            // The last corner goes back to the first of its own ring: 15 is followed by 0, and 31
            // by 16.
            var next = inner % Corners == Corners - 1 ? inner + 1 - Corners : inner + 1;
            builder.Face(inner, inner + Corners, next).Face(next, inner + Corners, next + Corners);
        }
        return builder.Build("Ground shadow");
    }
}
