namespace App.GUI.InputHandling;

/// <summary>The keys that press an on-screen button. The buttons of the mouse count only while it is not a finger itself.</summary>
static class ButtonKeys
{
    public static bool Held(string name) => Any(name, Input.Held);

    public static bool Pressed(string name) => Any(name, Input.Pressed);

    static bool Any(string name, Func<Key, bool> state)
    {
        if (InputMap.Buttons.TryGetValue(name, out var keys))
            foreach (var key in keys)
                if ((key > Key.MouseForward || Input.CursorCaptured) && state(key))
                    return true;
        return false;
    }
}
