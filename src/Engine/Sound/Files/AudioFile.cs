using NLayer;
using NVorbis;

namespace Engine.Sound.Files;

/// <summary>Recordings from the player's disk. The length is known at once, the rest is decoded while somebody plays them.</summary>
public static class AudioFile
{
    /// <summary>Samples a byte: no sound worth hearing is packed so tightly. A file that claims more would take all memory.</summary>
    const int TightestPacking = 100;

    /// <summary>Minutes. Longer ones would take gigabytes.</summary>
    const int Longest = 20;

    /// <summary>Bytes of so many minutes in the finest of the usual formats. What is larger isn't even read.</summary>
    const long Largest = Longest * 60 * 96_000 * 2 * sizeof(float);

    public static readonly IReadOnlyList<string> Endings = [".wav", ".ogg", ".mp3"];

    /// <summary>Null, with a warning, when it cannot be played.</summary>
    public static AudioClip? Load(string path) => Load(path, out _);

    /// <param name="problem">Why it cannot be played, in words; empty when it can.</param>
    public static AudioClip? Load(string path, out string problem)
    {
        problem = "";
        try
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (new FileInfo(path) is { Exists: true, Length: > Largest })
                throw TooLong;
            var file = File.ReadAllBytes(path);
            if (file.Length == 0)
                throw new InvalidDataException("it is empty");
            var clip = Path.GetExtension(path).ToLowerInvariant() switch
            {
                ".wav" => WavFile.Read(name, file),
                ".ogg" => ReadOgg(name, file),
                ".mp3" => ReadMp3(name, file),
                var other => throw new InvalidDataException($"'{other}' files are not known, only .wav, .ogg and .mp3"),
            };
            return clip.Length <= Longest * 60 ? clip : throw TooLong;
        }
        catch (Exception fault)
        {
            // The decoders throw all kinds of exceptions at damaged files.
            problem = fault.Message;
            Log.Warning($"The sound file '{path}' is left out: {problem}");
            return null;
        }
    }

    static InvalidDataException TooLong => new($"it is longer than {Longest} minutes");

    static AudioClip ReadOgg(string name, byte[] file)
    {
        using var head = new VorbisReader(new MemoryStream(file));
        return new AudioClip(name, Frames(head.TotalSamples, file), head.Channels, head.SampleRate, into =>
        {
            using var reader = new VorbisReader(new MemoryStream(file));
            Fill(into, reader.ReadSamples);
        }, onDemand: true);
    }

    static AudioClip ReadMp3(string name, byte[] file)
    {
        using var head = new MpegFile(new MemoryStream(file));
        var samples = head.Length / sizeof(float);
        return new AudioClip(name, Frames(samples / head.Channels, file), head.Channels, head.SampleRate, into =>
        {
            using var reader = new MpegFile(new MemoryStream(file));
            Fill(into, reader.ReadSamples);
        }, onDemand: true);
    }

    static int Frames(long claimed, byte[] file) => claimed <= Math.Min((long)file.Length * TightestPacking, int.MaxValue / 2)
        ? (int)claimed : throw new InvalidDataException($"it claims {claimed} samples, which {file.Length} bytes cannot hold");

    static void Fill(float[] into, Func<float[], int, int, int> read)
    {
        for (int at = 0, count; at < into.Length && (count = read(into, at, into.Length - at)) > 0;)
            at += count;
    }
}
