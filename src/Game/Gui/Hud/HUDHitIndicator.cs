namespace App.GUI.HUD;

/// <summary>Arrows around the middle of the screen towards whoever has just hurt the hero, as seen from the camera.</summary>
public sealed class HUDHitIndicator : Component
{
    readonly List<HitIndicator> indicators = new(8);
    Transform? owner;
    Camera? _camera;

    public void Initialize(Transform player)
    {
        owner = player;
        _camera = ServiceLocator.GetCamera();
        indicators.Clear();
        FindAllBelow(indicators, includeInactive: true);
    }

    /// <summary>With all arrows in use nothing happens. Whoever drowns or stands in his own fire knows who did it.</summary>
    public void Show(SceneObject? aggressor)
    {
        if (!aggressor.Exists() || aggressor.Transform == owner)
            return;
        foreach (var indicator in indicators)
        {
            if (!indicator.IsReady && indicator.Target != aggressor.Transform)
                continue;
            Object.Active = true;
            indicator.Show(aggressor.Transform);
            return;
        }
    }

    public static Vector3 To2D(Vector3 value) => Maths.Flat(value);

    protected override void OnFrame()
    {
        if (!_camera.Exists())
            _camera = ServiceLocator.GetCamera();
        if (!_camera.Exists() || !owner.Exists())
            return;
        var ahead = To2D(_camera.Transform.Forward);
        foreach (var indicator in indicators)
            if (indicator.Target.OrNull() is { } target)
                indicator.Transform.LocalEulerAngles =
                    new(0, 0, -Maths.SignedAngle(ahead, To2D(target.Object.Whereabouts - owner.Object.Whereabouts), Vector3.UnitY));
    }
}
