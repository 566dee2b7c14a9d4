namespace App.Player;

/// <summary>Moves the main camera about its anchor and keeps it out of walls.</summary>
public sealed class CameraRigController : Component
{
    /// <summary>The point it looks at.</summary>
    public Transform? Anchor { get; set; }

    /// <summary>The nearest it comes when something is in the way.</summary>
    public float minimumCollisionDistance = 0.5f;
}
