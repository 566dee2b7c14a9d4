namespace App.Showpieces;

/// <summary>Keeps each angle of its object between two bounds.</summary>
public sealed class rotateLimit : Component
{
    /// <summary>Degrees, 0 to 360.</summary>
    public Vector3 MinRange, MaxRange = new(360);

    protected override void OnFrame() => Transform.LocalEulerAngles = Vector3.Clamp(Transform.LocalEulerAngles, MinRange, MaxRange);
}
