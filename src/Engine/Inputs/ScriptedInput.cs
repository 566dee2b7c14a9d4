namespace Engine.Inputs;

/// <summary>Hands of a test or a view: what it holds stays held until it lets go.</summary>
public sealed class ScriptedInput : IInputSource
{
    readonly HashSet<Key> held = [];
    readonly SortedDictionary<int, Vector2> fingers = [];
    readonly List<char> typed = [];
    readonly List<Key> tapped = [];
    Vector2 mouse, movement;
    float scroll;

    public void Hold(Key key) => held.Add(key);

    public void Release(Key key) => held.Remove(key);

    /// <summary>Presses and lets go again before the next frame.</summary>
    public void Tap(Key key) => tapped.Add(key);

    public void MoveMouse(Vector2 to)
    {
        movement += to - mouse;
        mouse = to;
    }

    public void Scroll(float notches) => scroll += notches;

    public void Type(string text) => typed.AddRange(text);

    /// <summary>Puts a finger down or moves it. Ids start at 1.</summary>
    public void Touch(int finger, Vector2 at) => fingers[finger] = at;

    public void Lift(int finger) => fingers.Remove(finger);

    public void Read(InputState state)
    {
        foreach (var key in held)
            state[key] = true;
        // Going through it takes memory even when it is empty.
        if (fingers.Count > 0)
            foreach (var (id, position) in fingers)
                state.Fingers.Add((id, position));
        state.Typed.AddRange(typed);
        state.Presses.AddRange(tapped);
        tapped.Clear();
        state.MousePosition = mouse;
        (state.MouseMovement, movement) = (movement, Vector2.Zero);
        (state.Scroll, scroll) = (scroll, 0);
        typed.Clear();
    }
}
