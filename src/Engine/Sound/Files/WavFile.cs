/*
 * Builds 16-bit WAV files from samples and turns WAV bytes back into an AudioClip. Read walks the
 * blocks of a file already in memory, keeps what the format block says and hands the first data
 * block to Clip. Clip checks the format and returns an AudioClip whose callback decodes through
 * Sample only when it is run. That callback reads from the array given to Read, so the array must
 * stay unchanged afterwards. What can't be read ends in an InvalidDataException, whose message
 * AudioFile puts into its warning.
 */
using System.Buffers.Binary;

namespace Engine.Sound.Files;

/// <summary>Uncompressed recordings. Reads whole numbers of 8 to 32 bits and floats, and writes numbers of 16 bits.</summary>
public static class WavFile
{
    const int WholeNumbers = 1, Floats = 3, Extended = 0xFFFE;
    const int HeadLength = 44;

    /// <param name="samples">Interleaved when there are two channels, -1 to 1.</param>
    public static void Write(Stream file, ReadOnlySpan<float> samples, int channels, int rate = Mixer.Rate)
    {
        var all = new byte[HeadLength + samples.Length * sizeof(short)];
        using (var head = new BinaryWriter(new MemoryStream(all)))
        {
            head.Write("RIFF"u8);
            // The size leaves out the eight bytes up to and including itself: two samples make 48
            // bytes, so 40 is written.
            head.Write(all.Length - 8);
            head.Write("WAVEfmt "u8);
            head.Write(16);
            head.Write((short)WholeNumbers);
            head.Write((short)channels);
            head.Write(rate);
            head.Write(rate * channels * sizeof(short));
            head.Write((short)(channels * sizeof(short)));
            head.Write((short)16);
            head.Write("data"u8);
            head.Write(samples.Length * sizeof(short));
            foreach (var sample in samples)
                head.Write((short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue));
        }
        file.Write(all);
    }

    internal static AudioClip Read(string name, byte[] file)
    {
        var all = file.AsSpan();
        if (all.Length < 12 || !all[..4].SequenceEqual("RIFF"u8) || !all[8..12].SequenceEqual("WAVE"u8))
            throw new InvalidDataException("it is not a WAV file");

        // These stay zero until a format block is met, so samples that come before it are refused
        // in Clip.
        int kind = 0, channels = 0, rate = 0, bits = 0;
        for (var at = 12; at + 8 <= all.Length;)
        {
            var title = all.Slice(at, 4);
            var start = at + 8;
            var claimed = BinaryPrimitives.ReadUInt32LittleEndian(all[(at + 4)..]);
            // Checked before the cast below, so a size beyond the range of int never turns
            // negative.
            if (claimed > all.Length - start)
                throw new InvalidDataException("it is shorter than it says");
            var length = (int)claimed;
            var block = all.Slice(start, length);
            if (title.SequenceEqual("fmt "u8) && length >= 16)
            {
                kind = BinaryPrimitives.ReadUInt16LittleEndian(block);
                channels = BinaryPrimitives.ReadUInt16LittleEndian(block[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(block[4..]);
                bits = BinaryPrimitives.ReadUInt16LittleEndian(block[14..]);
                // The extended format keeps its real kind at byte 24. A block too short for that
                // leaves the kind as it is, and Clip refuses it.
                if (kind == Extended && length >= 26)
                    kind = BinaryPrimitives.ReadUInt16LittleEndian(block[24..]);
            }
            else if (title.SequenceEqual("data"u8))
                return Clip(name, file.AsMemory(start, length), kind, channels, rate, bits);
            // Blocks start at even places: one of 5 bytes takes up 6.
            at = start + length + (length & 1);
        }
        throw new InvalidDataException("it holds no samples");
    }

    static AudioClip Clip(string name, ReadOnlyMemory<byte> data, int kind, int channels, int rate, int bits)
    {
        if (channels is not (1 or 2) || rate <= 0 || kind is not (WholeNumbers or Floats) || bits is not (8 or 16 or 24 or 32)
            || kind == Floats && bits != 32)
            throw new InvalidDataException($"{channels} channels of {bits} bits in format {kind} are not supported");
        var size = bits / 8;
        // Rounds down, so a torn last frame is dropped: 10 bytes of 16-bit stereo give 2 frames.
        var frames = data.Length / (size * channels);
        if (frames == 0)
            throw new InvalidDataException("it holds no samples");
        return new AudioClip(name, frames, channels, rate, into =>
        {
            var bytes = data.Span;
            for (var i = 0; i < into.Length; i++)
                into[i] = Sample(bytes.Slice(i * size, size), kind == Floats);
        }, onDemand: true);
    }

    /// <summary>
    /// Single bytes are unsigned with silence at 128, so 0 gives -1. Three bytes are shifted to the
    /// top of an int to put their sign bit in place: 00 00 80 becomes -2147483648, hence -1. Floats
    /// pass unscaled and may exceed 1.
    /// </summary>
    static float Sample(ReadOnlySpan<byte> bytes, bool isFloat) => bytes.Length switch
    {
        1 => (bytes[0] - 128) / 128f,
        2 => BinaryPrimitives.ReadInt16LittleEndian(bytes) / 32768f,
        3 => (bytes[0] << 8 | bytes[1] << 16 | bytes[2] << 24) / 2147483648f,
        _ when isFloat => BinaryPrimitives.ReadSingleLittleEndian(bytes),
        _ => BinaryPrimitives.ReadInt32LittleEndian(bytes) / 2147483648f,
    };
}
