namespace App.Ads;

/// <summary>Keeps the world, all sounds and all keys as they are, whatever screen is open, and gives them back afterwards.</summary>
sealed class Standstill
{
    /// <summary>Never 0: physics and timers must go on. No screen has this one, so that it shows when one has opened meanwhile.</summary>
    const float Scale = 0.00005f;

    KeysHeldBack? keys;
    float scaleAfter;
    bool isOn, isCursorCapturedAfter;

    /// <summary>The one key that still means something.</summary>
    public bool IsClosePressed => keys is { IsClosePressed: true };

    public void Begin()
    {
        isOn = true;
        (scaleAfter, isCursorCapturedAfter) = (Time.Scale, Input.CursorCaptured);
        AudioListener.Paused = true;
        keys = KeysHeldBack.Begin();
        Hold();
    }

    /// <summary>Somebody may have changed the screen or the scene meanwhile: what he wants counts afterwards.</summary>
    public void Hold()
    {
        if (Time.Scale != Scale)
            (scaleAfter, Time.Scale) = (Time.Scale, Scale);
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
        AudioListener.Paused = false;
        (Time.Scale, Input.CursorCaptured) = (scaleAfter, isCursorCapturedAfter);
    }
}
