namespace App.GUI;

/// <summary>Lets the player push the great map about and zoom it with the wheel.</summary>
public sealed class MoveMap : Component, IDrag, IPointerScroll
{
    /// <summary>A zoom button is held; the finger on it moves nothing.</summary>
    public static bool zoomOn;

    /// <summary>A notch of the wheel changes the height that one sees by this part.</summary>
    public float zoomPerNotch = 0.14f;

    /// <summary>Of the window's height, a second, while an arrow key is held.</summary>
    public float keySpeed = 0.8f;

    /// <summary>The ground beyond which the middle of the window does not go, in metres.</summary>
    public Vector2 southWest, northEast;

    MapWindow window = null!;

    /// <summary>Keys that were held before the map came up are meant for the hero.</summary>
    bool areKeysOld;

    public Camera? MapCamera { get; set; }

    public void OnDrag(PointerEvent pointer)
    {
        if (!zoomOn)
            Push(pointer.Movement / Transform.WorldScale.X);
    }

    /// <summary>What lies under the pointer stays there.</summary>
    public void OnPointerScroll(PointerEvent pointer)
    {
        if (!MapCamera.Exists() || window.Find<UiRect>()!.PointAt(pointer.Position) is not { } point)
            return;
        var before = window.WorldAt(point);
        MapCamera.orthographicSize =
            ZoomMapButton.Allowed(MapCamera.orthographicSize * MathF.Pow(1 - zoomPerNotch, pointer.Scroll));
        Move(before - window.WorldAt(point));
    }

    protected override void OnCreated() => window = Find<MapWindow>()!;

    protected override void OnEnabled() => areKeysOld = true;

    protected override void OnFrame()
    {
        var keys = new Vector2(Input.Axis("Horizontal"), Input.Axis("Vertical"));
        areKeysOld &= keys != Vector2.Zero;
        if (keys != Vector2.Zero && !areKeysOld)
            Push(-keys * window.Find<UiRect>()!.Size.Y * keySpeed * Time.RealDelta);
    }

    /// <summary>By so many canvas units.</summary>
    void Push(Vector2 way) => Move(window.WorldAt(-way) - window.WorldAt(Vector2.Zero));

    void Move(Vector3 way)
    {
        if (!MapCamera.Exists())
            return;
        var to = MapCamera.Transform.Position + Maths.Flat(way);
        MapCamera.Transform.Position = new(
            Math.Clamp(to.X, southWest.X, northEast.X), to.Y, Math.Clamp(to.Z, southWest.Y, northEast.Y));
    }
}
