/*
 * Sets up the looping sounds of the hall and synthesises two of them, murmur and slot machines;
 * the music comes from HouseBand. Build is for the open hall, Behind leaves out the slot machines
 * and takes the distant band. Source loads a clip by path, and that path has to match the Asset
 * attribute on the method that records it.
 */
using Content.Music;
using Engine.Sound.Synthesis;
using static Content.Things.Placing;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.Casino.Rooms;

/// <summary>Many people in a good mood, and luck that rings now and then.</summary>
static class HallSounds
{
    public static SceneObject Build() => new("Sounds")
    {
        Children =
        {
            HouseBand.OnStage().At(-2, 2, Stage.Middle - 3), Source("Murmur", "Places/Casino/Murmur", 0.5f, spatial: 0),
            Source("Slot machines", "Places/Casino/Slots", 0.35f, spatial: 1).At(-14.5f, 1.4f, -3),
        },
    };

    /// <summary>For somebody who only has eyes for one table.</summary>
    public static SceneObject Behind() => new("Sounds") { Children = { HouseBand.FarAway(),
        Source("Murmur", "Places/Casino/Murmur", 0.35f, spatial: 0) } };

    /// <summary>
    /// A spatial of 0 sounds the same everywhere, as the murmur does; 1 makes the source fade with
    /// distance from its place, from 4 m on.
    /// </summary>
    static SceneObject Source(string name, string clip, float volume, float spatial) => new(name)
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>(clip), volume = volume, loop = true, playOnEnable = true,
                spatialBlend = spatial, minDistance = 4, maxDistance = 30 },
        },
    };

    /// <summary>
    /// People 1 to 8 on one channel and 30 to 37 on the other: no voice is shared, which makes the
    /// crowd wide.
    /// </summary>
    [Asset("Places/Casino/Murmur")]
    static AudioClip Murmur() => Recording.StereoLoop("Murmur", 14, Voices(1), Voices(30), loudness: 0.5f);

    /// <summary>
    /// The last jingle begins its last note at 8.1 + 3 * 0.12 = 8.46 s, leaving it time to die away
    /// before the loop ends at 12.
    /// </summary>
    [Asset("Places/Casino/Slots")]
    static AudioClip Slots() => Recording.Loop("Slots", 12,
        Jingle(0.5f, 523, 659, 784, 1047) + Jingle(4.2f, 659, 784, 988, 784) + Jingle(8.1f, 784, 880, 1047, 1319)
        + Crackle(14, 3).BandPass(3800, 14).Swell(5, 7) * 8, loudness: 0.3f);

    /// <summary>Each speaks in syllables and sentences of its own, through a throat of its own.</summary>
    static Tone Voices(int seed) => Enumerable.Range(seed, 8).Select(Voice).Aggregate((all, next) => all + next)
        .LowPass(2400).Room(0.55f, 0.4f);

    /// <summary>
    /// The number of the person settles pitch, throat and rhythm, so a recording comes out the same
    /// each time. With step 0.618, person 1 gets a pitch of 95 + 135 * 0.618, about 178, and person
    /// 2 wraps round to 0.236 and about 127.
    /// </summary>
    static Tone Voice(int person)
    {
        // Spread out by steps that never meet again.
        float Between(float from, float to, float step) => from + (to - from) * (person * step % 1);
        // Two band-passes shape the throat. Then a quick tremolo cuts the sound into syllables and
        // a slow one into sentences.
        var breath = Saw(Between(95, 230, 0.618f)).Vibrato(Between(0.4f, 0.9f, 0.37f), 3) * 0.4f + Noise(person) * 0.8f;
        return (breath.BandPass(Between(420, 720, 0.71f), 3) + breath.BandPass(Between(1100, 1900, 0.29f), 4) * 0.35f)
            .Tremolo(Between(2.6f, 4.6f, 0.43f), 0.95f, Between(0, 1, 0.83f))
            .Tremolo(Between(0.15f, 0.45f, 0.53f), 1, Between(0, 1, 0.618f));
    }

    /// <summary>
    /// Notes follow each other by 0.12 s and ring on over one another. At least one is needed,
    /// since Aggregate throws on an empty sequence.
    /// </summary>
    static Tone Jingle(float start, params float[] notes) =>
        notes.Select((note, i) => (Sine(note) + Sine(note * 2) * 0.3f).Decay(0.5f).At(start + i * 0.12f))
            .Aggregate((all, next) => all + next);
}
