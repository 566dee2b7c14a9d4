/*
 * Small builders from which the powers assemble their looks: a timed effect, a voice, a flash, a
 * ripple, a set of bolts. They return new objects, so results can be placed, nested and changed
 * without touching one another. Most hand back a SceneObject ready to go among Children, and At
 * can be chained onto any of them to place it.
 */
using static Content.Effects.Fleeting;

namespace Content.Powers;

/// <summary>How the looks of powers are put together.</summary>
static class Looks
{
    /// <summary>Shown by a power for a while, with a sound that is heard over the whole street.</summary>
    public static SceneObject Once(string name, float seconds, string sound, params SceneObject[] parts) => new(name)
    {
        Components = { new GameplayEffect { deactivationTime = seconds }, Voice(sound) }, Children = { parts },
    };

    /// <summary>
    /// Takes the name below Sounds/Powers, so "WardHum" loads Sounds/Powers/WardHum. It plays on
    /// enable: put it on an object that is switched off and it is silent until that object is
    /// activated.
    /// </summary>
    public static AudioSource Voice(string sound, bool loop = false) => new()
    {
        clip = Resources.Load<AudioClip>($"Sounds/Powers/{sound}"), loop = loop, playOnEnable = true, spatialBlend = 1, minDistance = 9,
        maxDistance = 160,
    };

    public static SceneObject Flash(Color color, float intensity, float range, float seconds) =>
        Part("Flash", new Light { color = color, intensity = intensity, range = range }, new FlashingLight { duration = seconds });

    /// <summary>Runs out over the ground.</summary>
    public static SceneObject Ripple(Color color, float radius, float seconds, float delay = 0) => Part("Ripple", new ParticleSystem
    {
        material = Effects.EffectPictures.Ring, isFlat = true, loop = false, duration = 0.1f + delay, rate = 0,
        bursts = [new(1, Time: delay)],
        startLife = seconds, startSpeed = 0, startSize = radius * 2, startColors = [color], sizeOverLife = [0.05f, 0.6f, 0.85f, 1],
        colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    });

    /// <summary>
    /// Sets position and rotation together. Leaving out the angles therefore turns the part back to
    /// zero, so a rotation given earlier is lost.
    /// </summary>
    public static SceneObject At(this SceneObject part, float x, float y, float z, float pitch = 0, float yaw = 0)
    {
        part.Transform.SetLocalPose(new(x, y, z), Maths.Euler(pitch, yaw));
        return part;
    }

    /// <summary>
    /// Overwrites the bolts of the lightning passed in, so use a new one per call. The same
    /// renderers go to it and into the scene object, where it can move what is seen. A count of
    /// zero gives no bolts; a negative one throws.
    /// </summary>
    public static SceneObject Bolts(int count, float width, Lightning lightning)
    {
        lightning.bolts = [.. Enumerable.Range(0, count).Select(_ => new LineRenderer
        {
            material = new Material { Name = "Lightning", glow = 1, blend = BlendMode.Transparent, haze = false }, startWidth = width,
            endWidth = width * 0.4f,
            startColor = Color.White, endColor = Palette.Violet.Lighter(0.6f), castsShadow = false,
        })];
        return Part("Bolts", [.. lightning.bolts, lightning]);
    }
}
