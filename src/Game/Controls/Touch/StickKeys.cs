namespace App.GUI.InputHandling;

/// <summary>Moves the knob of an untouched stick as the keys do, so that one sees what they steer.</summary>
public sealed class StickKeys : Component
{
    public UiRect knob = null!;

    const float Reach = 0.6f;
    const float Quickness = 18;

    IAxes2 stick = null!;
    Vector2 shown;

    protected override void OnCreated() => stick = Find<IAxes2>()!;

    protected override void OnLateFrame()
    {
        if (stick.Touched())
            return;
        var keys = InputUtils.Joystick.GetAxes();
        shown = Vector2.Lerp(shown, keys.Length() > 1 ? Vector2.Normalize(keys) : keys, Math.Min(1, Quickness * Time.RealDelta));
        knob.anchoredPosition = Vector2.Round(shown * knob.Size * Reach);
    }
}
