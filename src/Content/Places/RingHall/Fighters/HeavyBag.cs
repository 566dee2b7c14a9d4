/*
 * Builds a bag whose own origin is the hook: mesh, collider and centre of mass all lie below it,
 * so the ball joint swings the whole bag about that point. TakePunch turns a blow into an impulse
 * on the same body.
 */
using static Content.Things.Crafting;

namespace Content.Places.RingHall.Fighters;

/// <summary>Hangs from a chain. Blows and people who walk into it set it swinging.</summary>
sealed class HeavyBag : Component, IPunched
{
    /// <summary>
    /// The bag's middle lies 1.3 + 1.25 / 2 = 1.925 below the hook and its lower end 2.55. Mesh,
    /// collider and centre of mass all reckon with these, so they stay in step.
    /// </summary>
    const float Chain = 1.3f, Length = 1.25f, Radius = 0.2f, Mass = 45;

    /// <summary>Newton seconds of a good blow.</summary>
    const float Blow = 60;

    /// <summary>Its object is the hook above.</summary>
    public static SceneObject Build(Color leather) => new("Heavy bag")
    {
        Components =
        {
            new MeshRenderer { mesh = Model(leather), castsShadow = false },
            new CapsuleCollider { center = new(0, -Chain - Length / 2, 0), radius = Radius, height = Length },
            new Body { mass = Mass, centerOfMass = new(0, -Chain - Length / 2, 0), angularDrag = 0.7f, movesSmoothly = true },
            new BallJoint { swing = 40 }, new HeavyBag(),
        },
    };

    /// <summary>
    /// Strikes 1.3 + 1.25 * 0.4 = 1.8 below the hook, just above the centre of mass. The point is
    /// given in the bag's own space, so it follows the swing.
    /// </summary>
    public void TakePunch(Vector3 push) =>
        Find<Body>()!.AddForceAt(push * Blow, Transform.TransformPoint(new(0, -Chain - Length * 0.4f, 0)), ForceMode.Impulse);

    /// <summary>
    /// The two bands are 0.012 wider than the leather, or they would vanish inside it.
    /// </summary>
    static Mesh Model(Color leather) => Shapes.Combine(
        Beam(Palette.Steel, default, new(0, -Chain, 0), 0.035f),
        Shapes.Capsule(Radius, Length, 12).Moved(0, -Chain - Length / 2, 0).Tinted(leather),
        Shapes.Pipe(Radius + 0.012f, Radius, 0.1f, 12).Moved(0, -Chain - 0.3f, 0).Tinted(Palette.Chalk),
        Shapes.Pipe(Radius + 0.012f, Radius, 0.06f, 12).Moved(0, -Chain - Length + 0.3f, 0).Tinted(Palette.Ink));
}
