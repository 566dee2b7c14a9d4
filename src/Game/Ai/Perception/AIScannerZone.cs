namespace App.AI;

/// <summary>A ring around somebody's eyes, and how well he notices the hero in it.</summary>
public sealed class AIScannerZone
{
    public float maxDistance;

    /// <summary>A hero nobody thought of can be noticed here.</summary>
    public bool trackNew;

    /// <summary>Seconds for which a sighting is remembered.</summary>
    public float keepTrackDuration;

    /// <summary>Also behind the back.</summary>
    public bool use360Angle;

    /// <summary>Nothing may be in the way to notice him.</summary>
    public bool useRaycast;

    /// <summary>Nothing may be in the way to keep him in sight.</summary>
    public bool useRaycastTracked;
}
