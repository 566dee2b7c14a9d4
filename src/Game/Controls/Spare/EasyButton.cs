namespace App.Util;

/// <summary>Tells a tap from a long press.</summary>
public sealed class EasyButton : Component, IPointerDown, IPointerUp
{
    /// <summary>Seconds after which a press counts as no tap any more.</summary>
    public float maxPressedDuration = 0.2f;

    readonly DurationTimer pressedTimer = new();

    public bool Pressed => RealPressed && pressedTimer.InProgress();

    /// <summary>Held, however long.</summary>
    public bool RealPressed { get; private set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        RealPressed = true;
        pressedTimer.Run(maxPressedDuration);
    }

    public void OnPointerUp(PointerEvent pointer) => LetGo();

    protected override void OnDisabled() => LetGo();

    void LetGo()
    {
        RealPressed = false;
        pressedTimer.Stop();
    }
}
