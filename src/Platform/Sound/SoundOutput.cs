using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform.Sound;

/// <summary>
/// Lets the sound device fetch its samples from the mixer, on the device's own thread, so that slow frames are not heard.
/// Without a device the game runs on in silence.
/// </summary>
public static unsafe class SoundOutput
{
    const int Channels = 2;

    /// <summary>Raylib turns a stream in the middle down to this share; it is taken back.</summary>
    const float MiddleShare = 0.6875f;

    static AudioStream stream;

    public static void Open()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("No sound device was found, so the game stays silent.");
            return;
        }
        stream = Raylib.LoadAudioStream(Mixer.Rate, sizeof(float) * 8, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleShare);
        Raylib.PlayAudioStream(stream);
    }

    public static void Pause() => Raylib.PauseAudioStream(stream);

    public static void Resume() => Raylib.ResumeAudioStream(stream);

    public static void Close()
    {
        if (!Raylib.IsAudioDeviceReady())
            return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var output = new Span<float>(buffer, (int)frames * Channels);
        try
        {
            SoundWorld.Mixer.Render(output);
        }
        catch (Exception)
        {
            // An exception must not pass into the device's thread; a moment of silence is the lesser harm.
            output.Clear();
        }
    }
}
