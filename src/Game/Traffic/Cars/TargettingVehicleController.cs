namespace App.Traffic;

/// <summary>Drives a car to a goal off the lanes.</summary>
public sealed class TargettingVehicleController : AbstractAIScript
{
    /// <summary>Metres a second.</summary>
    public float expectedSpeed = 14;
    public float slowSpeed = 6;
    public float reverseDuration = 2.5f;
    public float reverseSteerPerMinute = 30;

    public event Action? OnCloseToRoute { add { } remove { } } // open

    public bool HasTarget { get; private set; }
    public Transform? TargetTransform { get; private set; }
    public Vector3 Target { get; private set; }
    public TargetMode TargetMode { get; private set; }

    public void SetTarget(Transform? target) { } // open

    public void SetTarget(Vector3 position, TargetMode mode) { } // open

    public void ClearTarget() { } // open
}
