/*
 * Builds the player's camera, with the listener and the ball thrower on it, and the template of
 * the ball that the thrower is given.
 */
namespace Content.Yard;

/// <summary>The player's eye, and what it can throw.</summary>
static class YardPlayer
{
    public static SceneObject Build() => new("Player's eye")
    {
        Tag = Tags.MainCamera,
        Components =
        {
            new Camera { farClip = 300 },
            new AudioListener(),
            new ChaseCamera(),
            new BallThrower { ball = Resources.Load<SceneObject>("Yard/Ball") },
        },
    };

    /// <summary>
    /// Build loads the ball by this same path, so both strings must change together.
    /// </summary>
    [Template("Yard/Ball")]
    static SceneObject Ball() => new("Ball")
    {
        Layer = Layers.Impact,
        Components =
        {
            new MeshRenderer { mesh = ballMesh },
            new SphereCollider { radius = 0.24f, material = new PhysicsMaterial { bounciness = 0.45f } },
            new Body { mass = 22, angularDrag = 0.4f, movesSmoothly = true },
            new KnockSound { clip = Resources.Load<AudioClip>("Sounds/Fighting/Kick"), softest = 2, hardest = 20 },
        },
    };

    /// <summary>
    /// The sphere has the collider's radius of 0.24. The red band reaches 0.245, so it stands out a
    /// little instead of vanishing inside the sphere.
    /// </summary>
    static readonly Mesh ballMesh = Shapes.Combine(
        Shapes.Sphere(0.24f, 14).Tinted(Palette.Chalk),
        Shapes.Pipe(0.245f, 0.1f, 0.1f, 20).Tinted(Palette.Red));
}
