/*
 * Supplies the effects component of a wheel, either with a skid trail alone or with tyre smoke as
 * well. Both ways load the trail from the path under which Mark is registered as a template, so
 * the two must agree. The caller puts the returned component on the wheel itself, while Smoking
 * has already hung the smoke below it.
 */
using Engine.Particles.Emitters;

namespace Content.Vehicles.Assembly;

/// <summary>What a sliding tyre leaves on the road and in the air.</summary>
static class SkidMarks
{
    const string Path = "Vehicles/SkidMark";

    public static WheelEffects Of() => new() { SkidTrailPrefab = Resources.Load<SceneObject>(Path) };

    /// <summary>With smoke, which hangs on the wheel.</summary>
    public static WheelEffects Smoking(SceneObject wheel)
    {
        var effects = Of();
        effects.skidParticles = Smoke();
        wheel.Children.Add(new SceneObject("Tyre smoke") { Components = { effects.skidParticles } });
        return effects;
    }

    /// <summary>Below the smoke.</summary>
    static readonly Material rubber = new() { Name = "Rubber", blend = BlendMode.Transparent, queue = -1, decal = true };

    [Template(Path)]
    static SceneObject Mark() => new("Skid mark")
    {
        Components =
        {
            new TrailRenderer
            {
                material = rubber, life = 10, flat = true, step = 0.3f, startWidth = 0.2f, endWidth = 0.2f, castsShadow = false,
                startColor = Palette.Ink with { A = 0.5f }, endColor = Palette.Ink with { A = 0 },
            },
        },
    };

    /// <summary>
    /// Driving adds to the steady rate: at 20 metres a second it is 16 + 1.5 × 20 = 46 puffs a
    /// second. At a mean life of 0.8 seconds some 37 hang in the air, well below the cap of 80.
    /// </summary>
    static ParticleSystem Smoke() => new()
    {
        material = ParticleMaterials.Smoke, playOnEnable = false, maxCount = 80,
        rate = 16, ratePerMetre = 1.5f, shape = new SphereShape { radius = 0.1f, half = Vector3.UnitY },
        startLife = (0.5f, 1.1f), startSpeed = (0.3f, 0.9f), startSize = (0.3f, 0.55f), startTurn = (0, 360), spin = (-40, 40),
        startColors = [Palette.Chalk with { A = 0.4f }, Palette.Concrete with { A = 0.35f }],
        drag = 1.5f, gravity = -0.04f, sizeOverLife = [0.5f, 1.5f, 2.4f], colorOverLife = [Color.White, Color.White with { A = 0 }],
    };
}
