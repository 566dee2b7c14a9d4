namespace App.Player;

/// <summary>Tells whether one part of a swimmer's body is in the water.</summary>
public sealed class PlayerSwimTriggerDetector : Component
{
    /// <summary>Metres by which it may rise above the surface and still count as wet.</summary>
    public float walkUnderwaterOffset = 0.05f;

    /// <summary>Leaves the water at its surface instead of at the edge of its volume.</summary>
    public bool UseWaterSurfaceYPosition = true;

    public event Action<Water?>? OnStartSwim;

    public event Action? OnEndSwim;

    public bool IsInsideWater
    {
        get; // open
        set
        {
            field = value;
            if (value)
                OnStartSwim?.Invoke(null);
            else
                OnEndSwim?.Invoke();
        }
    }
}
