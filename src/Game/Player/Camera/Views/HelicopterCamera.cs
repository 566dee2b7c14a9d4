namespace App.Player;

/// <summary>Flies behind a helicopter, and before the walls that are there.</summary>
public sealed class HelicopterCamera : Component
{
    public float smooth = 10;

    public Transform? targetPosition { get; set; }

    protected override void OnLateFrame()
    {
        Transform.Chase(targetPosition, smooth);
        if ((targetPosition.OrNull()?.Parent).OrNull() is { } helicopter)
            Transform.Position = CameraObstacles.Toward(helicopter.Position, Transform.Position);
    }
}
