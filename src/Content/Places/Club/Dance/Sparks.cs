/*
 * Makes three particle systems for the screens: a single burst, a fire and splinters. None plays
 * when it is enabled, so whoever holds one has to start it. Sizes and speeds are small because
 * OnGlass keeps the particles one metre before the camera.
 */
using Engine.Particles.Emitters;

namespace Content.Places.Club.Dance;

/// <summary>What flies from the screen when something succeeds, burns or breaks. In metres before the eye.</summary>
static class Sparks
{
    public static ParticleSystem Burst(Color color) => new()
    {
        playOnEnable = false, loop = false, duration = 0.3f, rate = 0, bursts = [new(26)], castsShadow = false,
        shape = new SphereShape { radius = 0.02f }, startLife = (0.25f, 0.5f), startSpeed = (0.25f, 0.9f), startSize = (0.008f, 0.02f),
        startColors = [color, Color.White, color.Lighter(0.4f)], drag = 3, gravity = 0.06f, sizeOverLife = [1, 0.8f, 0],
    };

    /// <summary>
    /// Strength scales the rate and the top speed: 1 gives a rate of 34 and speeds up to 0.2, 3
    /// gives 102 and 0.6. Without world space the flames go along when OnGlass moves them.
    /// </summary>
    public static ParticleSystem Fire(float strength) => new()
    {
        playOnEnable = false, duration = 1, rate = 34 * strength, castsShadow = false, worldSpace = false,
        shape = new BoxShape { size = new(0.08f, 0.01f, 0.01f), axis = Vector3.UnitY },
        startLife = (0.3f, 0.6f), startSpeed = (0.1f, 0.2f * strength),
        startSize = (0.03f, 0.06f), startColors = [Palette.Orange with { A = 0.8f }, UiStyle.Primary with { A = 0.8f }, ClubColors.Pink],
        gravity = -0.03f, sizeOverLife = [0.6f, 1, 0], colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    };

    public static ParticleSystem Splinters() => new()
    {
        playOnEnable = false, loop = false, duration = 0.4f, rate = 0, bursts = [new(18)], castsShadow = false,
        shape = new SphereShape { radius = 0.03f }, startLife = (0.4f, 0.7f), startSpeed = (0.15f, 0.5f), startSize = (0.006f, 0.016f),
        startColors = [UiStyle.Danger, UiStyle.Danger.Darker(0.4f)], gravity = 0.16f, drag = 1, sizeOverLife = [1, 1, 0],
    };
}
