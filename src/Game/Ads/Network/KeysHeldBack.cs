namespace App.Ads;

/// <summary>
/// Lets only the pointer through to the game. The key that ends it is held back until it is let go, or it would also close the
/// screen below.
/// </summary>
sealed class KeysHeldBack(IInputSource source) : IInputSource
{
    const Key Close = Key.Escape;

    static readonly Key[] keys = [.. Enum.GetValues<Key>().Where(static key => key > Key.MouseLeft)];

    bool isOver, wasCloseHeld = true;

    public bool IsClosePressed { get; private set; }

    /// <summary>Null when there are no hands to hold back.</summary>
    public static KeysHeldBack? Begin()
    {
        if (Input.Source is not { } source)
            return null;
        var keys = new KeysHeldBack(source);
        Input.Source = keys;
        return keys;
    }

    public void End()
    {
        isOver = true;
        if (!wasCloseHeld)
            LetGo();
    }

    public void Read(InputState state)
    {
        source.Read(state);
        var isCloseHeld = state[Close] || state.Presses.Contains(Close);
        IsClosePressed = isCloseHeld && !wasCloseHeld;
        wasCloseHeld = isCloseHeld;
        if (!isOver)
            Silence(state);
        else if (!isCloseHeld)
            LetGo();
        else
        {
            state[Close] = false;
            state.Presses.RemoveAll(static key => key == Close);
        }
    }

    void LetGo()
    {
        if (Input.Source == this)
            Input.Source = source;
    }

    static void Silence(InputState state)
    {
        foreach (var key in keys)
            state[key] = false;
        state.Presses.RemoveAll(static key => key != Key.MouseLeft);
        state.Typed.Clear();
        state.Scroll = 0;
    }
}
