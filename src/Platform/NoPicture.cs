using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>
/// Where there is no screen, or its driver knows no OpenGL 3.3, the native library says so in its own words and crashes in the next
/// moment. Whoever listens to it while it opens a window can tell the player before, and end the program in order.
/// </summary>
static unsafe class NoPicture
{
    const string Reason = "The game can't show its picture: there is no screen, or its driver knows no OpenGL 3.3.";

    /// <summary>The window library's own: no such system, no such interface, no such version, no such format.</summary>
    static readonly string[] failures = ["Error: 65550", "Error: 65542", "Error: 65543", "Error: 65545", "Failed to initialize"];

    public static void TellWhile(Action opensWindow)
    {
        Raylib.SetTraceLogCallback(&Listen);
        opensWindow();
        Raylib.SetTraceLogCallback(null);
        if (!Raylib.IsWindowReady())
            Tell();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Listen(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        if (level >= (int)TraceLogLevel.Warning)
            Console.Error.WriteLine(message);
        if (Array.Exists(failures, message.Contains))
            Tell();
    }

    static void Tell()
    {
        Console.Error.WriteLine(Reason);
        Environment.Exit(1);
    }
}
