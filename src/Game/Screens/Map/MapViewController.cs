namespace App.GUI;

/// <summary>The great map. It opens so that the hero and his goals are all on it.</summary>
public sealed class MapViewController : BaseController<MapView>
{
    /// <summary>Metres from the middle of the picture to its upper edge.</summary>
    const float ZoomPerNotch = 50;

    /// <summary>Around the hero and his goals, as a share of the way between them.</summary>
    const float Margin = 0.4f;

    /// <summary>Sees the map; switched off, since nothing of the world is drawn for it.</summary>
    public Camera mapCamera = null!;

    MoveMap? moveMap;

    /// <summary>What the player saw until a far goal showed him more. It is his again as soon as the goal is near.</summary>
    float? usualSize;

    /// <summary>Nearer with a positive amount.</summary>
    public void ZoomMap(float amount) => mapCamera.orthographicSize = ZoomMapButton.Allowed(mapCamera.orthographicSize + amount);

    public float GetOrthographicSize() => mapCamera.orthographicSize;

    protected override void OnInitialize()
    {
        moveMap = view.FindBelow<MoveMap>(includeInactive: true);
        if (moveMap.Exists())
            moveMap.MapCamera = mapCamera;
    }

    /// <summary>One looks for oneself first, and then for where to go.</summary>
    protected override void OnShow(bool resume)
    {
        if (moveMap.Exists())
            moveMap.Enabled = true;
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero)
            return;
        Vector3[] places = [hero.Position, .. ServiceLocator.Get<MapPlane>().OrNull()?.Goals ?? []];
        var (least, most) = (places.Aggregate(Vector3.Min), places.Aggregate(Vector3.Max));
        mapCamera.Transform.Position = ((least + most) / 2) with { Y = mapCamera.Transform.Position.Y };
        // The map fills it, but takes on its shape only when it is drawn.
        var (way, window) = (most - least, Screen.Size);
        var reach = MathF.Max(way.Z, way.X * window.Y / MathF.Max(1, window.X)) * (0.5f + Margin);
        // Sizes are below zero, so the smaller one shows more.
        var size = usualSize ?? mapCamera.orthographicSize;
        usualSize = -reach < size ? size : null;
        mapCamera.orthographicSize = ZoomMapButton.Allowed(MathF.Min(size, -reach));
    }

    protected override void OnHide(bool suspend)
    {
        if (moveMap.Exists())
            moveMap.Enabled = false;
    }

    protected override void OnRefresh(bool force) => ZoomMap(InputUtils.GetAxis("Camera Zoom") * ZoomPerNotch);
}
