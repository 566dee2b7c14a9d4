/*
 * Builds the shark as an animated template: a trunk with tail and jaw as joints below it, a marker
 * called CenterPoint, and the blood, jet and foam that its QvSharkController sets off. Build puts
 * the parts together from meshes that look along +z. The names of the joints and of CenterPoint
 * have to match the tracks that SharkMoves animates, and the controller it loads is the one
 * SharkMoves makes. Jet and foam are children of the shark, while the blood is only handed to the
 * controller.
 */
using Content.Effects;
using static Content.Bosses.Limbs;
using static Content.Things.Placing;
using Engine.Particles.Emitters;

namespace Content.Sharks;

/// <summary>Five metres of teeth. Its place is that of its victim's feet; the surface is somewhat above them.</summary>
static class Shark
{
    /// <summary>
    /// Jet and foam sit here and 0.05 above it, at 1.65 and 1.7.
    /// </summary>
    const float Surface = 1.65f;

    /// <summary>Victims hang so far below the centre point.</summary>
    const float Hanging = 15;

    static readonly Color skin = Palette.Slate, belly = Palette.Chalk;

    [Template("Animals/Shark")]
    static SceneObject Build()
    {
        // Both are made beforehand because each is needed twice: as a child, and for the particle
        // system inside it that the controller plays.
        var (jet, ground) = (Jet(), Foam());
        return new("Shark")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new Animator { controller = Resources.Load<AnimatorController>("Animators/Shark")!, rootMotion = false },
                new QvSharkController
                {
                    bloodParticles = Blood(), waterJetParticles = jet.Find<ParticleSystem>(),
                    waterBackGroundParticles = ground.Find<ParticleSystem>(),
                    sharkAttackSound = [Clip("Bosses/Twinsting/Growl")], splashWaterSound = [Clip("Movement/Splash")],
                    chramstSound = [Clip("Bosses/Munch")],
                },
            },
            Children =
            {
                Joint("SharkBody", default, Trunk(),
                    Joint("SharkTail", new(0, 0, -1.5f), Tail()), Joint("SharkJaw", new(0, -0.3f, 1.25f), Jaw())),
                new SceneObject("CenterPoint").At(0, Hanging, 0), jet, ground,
            },
        };
    }

    /// <summary>
    /// Names are given from below the folder: "Movement/Splash" loads "Sounds/Movement/Splash".
    /// </summary>
    static AudioClip Clip(string name) => Resources.Load<AudioClip>("Sounds/" + name)!;

    /// <summary>
    /// Bent makes the sphere wider towards the nose: the factor for x is 0.62 + 0.14 = 0.76 at z 1
    /// and 0.48 at z -1. The z² term lifts both ends, and z is stretched last to 2.3. Colour comes
    /// after the bending, so the belly begins at -0.1 of the finished shape. The upper teeth belong
    /// to the trunk and stay still when the jaw opens.
    /// </summary>
    static Mesh Trunk() => Shapes.Combine(
        Shapes.Sphere(1, 16).Bent(static p => new(p.X * (0.62f + 0.14f * p.Z), p.Y * (0.66f + 0.12f * p.Z) + 0.1f * p.Z * p.Z, p.Z * 2.3f))
            .Colored(static (p, _) => p.Y < -0.1f ? belly : skin).Faceted(),
        Fin(1.15f, 1).Moved(0, 0.55f, 0.1f), Fin(1.2f, 0.8f).Turned(roll: 112).Moved(-0.45f, -0.2f, 0.6f),
        Fin(1.2f, 0.8f).Turned(roll: -112).Moved(0.45f, -0.2f, 0.6f),
        Shapes.Sphere(0.08f, 8).Moved(0.44f, 0.2f, 1.5f).Tinted(Palette.Ink),
        Shapes.Sphere(0.08f, 8).Moved(-0.44f, 0.2f, 1.5f).Tinted(Palette.Ink),
        Teeth(180).Moved(0, -0.28f, 1.25f));

    /// <summary>
    /// Modelled from the joint at the origin back to the flukes at z -1.1, so that a turn of the
    /// joint swings all of it.
    /// </summary>
    static Mesh Tail() => Shapes.Combine(
        Shapes.Cylinder(0.32f, 1.3f, 8, 0.1f).Turned(-90).Tinted(skin).Faceted(),
        Fin(1.3f, 0.7f).Turned(-20).Moved(0, 0, -1.1f), Fin(0.8f, 0.6f).Turned(-20, 0, 180).Moved(0, 0, -1.1f));

    /// <summary>
    /// Its origin lies 0.02 below that of the upper teeth, so both rows follow the same arc and
    /// meet when the jaw shuts.
    /// </summary>
    static Mesh Jaw() => Shapes.Combine(Shapes.Sphere(0.42f, 10).Scaled(0.85f, 0.3f, 1.3f).Moved(0, -0.1f, 0.4f).Tinted(belly), Teeth(0));

    /// <summary>Upright, swept back.</summary>
    static Mesh Fin(float height, float length) =>
        Shapes.Extrusion([new(-length / 2, 0), new(length / 2, 0), new(-length * 0.45f, height), new(-length * 0.7f, height)], 0.07f)
            .Turned(0, -90).Tinted(skin.Darker(0.15f));

    static Mesh Teeth(float pitch) => Shapes.Combine([.. Enumerable.Range(0, 9).Select(i =>
    {
        // Angles run from -1.44 to 1.44 radians around the middle tooth, i = 4. That one stands
        // foremost at z 0.8, the outermost at x ±0.32 and z 0.37, which gives an arc open to the
        // back. The pitch is applied before the move and so tips each cone, not the row.
        var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
        return Shapes.Cone(0.045f, 0.17f, 4).Turned(pitch).Moved(sin * 0.32f, 0, cos * 0.5f + 0.3f).Tinted(Color.White);
    })]);

    /// <summary>Where the victim is, not where it is made.</summary>
    static SceneObject Blood() => new("Blood in the water")
    {
        Children =
        {
            new SceneObject("Cloud")
            {
                // The cloud hangs 14 below its root: a root at the height of CenterPoint, 15, puts
                // it 1 above the shark's origin.
                Components =
                {
                    new ParticleSystem
                    {
                        material = ParticleMaterials.Smoke, loop = false, duration = 0.9f, rate = 45,
                        shape = new SphereShape { radius = 0.6f },
                        startLife = (1.2f, 2), startSpeed = (0.6f, 2.2f), startSize = (0.4f, 1), startTurn = (0, 360),
                        startColors = [Palette.Red.Darker(0.35f) with { A = 0.7f }],
                        drag = 1.5f, sizeOverLife = [0.5f, 1.5f, 2], colorOverLife = [Color.White, Color.White with { A = 0 }],
                    },
                },
            }.At(0, 1 - Hanging, 0),
        },
    };

    /// <summary>
    /// With a rate of 0 only the two bursts emit, 120 and 70 droplets; the second, at 0.12 s, has
    /// to stay within the duration of 0.4 s.
    /// </summary>
    static SceneObject Jet() => Fleeting.Part("Jet", new ParticleSystem
    {
        material = ParticleMaterials.Droplet, playOnEnable = false, loop = false, duration = 0.4f, rate = 0,
        bursts = [new(120), new(70, Time: 0.12f)],
        shape = new ConeShape { radius = 0.9f, angle = 30, axis = Vector3.UnitY }, startLife = (0.8f, 1.5f), startSpeed = (4, 9),
        startSize = (0.05f, 0.15f),
        startColors = [Palette.Haze, Palette.Chalk, Color.White], gravity = 1, streak = 0.04f,
    }).At(0, Surface, 0);

    /// <summary>
    /// An angle of 88 around the upward axis sends the foam out almost level, and 1.4 s at 40 a
    /// second make about 56 puffs.
    /// </summary>
    static SceneObject Foam() => Fleeting.Part("Foam", new ParticleSystem
    {
        material = ParticleMaterials.Smoke, playOnEnable = false, isFlat = true, loop = false, duration = 1.4f, rate = 40,
        shape = new ConeShape { radius = 1, angle = 88, axis = Vector3.UnitY }, startLife = (1, 1.8f), startSpeed = (0.8f, 2.4f),
        startSize = (0.6f, 1.3f),
        startTurn = (0, 360), startColors = [Palette.Chalk with { A = 0.7f }], drag = 1.2f, sizeOverLife = [0.5f, 1.4f],
        colorOverLife = [Color.White, Color.White with { A = 0 }],
    }).At(0, Surface + 0.05f, 0);
}
