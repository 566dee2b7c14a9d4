using System.Runtime.InteropServices;

namespace Platform.Graphics;

/// <summary>
/// Without a graphics card the driver works out all corners on the thread that draws, while the game waits. It can do so on a thread of
/// its own, but only where the environment asks for it before the window opens.
/// </summary>
internal static class DriverThread
{
    public static void Request()
    {
        // The folder is only there with a graphics card.
        if (!OperatingSystem.IsLinux() || Directory.Exists("/dev/dri"))
            return;
        Wish("mesa_glthread", "true");
        // It would tell every player that it follows the wish.
        Wish("MESA_DEBUG", "silent");
    }

    /// <summary>What the player has set himself stays. The driver doesn't see what .NET writes into its own copy.</summary>
    static void Wish(string name, string value) => SetVariable(name, value, overwrite: 0);

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetVariable(string name, string value, int overwrite);
}
