/*
 * Holds the two powers of a mech, which nobody learns: their sheets are made directly and not
 * through Learned, so Skill stays null and no icon is set. PowerSheet.All still finds them by
 * their asset path, and Order from 900 on puts them behind the learned ones. The landing is built
 * here, while the shield's template, Powers/AbsorbShield, is in ShieldBarrier. The blow uses the
 * same AbilityShockWave component as the hero's shock wave, with a child likewise named Blast.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Powers;

/// <summary>What is built into a mech: the blow with which it lands, and a field that swallows the first hits.</summary>
static class MechPowers
{
    /// <summary>
    /// One number for the sheet, the explosion and the ripples, so that what is seen reaches as far
    /// as what strikes.
    /// </summary>
    const float Radius = 13;

    [Asset("PowerSheets/MechLanding")]
    static PowerSheet Landing() =>
        new() { Order = 900, Power = new() { id = "mechLanding", templatePath = "Powers/MechLanding", duration = 2.2f, radius = Radius } };

    [Asset("PowerSheets/MechShield")]
    static PowerSheet Shield() => new() { Order = 910, Power = new() { id = "mechShield", templatePath = "Powers/AbsorbShield" } };

    /// <summary>
    /// Keep the child's name and its place below the root in step with ShockWave, as both templates
    /// serve the same component.
    /// </summary>
    [Template("Powers/MechLanding")]
    static SceneObject Build() => new("Landing")
    {
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 14, maxDistance = 200 },
            new AbilityShockWave { ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Slam") },
        },
        Children =
        {
            new SceneObject("Blast")
            {
                // Explosion, ripples, flash and dust all wait for this object to be activated, so
                // their delays count from the blow and not from the spawn.
                Active = false,
                Components =
                {
                    new ProgressiveExplosion
                    {
                        // At a speed of 26 the front needs 0.5 s for the 13 m, just as long as the
                        // first ripple takes to run out. Change speed, radius or ripple time
                        // together, or the ring and the push drift apart.
                        Radius = Radius, Speed = 26, Damage = 160, Force = 26, VehicleMassMod = 2, VerticalOffset = -4,
                        IsAllowedDetectFragmentablePart = true, IsAllowedDetectVegetation = true,
                    },
                },
                Children =
                {
                    Looks.Ripple(Palette.Sand with { A = 0.9f }, Radius, 0.5f),
                    Looks.Ripple(Color.White with { A = 0.8f }, Radius * 0.7f, 0.5f, delay: 0.1f),
                    Looks.Flash(Palette.Orange, 2.5f, 14, 0.35f),
                    Part("Dust", new ParticleSystem
                    {
                        material = ParticleMaterials.Smoke, loop = false, duration = 0.3f, rate = 0, bursts = [new(46)],
                        shape = new SphereShape { radius = 1.6f, half = Vector3.UnitY },
                        startLife = (0.9f, 2), startSpeed = (8, 18), startSize = (1.4f, 2.8f), startTurn = (0, 360),
                        startColors = [Palette.Sand with { A = 0.5f }, Palette.Concrete with { A = 0.5f }],
                        drag = 2.6f, gravity = 0.03f, sizeOverLife = [0.6f, 1.3f, 1.8f],
                        colorOverLife = [Color.White, Color.White with { A = 0 }],
                    }),
                },
            },
        },
    };
}
