/*
 * Checks that AudioFile.Load turns recordings on disk into clips, and answers null for what it
 * cannot or will not take. The tests put bytes into a temporary folder, load them by path and look
 * at the clip, the logged warnings or the reported problem. The bytes of playable files come from
 * the two packed constants or from Wav, which builds a file in memory. These hold the same 440 Hz
 * tone, so AssertIsNoteA can judge them alike, whatever their format.
 */
using Engine.Sound.Files;

namespace Engine.Tests.Sound;

public sealed class AudioFileTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so repeated names such as note.wav do not meet in
    /// one folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>0.4 seconds of the note A at half loudness, one channel, 22,050 samples a second.</summary>
    [Theory]
    [InlineData("note.mp3", Mp3)]
    [InlineData("note.ogg", Ogg)]
    public void Packed_recordings_are_decoded(string name, string content)
    {
        var clip = AudioFile.Load(Write(name, Convert.FromBase64String(content)))!;

        // The rate is still the file's own, and the name is the file name without its extension.
        Assert.Equal((1, 22050, "note"), (clip.Channels, clip.Rate, clip.Name));
        // Packed formats work in whole blocks and may add some silence, so anything from 0.32 to
        // 0.48 seconds passes.
        Assert.Equal(0.4f, clip.Length, 0.08f);
        AssertIsNoteA(clip);
    }

    /// <summary>
    /// The rows are channels, kind and bits. In a WAV head kind 1 means whole numbers and kind 3
    /// floating point, so 32 goes with 3 here and the smaller sizes with 1.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 8)]
    [InlineData(2, 1, 16)]
    [InlineData(1, 1, 24)]
    [InlineData(2, 3, 32)]
    public void Plain_recordings_are_read_in_every_usual_format(short channels, short kind, short bits)
    {
        var clip = AudioFile.Load(Write("note.wav", Wav(channels, kind, bits)))!;

        // 8820 frames are 0.4 seconds at 22,050 a second. A frame holds one sample for each
        // channel, so two channels do not double the count.
        Assert.Equal((channels, 8820), (clip.Channels, clip.Frames));
        AssertIsNoteA(clip);
    }

    [Theory]
    [InlineData("broken.wav")]
    [InlineData("broken.ogg")]
    [InlineData("broken.mp3")]
    [InlineData("letter.txt")]
    public void What_cannot_be_played_is_left_out_with_a_warning(string name)
    {
        using var log = new LogRecorder();

        // 3000 zero bytes carry none of the marks these formats begin with, so the ending of the
        // name is the only hint of a format.
        Assert.Null(AudioFile.Load(Write(name, new byte[3000])));
        Assert.Null(AudioFile.Load(Path.Combine(folder, "missing.wav")));
        Assert.Equal(2, log.Warnings.Count());
    }

    /// <summary>Only its head and a few samples are there; the rest would take all memory.</summary>
    [Fact]
    public void A_file_that_claims_more_than_it_holds_is_refused()
    {
        using var log = new LogRecorder();
        // The whole file is 44 bytes of head and 17,640 of samples. Cut to 2000 bytes it keeps
        // 1956 of them, or 978 samples, while the head still claims 17,640 bytes.
        var cut = Wav(channels: 1, kind: 1, bits: 16)[..2000];

        Assert.Null(AudioFile.Load(Write("cut.wav", cut)));
        Assert.Single(log.Warnings);
    }

    [Fact]
    public void A_mix_of_hours_is_refused_in_words()
    {
        // 8820 frames at 7 a second last 1260 seconds, which is 21 minutes and just over the
        // limit. The rate sits at byte 24. The bytes a second, further on, stay as they were, so
        // the length has to come from the rate.
        var slow = Wav(channels: 1, kind: 1, bits: 8);
        // Samples a second.
        BitConverter.TryWriteBytes(slow.AsSpan(24), 7);

        Assert.Null(AudioFile.Load(Write("mix.wav", slow), out var problem));
        Assert.Equal("it is longer than 20 minutes", problem);

        // Not even read: it would fill all memory. Most systems keep no room for what was never written.
        using (var file = File.Create(Path.Combine(folder, "endless.wav")))
            file.SetLength(3_000_000_000);
        // The block above closes the file first, as File.Create lets nobody else open it
        // meanwhile. The file has no head to tell a length, and its size is beyond the largest
        // int, 2,147,483,647.
        Assert.Null(AudioFile.Load(Path.Combine(folder, "endless.wav"), out problem));
        Assert.Equal("it is longer than 20 minutes", problem);
    }

    /// <summary>
    /// The folder goes with all its files, which on Windows works only once the loader has closed
    /// them.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Looks for the loudest pitch in a stretch from the middle of the clip and checks its
    /// frequency and strength. Frames 3000 to 7095 lie well inside the 8820, away from the silence
    /// or soft edges that packing can leave at either end.
    /// </summary>
    static void AssertIsNoteA(AudioClip clip)
    {
        var sound = new float[4096];
        clip.Read(3000, sound);
        var loudness = new float[2048];
        PitchMeter.Measure(sound, loudness);
        var loudest = Array.IndexOf(loudness, loudness.Max());
        // Neighbouring results lie 22,050 / 4096 = 5.38 Hz apart, so 440 Hz falls at 81.7. Place
        // 82 gives 441.4 Hz and 81 gives 436.0, both within 6; 80 and 83 are outside.
        Assert.Equal(440, (float)loudest * clip.Rate / 4096, 6f);
        // A sine of height 0.5 measures 0.5 when it falls right on a place. Between places it
        // reads less, about 0.48 here, and packing may change it a little more.
        Assert.InRange(loudness[loudest], 0.35f, 0.55f);
    }

    string Write(string name, byte[] content)
    {
        var path = Path.Combine(folder, name);
        File.WriteAllBytes(path, content);
        return path;
    }

    /// <summary>
    /// Callers must pair kind with bits themselves: any size other than 8, 16 or 24 is written as a
    /// 32-bit float, which only kind 3 describes.
    /// </summary>
    static byte[] Wav(short channels, short kind, short bits)
    {
        var data = new List<byte>();
        for (var i = 0; i < 8820; i++)
        {
            var value = 0.5f * MathF.Sin(MathF.Tau * 440 * i / 22050);
            // 8 bits have no sign and rest at 128, so the tone runs from 64 to 191. 16 bits reach
            // 16,383. 24 bits take the low three bytes of an int, which lie first in little-endian
            // order and keep negative values intact.
            byte[] sample = bits switch
            {
                8 => [(byte)(value * 127 + 128)],
                16 => BitConverter.GetBytes((short)(value * 32767)),
                24 => BitConverter.GetBytes((int)(value * 8388607))[..3],
                _ => BitConverter.GetBytes(value),
            };
            for (var channel = 0; channel < channels; channel++)
                data.AddRange(sample);
        }
        // Bytes for one frame: 2 channels of 16 bits give 4.
        var frame = (short)(channels * bits / 8);
        // The type of each value sets its width: an int gives four bytes, a short two, so changing
        // a type would shift all that follows. 36 is what comes after the first size apart from
        // the samples: 4 for WAVE, 24 for the format chunk and 8 for the data head.
        return
        [
            .. "RIFF"u8, .. BitConverter.GetBytes(36 + data.Count), .. "WAVEfmt "u8, .. BitConverter.GetBytes(16),
            .. BitConverter.GetBytes(kind), .. BitConverter.GetBytes(channels), .. BitConverter.GetBytes(22050),
            .. BitConverter.GetBytes(22050 * frame), .. BitConverter.GetBytes(frame), .. BitConverter.GetBytes(bits),
            .. "data"u8, .. BitConverter.GetBytes(data.Count), .. data,
        ];
    }

    /// <summary>
    /// Attribute arguments must be constants, hence text and not a byte array. FromBase64String
    /// skips the line breaks.
    /// </summary>
    const string Mp3 = """
        //NAxAARAD7Yf0MYAinJdtttw7u7v6OHAwMDAwfRBAEHDwfB8H6gQOZcP8pu5fpDHBM/icENQDP5MENQDP6QQ5d/d0+7/8uD4Pg+D4IAgCAYGABQgQwgwYEA
        ADAlBtJ+5LxMREARDwz/80LEFxphyq2Xm2gCGRByhBhlQCqIuUPXTeGjiDkg6QV0FZ/C3AtQK1+SI9R6mX+FqCfDtEZEZ/8yLxJGJdLqX/+PYexiXS6ZF4vI
        ///l0upA0JQkDQl//hIGhKEg6VWWqOmADAAYMAD/80DECRQIWigB3xAAERAIhgW4GcYGiIhGDMhoBhsIKsYUWMfGR+j0h5QKWCZKwOPhAxoYECA0GByghBgQ
        4BGYCwAkmAUgFgBAEQUAUzv5zv/L//aqrjMiRBDGBcCYoEAFwCADGANgB//zQsQTDqBSJAB/+CQYDYAqnyeJJxxwKg41CwVTias/cruNs8/3fq/+z+3X/X/q
        //+N/Z7a9cQUkB1MDVEugCALGAAAA5gDQAiYDaAwHxqqTpxsMA40iwWThavAkous/Od/6//tVb/Sn//zQMQ0DdBSJAB/+CT93/oq3rGtBJCAAYdyWJgAALmA
        CAMYA6AKGA2ANp8Li2ccYD4GMwkFUzmowPN3Dv5/u/V/9i7Pbo/r7/V+3/d/u6rLG5MwUQABmJeqcYBIDhgDAGmASADpgP4E//NCxFcPcFIkAPf4QGH/MuMZ
        0EWGPgCGCJCFj0CSirlX5Tp/t/8rZ9X/r////v/r9dXHV2tBI6ABGClCoJgBQA6YASAGGASgEBgPgE2f3U9XHPBmY9AgYHUImgwOA4kXp/xOrd+W/+9f//NA
        xHUPSFYgAPf4QOd0D//7f9n/j/znSssa1WAhwADMFlFLjADQBwwAgANMAkAIzAewKY/imDlOcjYx4BwgPIitCgQIBE3/8Q6e/nf/R/Vsf/Zq///+z/fGf2pq
        /LGtAI6ABGC+Cjr/80LEkhCokiAA/wpkYAgAOmAFgBhgEoBIYD0BZn6qRghzQemOwQEB1EZoMDhMSL0/4n0fz3/p0+V2s/9eL///0/o8X/01yxrVYCGAAMwZ
        UUKMATAGjADAA8wCQAnMB5AvD8cZRE5eQDH/80DEqxDQjiAA/wpk0CwcHkRWbSAICJuv+oz31eVu/suFv2f+z/X20/9KTEFNRTMuMTAwqqqqqqqqqscsZqAR
        kAAMGsE9TAFABswA0AOMAlAKDAdgMk+3acIOVEUxyCgcHUKmayMJif/zQsTCENiOIAD/CmQX/+N6P57/06fX2f/xf/p/r3fR6kxBTUUzLjEwMKqqqqqqqqqq
        qqqqqsscqsBDAACYOGJvGALgDRgBwAeYBIAVmA6gaR9NtHeclJRjYGgoNI4s2kAUImbX/jE7///zQMTaECiSIAD/CmRF3/Of2UL/+/1+y3T/2fpp/qVVTEFN
        RTMuMTAwVVVVVVVVVVVVVVVVVVVVVVXmWNaARUAAMHWExzAGABkwA8AOMAlALDAcgN0+VCq+OPE8xuDgUGUcmayMOGL0//NCxOQQQI4gAP8KZP+D6LPv/8va
        n19/9v1/7P/t+j1qTEFNRTMuMTAwqqqqqqqqqqqqyxrVX2EQAGYRqKrGARgEBgCwAqYBcAcmBBghR/9+VidDMRkALmEQAXRZNJgoOm/16iX99f/j//NAxOoR
        SJIgAP8KZL/bsV+zq/T/r7fV+Wab/f7N9NUtGiOYAMAQGASAHxgQQFMYCAA4mEMCX5gbATqYkSIQmMsD8RjMwlWfMBdgGMshTxjAAn4YXAD0GDPATBgdYI2H
        AeYBASTAbwD/80LE5RBYjiAA/wRkvMAEAEAUACLEkENu/TAmB8nvsCQDQiJwIA0UNmZmdxsGZ/ZhZ23xt+79GGKacLAiD4fBM+CBdYHaQDAkDBcLvD889Z+C
        BwEDIP+Xic3co4Lm1VfKyjk/fxT9KgL/80DE7RII6hwA/wpkUCQWD0eD0ei0ABCQBAZwZB/kQAa2WKVAQN/wWCRhCAvF/gj4WcDGA6Rco5vC4cMVicxyit4X
        MC4CIFspDnC5iZ8WYMgHziC4pcZkZUydH4ggQQqGxFCcGbSLxP/zQsT/KJkGHAFfYADRiXS7/jnkTHAXEEi4aEXoqLxeRRR/8i5XJxBlFw0J8vm5o1FSRksF
        YSPfqDAPgSUAYfCoKwkDRKVqTEFNRTMuMTAwqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqv/zQMS4JVIKqR+biACqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqq
        qqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqq//NCxH0AAANIAcAAAKqqqqqqqqqqqqqq
        qqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqqq
        """;

    const string Ogg = """
        T2dnUwACAAAAAAAAAADZWwMxAAAAAIu+TMgBHgF2b3JiaXMAAAAAASJWAAAAAAAAgD4AAAAAAACqAU9nZ1MAAAAAAAAAAAAA2VsDMQEAAAB/rYb0DkT/////
        //////////+aA3ZvcmJpczQAAABYaXBoLk9yZyBsaWJWb3JiaXMgSSAyMDIwMDcwNCAoUmVkdWNpbmcgRW52aXJvbm1lbnQpAAAAAAEFdm9yYmlzIkJDVgEA
        CAAAgCAKGcaA0JBVAAAQAABCiEbGUKeUBJeChRBHxFCHkPNQaukgeEphyZj0FGsQQgjfe8+99957IDRkFQAABABAGAUOYuAxCUIIoRjFCVGcKQhCCGE5CZZy
        HjoJQvcghBAu595y7r33HggNWQUAAAIAMAghhBBCCCGEEEIKKaUUUooppphiyjHHHHPMMcgggww66KSTTjKppJOOMsmoo9RaSi3FFFNsucVYa60159xrUMoY
        Y4wxxhhjjDHGGGOMMcYIQkNWAQAgAACEQQYZZBBCCCGFFFKKKaYcc8wxx4DQkFUAACAAgAAAAABHkRTJkRzJkSRJsiRL0iTP8izP8ixPEzVRU0VVdVXbtX3b
        l33bd3XZt33ZdnVZl2VZd21bl3VX13Vd13Vd13Vd13Vd13Vd13UgNGQVACABAKAjOY4jOY4jOZIjKZIChIasAgBkAAAEAOAojuI4kiM5lmNJlqRJmuVZnuVp
        niZqogeEhqwCAAABAAQAAAAAAKAoiuIojiNJlqVpmuepniiKpqqqommqqqqapmmapmmapmmapmmapmmapmmapmmapmmapmmapmmapmmaQGjIKgBAAgBAx3Ec
        x1Ecx3EcyZEkCQgNWQUAyAAACADAUBRHkRzLsSTN0izP8jTRMz1XlE3d1FUbCA1ZBQAAAgAIAAAAAADA8RzP8RxP8iTP8hzP8SRP0jRN0zRN0zRN0zRN0zRN
        0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN04DQkFUAAAIAACCIQoYxIDRkFQAABACAEKKRMdQpJcGlYCHEETHUIeQ8lFo6CJ5SWDImPcUahBDC995z7733
        HggNWQUAAAEAEEaBgxh4TIIQQihGcUIUZwqCEEJYToKlnIdOgtA9CCGEy7m3nHvvvQdCQ1YBAIAAAAxCCCGEEEIIIYSQQkophZRiiimmmHLMMccccwwyyCCD
        DjrppJNMKumko0wy6ii1llJLMcUUW24x1lprzTn3GpQyxhhjjDHGGGOMMcYYY4wxgtCQVQAACAAAYZBBBhmEEEJIIYWUYoopxxxzzDEgNGQVAAAIACAAAADA
        USRFciRHciRJkizJkjTJszzLszzL00RN1FRRVV3Vdm3f9mXf9l1d9m1ftl1d1mVZ1l3b1mXd1XVd13Vd13Vd13Vd13Vd13UdCA1ZBQBIAADoSI7jSI7jSI7k
        SIqkAKEhqwAAGQAAAQA4iqM4juRIjuVYkiVpkmZ5lmd5mqeJmugBoSGrAABAAAABAAAAAAAoiqI4iuNIkmVpmuZ5qieKoqmqqmiaqqqqpmmapmmapmmapmma
        pmmapmmapmmapmmapmmapmmapmmaJhAasgoAkAAA0HEcx3EUx3EcR3IkSQJCQ1YBADIAAAIAMBTFUSTHcixJszTLszxN9EzPFWVTN3XVBkJDVgEAgAAAAgAA
        AAAAcDzHczzHkzzJszzHczzJkzRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zRN0zQgNGQlAAAEAIAgx7SDJAmEoILkGcQcxKQZhaCC
        5DoGJcXkIaegYuQ5yZhB5ILSRaYiCA1ZEQBEAQAAxiDGEHPIOSelkxQ556R0UhoIoaWOUmeptFpizCiV2lKtDYSOUkgto1RiLa121EqtJbYCAAACHAAAAiyE
        QkNWBABRAACEMUgppBRijDnIHESMMegYZIYxBiFzTkHHHIVUKgcddVBSwxhzjkGooINUOkeVg1BSR50AAIAABwCAAAuh0JAVAUCcAIBBkjTN0jTPszTP8zxR
        VFVPFFXVEj3T9ExTVT3TVFVTNWVXVE1ZtjzRND3TVFXPNFVVNFXZNU3VdT1VtWXTVXVZdFXddm3Zt11ZFm5PVWVbVF1bN1VX1lVZtn1Xtm1fEkVVFVXVdT1V
        dV3VdXXbdF1d91RVdk3XlWXTdW3ZdWVbV2VZ+DVVlWXTdW3ZdF3ZdmVXt1VZ1m3RdX1dlWXhN2XZ92Vb131Zt5VhdF3bV2VZ901ZFn7ZloXd1XVfmERRVT1V
        lV1RVV3XdF1bV13XtjXVlF3TdW3ZVF1ZVmVZ911X1nVNVWXZlGXbNl1XllVZ9nVXlnVbdF1dN2VZ+FVX1nVXt41jtm1fGF1X901Z1n1VlnVf1nVhmHXb1zVV
        1X1Tdn3hdGVd2H3fGGZdF47PdX1flW3hWGXZ+HXhF5Zb14Xfc11fV23ZGFbZNobd941h9n3jWHXbGGZbN7q6Thh+YThu3ziqti10dVtYXt026sZPuI3fqKmq
        r5uua/ymLPu6rNvCcPu+cnyu6/uqLBu/KtvCb+u6cuy+T/lc1xdWWRaG1ZaFYdZ1YdmFYanaujK8um8cr60rw+0Ljd9XhqptG8ur28Iw+7bw28JvHLuxMwYA
        AAw4AAAEmFAGCg1ZEQDECQBYJMnzLMsSRcuyRFE0RVUVRVFVLU0zTU3zTFPTPNM0TVN1RdNUXUvTTFPzNNPUPM00TdV0VdM0ZVM0Tdc1VdN2RVWVZdWVZVl1
        XV0WTdOVRdV0ZdNUXVl1XVdWXVeWJU0zTc3zTFPzPNM0VdOVTVN1XcvzVFPzRNP1RFFVVVNVXVNVZVfzPFP1RE81PVFUVdM1ZdVUVVk2VdOWTVOVZdNVbdlV
        ZVeWXdm2TVWVZVM1Xdl0Xdd2Xdd2XdkVdknTTFPzPNPUPE81TVN1XVNVXdnyPNX0RFFVNU80VVVVXdc0VVe2PM9UPVFUVU3UVNN0XVlWVVNWRdW0ZVVVddk0
        VVl2Zdm2XdV1ZVNVXdlUXVk2VVN2XVe2ubIqq55pyrKpqrZsqqrsyrZt667r6raomrJrmqpsq6qqu7Jr674sy7Ysqqrrmq4qy6aqyrYsy7ouy7awq65r26bq
        yrory3RZtV3f9m266rq2r8qur7uybOuu7eqybtu+75mmLJuqKdumqsqyLLu2bcuyL4ym6dqmq9qyqbqy7bqursuybNuiacqyqbqubaqmLMuybPuyLNu26sq6
        7Nqy7buuLNuybQu77Aqzr7qyrbuybQurq9q27Ns+W1d1VQAAwIADAECACWWg0JCVAEAUAABgDGOMQWiUcs45CI1SzjkHIXMOQgipZM5BCKGkzDkIpaSUOQeh
        lJRCCKWk1FoIoZSUWisAAKDAAQAgwAZNicUBCg1ZCQCkAgAYHEfTTNN1ZdkYFssSRVWVZds2hsWyRFFVZdm2hWMTRVWVZdvWdTRRVFVZtm3dV45TVWXZtn1d
        ODJVVZZtW9d9I1WWbVvXhaGSKsu2beu+UUm2bV03huOoJNu27vu+cSzxhaGwLJXwlV84KoEAAPAEBwCgAhtWRzgpGgssNGQlAJABAAAYpJRRSimjlFJKKcaU
        UowJAAAYcAAACDChDBQasiIAiAIAAJxzzjnnnHPOOeecc84555xzzjnnGGOMMcYYY4wxxhhjjDHGGGOMMcYYY4wxxhhjjDHGBADsRDgA7ERYCIWGrAQAwgEA
        AIQUgpJSKaWUEjnnpJRSSimllMhBCKWUUkoppUTSSSmllFJKKaVxUEoppZRSSimhlFJKKaWUUkoJpZRSSimllFJKKaWUUkoppZRSSimllFJKKaWUUkoppZRS
        SimllFJKKaWUUkoppZRSSimllFJKKaWUUkoppZRSSimllFJKKaWUUkoppZRSSimllFJKAQAmDw4AUAk2zrCSdFY4GlxoyEoAIDcAAFCKOcYklJBKSCWEEErl
        GITOSQkptVZCCq2ECjponaOQUkutlZRKSZmEEEIooYRSWikltVIyCKGEUEoIIaVSSgmhZVBCCiWUlFJJLbRUSskghFBaCamV1FoKJZWUQSmphJJSKq21lEpK
        rYPSUimttdZKSiGVllIHpaSWUimltRZKa621TlIpLaTWUmutlVZKKZ2llEpJrbWWWmsppVZCKa200lopJbXWUmstldRaS62l1lJrraXWSiklpZZaa621lloq
        KbWUQimllZJCaqml1koqLYTQUkmllVZaaymllEooJZWUWiqptZZSaKWF0kpJJaWWSioppdRSKqGUElIqoZXUUmuppZZKKi211FIrqZSWSkqpFAAAdOAAABBg
        RKWF2GnGlUfgiEKGCSgAABAEABiIkJlAoAAKDGQAwAFCghQAUFhgKF3oghAiSBdBFg9cOHHjiRtO6NAGABiIkJkAoRgiJGQDwARFhXQAsLjAKF3oghAiSBdB
        Fg9cOHHjiRtO6NACAQAAAADAAQAfAAAHBhAR0VyGxgZHh8cHSIgIAAAAAAAAAAAAAACAT2dnUwAEdCIAAAAAAADZWwMxAgAAANCu9+kTGRcXFhYVFhcXFhYW
        FhcXFxYYI2px5mhSAPoNCkcA2j4cAABA5FkeKc7/VgB+d8meRwDJH6EaAQAAAFASAJC+/YQIAH53yV7rAJIXoRoBAAAAUGoCgNrTBxUCfnfJXqkAkq9BNQIA
        AABABgAmmy9xAH53yd6aACRPgGoEAAAAwBYA0N7rigF+d8leVgDJF6EaAQAAACABAB6YHgN+d8leVgDJB+AIQP/WrwQAAACo/coAfnfJnkUAyR+gGgEAAABQ
        IgBId34wCgB+d8meRwDJH6EaAQAAANAyAChPf5NRAH53yV5WAMkH4AhA/+3DAgAAAMy2BgB+d8leqQCSr0E1AgAAAEACABzMZGIAfnfJ3poAJE+EagQAAADA
        aACgdmQNAH53yV6pAJKvQTUCAAAAQAYADj7ccQB+d8le6wCSF6EaAQAAANAqAED7PucLAX53yZ5HAMkfoRoBAAAA0BIAUB7kZiIAfnfJnkUAyR+gGgEAAABQ
        AgBId+BDIgB+d8leVgDJB+AIQP/ehx0AAACgtjMHcnfu3oFQTvk7IkcAlHkAAAB8R6zOZj8BKlPu3sFyQzzRFkcAy6aBBACQ3mjXLI/8aBLQLwtPIVFqGQ8=
        """;
}
