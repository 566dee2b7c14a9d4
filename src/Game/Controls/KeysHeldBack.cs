namespace App.Core;

/// <summary>
/// Lets only the pointer and what is typed through to the game. The keys that end it are held back until they are let go, or they would
/// also close the screen below.
/// </summary>
sealed class KeysHeldBack(IInputSource source, Key[] closing, Key[] passing) : IInputSource
{
    /// <summary>The left mouse button is the pointer.</summary>
    static readonly Key[] keys = [.. Enum.GetValues<Key>().Where(static key => key > Key.MouseLeft)];

    readonly Key[] silenced = [.. keys.Except(passing)];

    // Whatever is down when it begins was meant for the game.
    HashSet<Key> held = [.. keys], heldBefore = [.. keys];
    bool isOver;

    public bool IsClosePressed => Array.Exists(closing, IsPressed);

    /// <summary>Null when there are no hands to hold back.</summary>
    /// <param name="passing">The game hears of these all the same.</param>
    public static KeysHeldBack? Begin(Key[] closing, params Key[] passing)
    {
        if (Input.Source is not { } source)
            return null;
        var keys = new KeysHeldBack(source, closing, passing);
        Input.Source = keys;
        return keys;
    }

    public void End()
    {
        isOver = true;
        LetGo();
    }

    public bool IsPressed(Key key) => held.Contains(key) && !heldBefore.Contains(key);

    public void Read(InputState state)
    {
        source.Read(state);
        (held, heldBefore) = (heldBefore, held);
        held.Clear();
        foreach (var key in keys)
            if (state[key] || state.Presses.Contains(key))
                held.Add(key);
        var silent = isOver ? closing : silenced;
        foreach (var key in silent)
            state[key] = false;
        state.Presses.RemoveAll(key => silent.Contains(key));
        if (isOver)
            LetGo();
        else
            state.Scroll = 0;
    }

    void LetGo()
    {
        if (Input.Source == this && !Array.Exists(closing, held.Contains))
            Input.Source = source;
    }
}
