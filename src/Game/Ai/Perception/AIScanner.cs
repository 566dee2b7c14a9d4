namespace App.AI;

/// <summary>A person's eyes and ears for the hero.</summary>
public sealed class AIScanner : AbstractAIScript
{
    /// <summary>Seconds between two looks.</summary>
    public float interval = 0.8f;

    /// <summary>Degrees to each side.</summary>
    public float maxAngle = 30;
    public float hearDistance = 25;
    public AIScannerZonesAsset? zones;

    /// <summary>The eyes, when they aren't above the root.</summary>
    public Transform? raycastOrigin;

    /// <summary>Height of the eyes above the feet.</summary>
    public Vector3 RaycastOffset = new(0, 1.6f, 0);

    /// <summary>Game time at which the hero last made a noise.</summary>
    public static float LastNoiseTime { get; set; }

    /// <summary>Knows where the hero is.</summary>
    public bool HasTrackToPlayer { get; private set; }

    public bool TrackShootable { get; private set; }

    /// <summary>Nothing stands between the gun and the target.</summary>
    public bool Shootable { get; private set; }

    public void SetTrackShootable(bool isTracked) { } // open

    /// <summary>Learns from somebody who has seen the hero later.</summary>
    public void UpdateByOtherScanner(AIScanner other) { } // open

    public SceneObject? GetTarget() => null; // open
}
