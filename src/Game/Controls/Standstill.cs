namespace App.Core;

/// <summary>Keeps the world and all keys as they are, whatever screen is open, and gives them back afterwards.</summary>
sealed class Standstill
{
    /// <summary>
    /// Never 0: physics and timers must go on. A hair less than under a menu, so that it shows when one has opened meanwhile.
    /// </summary>
    public const float Scale = 0.00009999f;

    KeysHeldBack? keys;
    bool isOn, isCursorCapturedAfter;

    /// <summary>How fast the world goes on.</summary>
    public float ScaleAfter { get; set; }

    public bool IsClosePressed => keys is { IsClosePressed: true };

    /// <param name="closing">The keys that are to end it.</param>
    public void Begin(params Key[] closing)
    {
        isOn = true;
        (ScaleAfter, isCursorCapturedAfter) = (Time.Scale, Input.CursorCaptured);
        keys = KeysHeldBack.Begin(closing);
        Hold();
    }

    /// <summary>Somebody may have changed the screen or the scene meanwhile: what he wants counts afterwards.</summary>
    public void Hold()
    {
        if (Time.Scale != Scale)
            (ScaleAfter, Time.Scale, isCursorCapturedAfter) = (Time.Scale, Scale, false);
        if (Input.CursorCaptured)
            (isCursorCapturedAfter, Input.CursorCaptured) = (true, false);
    }

    public void End()
    {
        if (!isOn)
            return;
        isOn = false;
        keys?.End();
        keys = null;
        (Time.Scale, Input.CursorCaptured) = (ScaleAfter, isCursorCapturedAfter);
    }

    /// <summary>The game doesn't hear of it.</summary>
    public bool IsPressed(Key key) => keys?.IsPressed(key) == true;
}
