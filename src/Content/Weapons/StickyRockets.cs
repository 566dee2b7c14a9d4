/*
 * Builds, once, the rocket that sticks to cars and people and the see-through yellow shape that
 * previews its place. Both show the same mesh, so the preview matches what will sit there. Static
 * members are set in the order they are written, so model has to stay above Rocket and Preview, or
 * both would be built without a mesh.
 */
using Content.Weapons.Models;
using Engine.Particles.Emitters;

namespace Content.Weapons;

/// <summary>Small motors for cars and people, and the shine that shows where one would sit.</summary>
static class StickyRockets
{
    /// <summary>Half the size of one that is fired. The nose is in what it sits on.</summary>
    static readonly Mesh model = Thrown.Rocket.Scaled(0.6f, 0.6f, 0.6f).Turned(yaw: 180).Moved(0, 0, 0.12f);

    public static StickyRocket Rocket { get; } = Build().Find<StickyRocket>()!;

    public static SceneObject Preview { get; } = new("RocketPreview")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = model, castsShadow = false,
                material = new()
                {
                    Name = "Rocket preview", color = Palette.Yellow with { A = 0.55f }, glow = 1, blend = BlendMode.Transparent
                },
            },
        },
    };

    static SceneObject Build()
    {
        // Charge makes a new Damage on each call, so the two changes on the next line leave fired
        // rockets as they are.
        var charge = Shots.Charge(220, radius: 6);
        (charge.HitedActive, charge.TimeActive) = (false, 1.5f);
        return new("StickyRocket")
        {
            Tag = Tags.Bullet, Layer = Layers.IgnoreRaycast,
            Components =
            {
                new WeaponInfo { gunType = GunType.StickyRocket }, new MeshRenderer { mesh = model }, charge,
                new StickyRocket { thrustForceOnCars = 9000 },
                new AudioSource
                {
                    clip = Resources.Load<AudioClip>("Sounds/Elements/Fire"), loop = true, spatialBlend = 1, pitch = 1.6f, minDistance = 5
                },
            },
            Children = { Jet() },
        };
    }

    /// <summary>
    /// The mesh is turned by 180 degrees, so its nose lies towards negative z and the flame comes
    /// out at positive z.
    /// </summary>
    static SceneObject Jet() => new("Jet")
    {
        Transform = { LocalPosition = new(0, 0, 0.28f) },
        Components =
        {
            new ParticleSystem
            {
                // Doesn't start on enable, so a rocket that only sits there shows no flame until
                // the jet is played.
                material = ParticleMaterials.Flame, playOnEnable = false, rate = 60, shape = new ConeShape { radius = 0.03f, angle = 9 },
                startLife = (0.15f, 0.35f), startSpeed = (4, 8), startSize = (0.16f, 0.28f), startTurn = (0, 360),
                sizeOverLife = [0.7f, 1, 1.4f],
                colorOverLife = [Palette.Yellow.Lighter(0.5f), Palette.Orange, Palette.Slate with { A = 0 }],
            },
        },
    };
}
