using System.Runtime.InteropServices;
using Engine.Sound.Synthesis;

namespace Content.Music;

/// <summary>Plays a song instrument by instrument, balances them by ear and mixes them into stereo.</summary>
static class Studio
{
    /// <summary>Seconds after the last bar.</summary>
    public const float Ringing = 3.5f;

    /// <summary>Seconds by which hands miss the beat.</summary>
    const float Looseness = 0.006f;

    /// <param name="progress">Is told how much is done, 0 to 1, on the thread that records.</param>
    public static void Record(Song song, float[] stereo, Action<float>? progress = null)
    {
        var length = stereo.Length / 2;
        var samples = length + (song.GoesRound ? (int)(Ringing * Mixer.Rate) : 0);
        var (left, right, room) = (new float[samples], new float[samples], new float[samples]);
        var push = new Pump(song, samples);
        Instrument[] band = [.. song.Form.SelectMany(section => section.Instruments).Distinct()];
        for (var i = 0; i < band.Length; i++)
        {
            var instrument = band[i];
            progress?.Invoke((float)i / band.Length);
            var track = Play(song, instrument, samples);
            if (instrument.Ducks > 0)
                push.Apply(track, instrument.Ducks);
            Place(track, instrument, Loudness.Gain(instrument.Level - Loudness.Of(track)), left, right, room);
        }
        AddRoom(left, room, song.Room, spread: 0);
        AddRoom(right, room, song.Room, spread: 23);
        for (var i = 0; i < samples; i++)
        {
            stereo[i % length * 2] += left[i];
            stereo[i % length * 2 + 1] += right[i];
        }
        Mastering.Finish(stereo, song.Loudness);
    }

    /// <summary>Seconds in which a note that still rings is taken away without a click.</summary>
    const float LastFade = 0.03f;

    static float[] Play(Song song, Instrument instrument, int samples)
    {
        var track = new float[samples];
        // The same luck in every run, and for all instruments whose names are equally long.
        var hand = new Random(instrument.Name.Length);
        var (chordStart, tone) = (-1f, 0);
        // The same note sounds the same every time, so it is made only once. Lengths are told apart by fiftieths of a second.
        var made = new Dictionary<(int Pitch, int Length), float[]>();
        foreach (var note in Reader.Read(song, instrument))
        {
            var start = song.Seconds(note.Start);
            var length = song.Seconds(note.Start + note.Length) - start;
            var key = (note.Pitch, (int)MathF.Round(length * 50));
            if (!made.TryGetValue(key, out var sound))
                made[key] = sound = instrument.Play(Pitch.Hertz(note.Pitch), length)
                    .Held(length + instrument.Ringing - LastFade, LastFade)
                    .Render((int)((length + instrument.Ringing) * Mixer.Rate));
            tone = note.Start == chordStart ? tone + 1 : 0;
            chordStart = note.Start;
            var at = (int)((start + tone * instrument.Strum + hand.NextSingle() * Looseness) * Mixer.Rate);
            Strike(sound, note.Strength * Weight(note.Start) * (0.92f + 0.16f * hand.NextSingle()),
                track.AsSpan(Math.Min(at, samples)));
        }
        return track;
    }

    /// <summary>Players lean on the beat and are light between the beats.</summary>
    static float Weight(float beat) => beat % 1 == 0 ? 1 : beat % 0.5f == 0 ? 0.86f : 0.74f;

    /// <summary>What is struck softly sounds darker, too.</summary>
    static void Strike(float[] sound, float strength, Span<float> track)
    {
        var brightness = Math.Clamp(0.35f + 0.75f * strength, 0.4f, 1);
        var heard = 0f;
        for (var i = 0; i < Math.Min(sound.Length, track.Length); i++)
        {
            heard += (sound[i] * strength - heard) * brightness;
            track[i] += heard;
        }
    }

    static void Place(float[] track, Instrument instrument, float gain, float[] left, float[] right, float[] room)
    {
        // Equal power, so that the sides are as loud as the middle.
        var (toRight, toLeft) = MathF.SinCos((instrument.Pan + 1) * MathF.PI / 4);
        // Two ears that hear at slightly different times hear something wide.
        var late = (int)(instrument.Width * Mixer.Rate);
        Mix(track, gain * toLeft, left);
        Mix(track.AsSpan(0, track.Length - late), gain * toRight, right.AsSpan(late));
        Mix(track, gain * instrument.Echo, room);
    }

    static void Mix(ReadOnlySpan<float> track, float gain, Span<float> into)
    {
        // Several samples at a time, and the few that are left.
        var from = MemoryMarshal.Cast<float, Vector<float>>(track);
        var to = MemoryMarshal.Cast<float, Vector<float>>(into);
        for (var i = 0; i < from.Length; i++)
            to[i] += from[i] * gain;
        for (var i = from.Length * Vector<float>.Count; i < track.Length; i++)
            into[i] += track[i] * gain;
    }

    static void AddRoom(float[] ear, float[] room, float size, int spread)
    {
        var wet = new Tone(_ => (float[])room.Clone()).HighPass(220).Room(size, 1, spread).Render(room.Length);
        // Leaves the echo, and takes from the ear the bass of what echoes.
        for (var i = 0; i < ear.Length; i++)
            ear[i] += wet[i] - room[i];
    }
}
