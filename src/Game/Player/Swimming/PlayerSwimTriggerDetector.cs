namespace App.Player;

/// <summary>Tells whether one part of a swimmer's body is in the water.</summary>
public sealed class PlayerSwimTriggerDetector : Component
{
    const float SecondsBetweenChecks = 0.5f;

    /// <summary>Metres by which it may rise above the surface and still count as wet.</summary>
    public float walkUnderwaterOffset = 0.05f;

    /// <summary>Leaves the water only when it is so far outside, and not as soon as it no longer touches it.</summary>
    public bool UseWaterSurfaceYPosition = true;

    readonly DurationTimer stopCheckTimer = new();
    Collider own = null!;
    Health? ownerHealth;
    Water? currentWater;
    bool isInsideWater;

    /// <summary>Told in every physics step in which it touches water.</summary>
    public event Action<Water?>? OnStartSwim;

    public event Action? OnEndSwim;

    /// <summary>In a dry place below the surface: a tunnel, a boat.</summary>
    public bool IsWaterBlocked { get; private set; }

    public bool IsInsideWater
    {
        get => isInsideWater && !IsWaterBlocked;
        set
        {
            isInsideWater = value;
            if (value)
                OnStartSwim?.Invoke(currentWater);
            else
                OnEndSwim?.Invoke();
        }
    }

    protected override void OnCreated()
    {
        own = this.GetComponentSafe<Collider>()!;
        ownerHealth = FindAbove<Health>();
        stopCheckTimer.Run(SecondsBetweenChecks);
    }

    /// <summary>Nobody is told of the waters that he leaves meanwhile. Those in which he wakes touch him anew.</summary>
    protected override void OnDisabled() => isInsideWater = IsWaterBlocked = false;

    /// <summary>Before it has touched the water by itself.</summary>
    public void Enter(Water water)
    {
        (currentWater, IsWaterBlocked) = (water, false);
        IsInsideWater = true;
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (ownerHealth.Exists() && ownerHealth.Dead())
            return;
        var tag = contact.Other.Object.Tag;
        if (tag == Tags.UnderwaterBlocker)
        {
            IsWaterBlocked = true;
            IsInsideWater = false;
        }
        else if (tag == Tags.Water && !IsWaterBlocked)
        {
            currentWater = contact.Other.Find<Water>();
            IsInsideWater = true;
        }
    }

    protected override void OnTriggerExit(Contact contact)
    {
        var tag = contact.Other.Object.Tag;
        if (tag == Tags.UnderwaterBlocker)
            IsWaterBlocked = false;
        else if (tag == Tags.Water && !UseWaterSurfaceYPosition)
            IsInsideWater = false;
    }

    protected override void OnPhysicsStep()
    {
        if (!UseWaterSurfaceYPosition || !IsInsideWater || !currentWater.Exists() || !stopCheckTimer.Done())
            return;
        if (!currentWater.Collider.Bounds.Grown(walkUnderwaterOffset).Overlaps(own.Bounds))
            IsInsideWater = false;
        stopCheckTimer.Run(SecondsBetweenChecks);
    }
}
