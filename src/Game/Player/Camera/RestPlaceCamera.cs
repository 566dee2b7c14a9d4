namespace App.Player;

/// <summary>Looks about from a bench or a bed.</summary>
public sealed class RestPlaceCamera : Component
{
    public float clampVerticalAngle = 60;

    public Transform? CameraPosition { get; set; }
}
