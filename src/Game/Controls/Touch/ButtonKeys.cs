namespace App.GUI.InputHandling;

/// <summary>The keys that press an on-screen button. Mouse buttons count only while the mouse is no finger itself.</summary>
static class ButtonKeys
{
    static readonly Func<Key, bool> held = Input.Held, pressed = Input.Pressed;

    public static bool Held(string name) => Any(name, held);

    public static bool Pressed(string name) => Any(name, pressed);

    static bool Any(string name, Func<Key, bool> state)
    {
        if (InputMap.Buttons.TryGetValue(name, out var keys))
            foreach (var key in keys)
                if ((key > Key.MouseForward || Input.CursorCaptured) && state(key))
                    return true;
        return false;
    }
}
