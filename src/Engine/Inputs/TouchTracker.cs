namespace Engine.Inputs;

/// <summary>Follows each finger, and the mouse as one more, from its first frame to its last.</summary>
sealed class TouchTracker
{
    List<Touch> now = [], before = [];

    /// <summary>Its button went down while it was no finger: until it is let go it presses nothing.</summary>
    bool isMouseBusy;

    public ReadOnlySpan<Touch> All => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(now);

    public void Follow(InputState state, bool mouseTouches)
    {
        (now, before) = (before, now);
        now.Clear();
        isMouseBusy = state[Key.MouseLeft] && (isMouseBusy || !mouseTouches);
        if (state[Key.MouseLeft] && !isMouseBusy)
            Add(Touch.Mouse, state.MousePosition);
        foreach (var (id, position) in state.Fingers)
            Add(id, position);
        foreach (var touch in before)
            if (touch.Phase != TouchPhase.Ended && Find(now, touch.Id) is null)
                now.Add(touch with { Phase = TouchPhase.Ended, Movement = default });
    }

    void Add(int id, Vector2 position) => now.Add(Find(before, id) is { } last
        ? new(id, position, TouchPhase.Moved) { Movement = position - last.Position }
        : new(id, position, TouchPhase.Began));

    static Touch? Find(List<Touch> touches, int id)
    {
        foreach (var touch in touches)
            if (touch.Id == id && touch.Phase != TouchPhase.Ended)
                return touch;
        return null;
    }
}
