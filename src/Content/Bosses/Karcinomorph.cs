/*
 * Builds the crab as a tree of named joints whose meshes are combined from simple shapes. Build
 * joins the tree from Model to a voice and to the animator controller that KarcinomorphMoves
 * registers under the same path. Names tie shape and movement together: the clips there address
 * parts such as "CrabBody" by name, so a joint renamed here has to be renamed there as well.
 * Positions count from the parent joint, and meshes are laid out around the joint's own origin,
 * because that is the point about which a part turns.
 */
using Content.Things;
using static Content.Bosses.Limbs;
using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>A crab as large as a house that took a water tower for its shell. It strikes, and it runs people down.</summary>
static class Karcinomorph
{
    /// <summary>
    /// Leg measures from it too: hips sit 0.2 below this height and the feet grow with it, so a
    /// taller crab still stands on the ground.
    /// </summary>
    const float BodyHeight = 2.7f;

    static readonly Color shell = Palette.Terracotta, dark = Palette.Brick.Darker(0.12f), pale = Palette.Butter;

    [Template("Bosses/Karcinomorph")]
    static SceneObject Build() =>
        Monsters.Build("Karcinomorph", Resources.Load<AnimatorController>("Animators/Karcinomorph")!, Model(), (2, 5.5f), (3.2f, 3.8f),
        Roars.Voice("Karcinomorph"));

    /// <summary>
    /// Eyes, tower and arms hang on the body and follow it, while the six legs are its siblings. So
    /// the body can sink, lean and rear up without dragging the feet along.
    /// </summary>
    static SceneObject Model() => new("Model")
    {
        Children =
        {
            Joint("CrabBody", new(0, BodyHeight, 0), Body(), Eye("CrabEyeL", -0.55f), Eye("CrabEyeR", 0.55f), Tower(), BigArm(),
                SmallArm()),
            Enumerable.Range(0, 3).SelectMany(static i => new[] { Leg(i, -1), Leg(i, 1) }),
            Signs.Dust("Casting", 2), Signs.Dust("Charging", 2.6f), Signs.Dying(Palette.Haze),
        },
    };

    /// <summary>
    /// The unit sphere is stretched to 2.5 sideways, 1.15 up but only 0.8 down. The last factor
    /// narrows its depth towards the sides: at p.X = 0.5 it is 1 - 0.12 * 0.25 = 0.97.
    /// </summary>
    static Mesh Body() => Shapes.Combine(
        Shapes.Sphere(1, 14).Bent(static p => new(p.X * 2.5f, p.Y > 0 ? p.Y * 1.15f : p.Y * 0.8f, p.Z * 1.9f * (1 - 0.12f * p.X * p.X)))
            .Colored(static (p, _) => p.Y > 0.1f
                ? Color.Lerp(shell, dark, MathF.Abs(MathF.Sin(p.X * 2.3f) * MathF.Cos(p.Z * 2.1f))) : pale).Faceted(),
        Spikes(), Shapes.Block(1.3f, 0.5f, 0.5f, 0.15f).Moved(0, -0.25f, 1.75f).Tinted(dark),
        Shapes.Cone(0.16f, 0.6f, 6).Turned(150).Moved(-0.35f, -0.5f, 1.95f).Tinted(pale),
        Shapes.Cone(0.16f, 0.6f, 6).Turned(150).Moved(0.35f, -0.5f, 1.95f).Tinted(pale));

    /// <summary>
    /// i runs from -3 to 3, so the spikes mirror about the middle one. That one is pitched by 55
    /// degrees and stands at z 1.72; the outermost have 31 degrees, a yaw of 72 either way and z
    /// 0.82, which follows the curve of the shell.
    /// </summary>
    static Mesh Spikes() => Shapes.Combine([.. Enumerable.Range(-3, 7).Select(static i =>
        Shapes.Cone(0.2f, 0.75f, 6).Turned(55 - MathF.Abs(i) * 8, i * 24).Moved(i * 0.72f, 0.35f, 1.72f - MathF.Abs(i) * 0.3f)
            .Tinted(pale))]);

    /// <summary>
    /// The stalk is 0.9 long and moved up by half of that, so its root lies in the joint and the
    /// eye sways from there. The pupil sticks out of the ball by about 0.05; set further back it
    /// would vanish inside.
    /// </summary>
    static SceneObject Eye(string name, float x) => Joint(name, new(x, 0.6f, 1.55f), Shapes.Combine(
        Shapes.Cylinder(0.1f, 0.9f, 8).Moved(0, 0.45f, 0).Tinted(dark), Shapes.Sphere(0.27f, 10).Moved(0, 1, 0).Tinted(Palette.Ink)),
        Light("Pupil", Shapes.Sphere(0.17f, 8)).At(0, 1.02f, 0.15f));

    /// <summary>
    /// Unlike Joint, it sets a material of its own and casts no shadow, which is why the pupil is a
    /// separate object and not part of the eye's mesh.
    /// </summary>
    static SceneObject Light(string name, Mesh mesh) =>
        new(name) { Components = { new MeshRenderer { mesh = mesh, material = Palette.Ember, castsShadow = false } } };

