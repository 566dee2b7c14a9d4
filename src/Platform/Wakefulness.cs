using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Keeps the screen from going dark while somebody only watches or listens, as long as the game wants it.</summary>
static partial class Wakefulness
{
    /// <summary>No screen waits so short a time.</summary>
    const double SecondsBetween = 20;

    const uint SystemRequired = 1, DisplayRequired = 2;

    static double next;
    static nint server;

    /// <summary>Once a frame.</summary>
    public static void Keep()
    {
        if (!Screen.StaysAwake || Raylib.GetTime() < next || Raylib.IsWindowMinimized())
            return;
        next = Raylib.GetTime() + SecondsBetween;
        try
        {
            if (OperatingSystem.IsWindows())
                SetThreadExecutionState(SystemRequired | DisplayRequired);
            else if (OperatingSystem.IsLinux() && (server != 0 || (server = XOpenDisplay(0)) != 0))
            {
                XResetScreenSaver(server);
                XFlush(server);
            }
            else if (OperatingSystem.IsMacOS())
            {
                // That program of the system's holds until the game ends.
                Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]).Dispose();
                next = double.MaxValue;
            }
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException or Win32Exception)
        {
            Log.Info($"The screen may go dark: {missing.Message}");
            next = double.MaxValue;
        }
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint wanted);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XResetScreenSaver(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint server);
}
