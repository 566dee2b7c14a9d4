using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform.Inputs;

/// <summary>
/// Finds the clicks that begin and end between two frames, of which Raylib tells nothing: the X server counts the presses as
/// well. Without one there are only the clicks that Raylib sees.
/// </summary>
sealed unsafe partial class MousePresses
{
    const int GenericEvent = 35, RawButtonPress = 15, AllMasterDevices = 1, Buttons = 5;

    /// <summary>The server's own numbers; 4 to 7 are the wheel.</summary>
    static readonly int[] numbers = [1, 3, 2, 8, 9];

    readonly nint server;
    readonly int inputExtension;

    /// <summary>By button: presses that the server has told and Raylib has not. The two may be a frame apart.</summary>
    readonly int[] unexplained = new int[Buttons], unexplainedBefore = new int[Buttons];

    public MousePresses()
    {
        if (OperatingSystem.IsLinux())
            try
            {
                server = Listen(out inputExtension);
            }
            catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
            {
                Log.Info($"Very short clicks are not seen: {missing.Message}");
            }
    }

    /// <summary>Once a frame, after Raylib has read its events.</summary>
    public void AddTo(List<Key> presses)
    {
        CountPresses();
        for (var i = 0; i < Buttons; i++)
        {
            if (Raylib.IsMouseButtonPressed((MouseButton)i))
            {
                presses.Add(Key.MouseLeft + i);
                unexplained[i]--;
            }
            // Raylib has had a frame to tell of them, and didn't.
            for (var late = Math.Min(unexplained[i], unexplainedBefore[i]); late > 0; late--)
            {
                presses.Add(Key.MouseLeft + i);
                unexplained[i]--;
            }
            // Raylib saw one of which the server doesn't tell. It must not hide the next.
            if (unexplained[i] < 0 && unexplainedBefore[i] < 0)
                unexplained[i] = 0;
            unexplainedBefore[i] = unexplained[i];
        }
    }

    static nint Listen(out int extension)
    {
        extension = 0;
        var opened = XOpenDisplay(null);
        int major = 2, minor = 2;
        if (opened == 0 || XQueryExtension(opened, "XInputExtension", out extension, out _, out _) == 0
            || XIQueryVersion(opened, ref major, ref minor) != 0)
            return 0;
        var wanted = stackalloc byte[4] { 0, 1 << (RawButtonPress - 8), 0, 0 };
        var mask = new EventMask { Device = AllMasterDevices, Length = 4, Bits = wanted };
        XISelectEvents(opened, XDefaultRootWindow(opened), &mask, 1);
        XFlush(opened);
        return opened;
    }

    void CountPresses()
    {
        if (server == 0)
            return;
        // Clicks into other windows are told as well.
        var isOurs = Raylib.IsWindowFocused() && Raylib.IsCursorOnScreen();
        // As large as the server's largest event.
        var next = stackalloc long[24];
        while (XPending(server) > 0)
        {
            XNextEvent(server, next);
            var told = (Event*)next;
            if (told->Type != GenericEvent || told->Extension != inputExtension || XGetEventData(server, next) == 0)
                continue;
            if (isOurs && told->Kind == RawButtonPress && Array.IndexOf(numbers, told->Data->Button) is >= 0 and var button)
                unexplained[button]++;
            XFreeEventData(server, next);
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawPress* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct RawPress
    {
        [FieldOffset(56)] public int Button;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint server, string name, out int extension, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint server, long* into);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint server, long* of);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint server, long* of);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint server, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint server, nint window, EventMask* masks, int count);
}
