namespace App.GUI;

public sealed class MapViewController : BaseController<MapView>
{
    const float ZoomPerNotch = 50;

    /// <summary>Sees the map; switched off, since nothing of the world is drawn for it.</summary>
    public Camera mapCamera = null!;

    MoveMap? moveMap;

    /// <summary>Nearer with a positive amount.</summary>
    public void ZoomMap(float amount) => mapCamera.orthographicSize = ZoomMapButton.Allowed(mapCamera.orthographicSize + amount);

    public float GetOrthographicSize() => mapCamera.orthographicSize;

    protected override void OnInitialize()
    {
        moveMap = view.FindBelow<MoveMap>(includeInactive: true);
        if (moveMap.Exists())
            moveMap.MapCamera = mapCamera;
    }

    /// <summary>One looks for oneself first.</summary>
    protected override void OnShow(bool resume)
    {
        if (moveMap.Exists())
            moveMap.Enabled = true;
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero)
            mapCamera.Transform.Position = hero.Position with { Y = mapCamera.Transform.Position.Y };
    }

    protected override void OnHide(bool suspend)
    {
        if (moveMap.Exists())
            moveMap.Enabled = false;
    }

    protected override void OnRefresh(bool force) => ZoomMap(InputUtils.GetAxis("Camera Zoom") * ZoomPerNotch);
}
