namespace App.GUI;

/// <summary>Zooms the great map for as long as it is held, faster and faster.</summary>
public sealed class ZoomMapButton : Component, IPointerDown, IPointerUp
{
    /// <summary>Sizes of the map's camera: near and far. They are negative, since it looks down with its head to the south.</summary>
    const float Nearest = -80, Farthest = -1000;

    /// <summary>Zooms in.</summary>
    public bool positive;
    public MapViewController mapViewController = null!;
    /// <summary>Metres a second, from the middle of the picture to its upper edge: at first, and at most.</summary>
    public FloatRange zoomSettings = new(50, 200);
    /// <summary>By so much it gets faster in a second.</summary>
    public float zoomSpeed = 100;

    /// <summary>Does the same.</summary>
    public Key key;

    bool buttonPressed;
    float power;

    public static float Allowed(float size) => Math.Clamp(size, Farthest, Nearest);

    public void OnPointerDown(PointerEvent pointer) => Press(true);

    public void OnPointerUp(PointerEvent pointer) => Press(false);

    protected override void OnEnabled() => Press(false);

    protected override void OnDisabled() => Press(false);

    protected override void OnFrame()
    {
        if (!buttonPressed && !Input.Held(key))
        {
            power = zoomSettings.Min;
            return;
        }
        power = Math.Clamp(power + Time.RealDelta * zoomSpeed, zoomSettings.Min, zoomSettings.Max);
        var size = mapViewController.GetOrthographicSize();
        if (positive ? size < Nearest : size > Farthest)
            mapViewController.ZoomMap(Time.RealDelta * power * (positive ? 1 : -1));
        else
            Press(false);
    }

    void Press(bool isPressed) => buttonPressed = MoveMap.zoomOn = isPressed;
}