    /// <summary>It leans as it was torn off: legs in the air, the roof still on.</summary>
    static SceneObject Tower() => Joint("CrabTower", new(0, 0.7f, -0.7f), Shapes.Combine(
        Shapes.Cylinder(1.55f, 2.9f, 14).Moved(0, 1.7f, 0).Tinted(Palette.Wood), Ring(0.7f), Ring(1.7f), Ring(2.7f),
        Shapes.Cone(1.85f, 1.5f, 14).Moved(0, 3.9f, 0).Tinted(Palette.Red), Shapes.Sphere(0.16f, 8).Moved(0, 4.7f, 0).Tinted(Palette.Gold),
        Crafting.Beam(Palette.Iron, new(-1.4f, 0.5f, -0.8f), new(-2.1f, 2.4f, -1.6f), 0.16f),
        Crafting.Beam(Palette.Iron, new(1.4f, 0.4f, -0.8f), new(2.2f, 1.9f, -1.9f), 0.16f),
        Crafting.Beam(Palette.Iron, new(0, 0.4f, -1.5f), new(0.2f, 1.6f, -2.8f), 0.16f)).Turned(-14, 8, 6));

    /// <summary>
    /// Its radius is 0.05 more than the tank's 1.55; at the same radius the hoop would not stand
    /// out from the wood.
    /// </summary>
    static Mesh Ring(float y) => Shapes.Cylinder(1.6f, 0.14f, 14).Moved(0, y, 0).Tinted(Palette.Iron);

    /// <summary>
    /// Arm, claw and pincer form a chain, so turning the arm carries the other two. The pincer's
    /// place is not scaled by the claw's size and has to be changed by hand together with it.
    /// </summary>
    static SceneObject BigArm() => Joint("CrabArmR", new(1.9f, 0, 1), Arm(1),
        Joint("CrabClawR", new(0.9f, 0.1f, 1.4f), Claw(1.35f), Joint("CrabPincerR", new(0, 0.35f, 0.9f), Pincer(1.35f))));

    static SceneObject SmallArm() => Joint("CrabArmL", new(-1.9f, 0, 1), Arm(-1),
        Joint("CrabClawL", new(-0.9f, 0.1f, 1.4f), Claw(0.8f), Joint("CrabPincerL", new(0, 0.2f, 0.55f), Pincer(0.8f))));

    /// <summary>
    /// The beam ends at (side * 0.9, 0.1, 1.4), exactly where BigArm and SmallArm put the claw's
    /// joint. Change one without the other and the claw comes off the arm.
    /// </summary>
    static Mesh Arm(float side) =>
        Shapes.Combine(Shapes.Sphere(0.55f, 8).Tinted(dark).Faceted(), Crafting.Beam(shell, default, new(side * 0.9f, 0.1f, 1.4f), 0.62f));

    /// <summary>
    /// Scaling comes last and so stretches the distances too: the foremost tooth, at 2.4, ends up
    /// at 3.24 on the big claw and at 1.92 on the small one.
    /// </summary>
    static Mesh Claw(float size) => Shapes.Combine(
        Shapes.Sphere(1, 10).Scaled(0.72f, 0.62f, 1.05f).Moved(0, 0, 0.7f).Colored(static (p, _) => p.Y > 0 ? shell : dark).Faceted(),
        Shapes.Cone(0.42f, 1.7f, 7).Turned(90).Scaled(0.8f, 1, 1).Moved(0, -0.25f, 2).Tinted(pale),
        Tooth(1.6f), Tooth(2), Tooth(2.4f)).Scaled(size);

    static Mesh Tooth(float z) => Shapes.Cone(0.1f, 0.3f, 5).Moved(0, -0.02f, z).Tinted(Palette.Chalk);

    /// <summary>
    /// The ball at the origin is the hinge and the cone reaches forward from it, so a negative
    /// pitch lifts the tip and opens the claw.
    /// </summary>
    static Mesh Pincer(float size) => Shapes.Combine(
        Shapes.Cone(0.4f, 2, 7).Turned(90).Scaled(0.8f, 0.8f, 1).Moved(0, 0, 0.9f).Tinted(dark),
        Shapes.Sphere(0.4f, 8).Tinted(shell).Faceted()).Scaled(size);

    /// <param name="side">-1 for left, 1 for right.</param>
    static SceneObject Leg(int number, float side)
    {
        // From front to back the hips stand at 0.7, -0.25 and -1.2.
        var z = 0.7f - number * 0.95f;
        // Counted from the hip. The front knee points straight out, the ones behind it 0.25 and
        // 0.5 backwards.
        Vector3 knee = new(side * 1.9f, 1.1f, -0.25f * number);
        // Counted from the knee. The heights cancel out: hip 2.5, knee 1.1 above it, foot 3.6
        // below that, so the tip touches 0.
        var foot = new Vector3(side * 1.1f, -BodyHeight - 0.9f, 0);
        return Joint(LegName(number, side), new(side * 2, BodyHeight - 0.2f, z),
            Shapes.Combine(Crafting.Beam(shell, default, knee, 0.42f), Shapes.Sphere(0.32f, 8).Moved(knee.X, knee.Y, knee.Z).Tinted(dark)),
            Joint(LegName(number, side) + "Foot", knee, Spike(foot)));
    }

    /// <summary>From the knee to the ground.</summary>
    static Mesh Spike(Vector3 to) => Shapes.Cylinder(0.27f, to.Length(), 7, 0.05f).Moved(0, to.Length() / 2, 0)
        .Transformed(Matrix4x4.CreateFromQuaternion(Maths.FromTo(Vector3.UnitY, to)))
        .Colored((p, _) => Color.Lerp(dark, pale, p.Length() / to.Length()));

    /// <summary>
    /// Number 0 with side -1 gives "CrabLeg0L". The clips get their track names from here as well,
    /// so both stay in step.
    /// </summary>
    public static string LegName(int number, float side) => $"CrabLeg{number}{(side < 0 ? 'L' : 'R')}";
}
