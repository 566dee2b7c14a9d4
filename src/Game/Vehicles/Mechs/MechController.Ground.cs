namespace App.Vehicles;

/// <summary>How a mech meets the ground: standing, landing and step by step.</summary>
public sealed partial class MechController
{
    /// <summary>Metres above its feet from where it feels down.</summary>
    const float ProbeHeight = 1;

    /// <summary>Metres that it feels down while it stands, and while it lands.</summary>
    const float StandingReach = 3, LandingReach = 5;

    /// <summary>Metres from the ground at which it touches it.</summary>
    const float Touching = 1;

    /// <summary>Metres above the ground at which its wave begins.</summary>
    const float WaveHeight = 0.1f;

    static readonly int groundMask = Layers.Mask(Layers.Ground, Layers.Climbable, Layers.Impact, Layers.Enemy);
    static readonly RayHit[] hits = new RayHit[128];

    /// <summary>It has come down from the air.</summary>
    public event Action? Landed;

    float timeToNextStep;

    /// <summary>Seconds that the present step takes.</summary>
    public float StepInterval { get; private set; } = 1;

    /// <summary>Steps taken so far; the feet take turns.</summary>
    public int StepCount { get; private set; }

    /// <summary>How much of the present step is done, 0 to 1.</summary>
    public float StepShare => Math.Clamp(1 - timeToNextStep / StepInterval, 0, 1);

    public bool IsGrounded => GetGroundHit(StandingReach) is { } ground && Transform.Position.Y - ground.Y <= Touching;

    /// <summary>Answers whether it has come down; then everybody around feels it.</summary>
    public bool TryLand()
    {
        if (GetGroundHit(LandingReach) is not { } ground || Transform.Position.Y - ground.Y > Touching)
            return false;
        ActivateShockwave(Transform.Position with { Y = ground.Y + WaveHeight });
        Landed?.Invoke();
        return true;
    }

    Vector3? GetGroundHit(float distance)
    {
        var count = PhysicsQuery.BoxCastAll(Transform.Position + Vector3.UnitY * ProbeHeight, BoxCast.Size, Transform.Rotation,
            -Vector3.UnitY,
            hits, distance, groundMask, Triggers.Ignore);
        RayHit? nearest = null;
        for (var i = 0; i < count; i++)
            if (hits[i].Collider!.Object.Root != Object && (nearest is not { } best || hits[i].Distance < best.Distance))
                nearest = hits[i];
        Array.Clear(hits, 0, count);
        return nearest?.Point;
    }

    void Step(float speed, float interval)
    {
        timeToNextStep -= Time.PhysicsStep;
        if (timeToNextStep > 0 || speed == 0 || !Sounds.Exists() || PickNext(Sounds.FootStepClips) is not { } clip)
            return;
        timeToNextStep = StepInterval = interval;
        StepCount++;
        Sounds.FootSteps.OrNull()?.PlayOneShot(clip);
        Sounds.LegMoves.OrNull()?.PlayOneShot(PickNext(Sounds.LegsMoveClips));
    }

    /// <summary>Never the same twice, if there are several.</summary>
    static AudioClip? PickNext(AudioClip[] clips)
    {
        if (clips.Length > 1)
        {
            var next = Chance.Range(1, clips.Length);
            (clips[0], clips[next]) = (clips[next], clips[0]);
        }
        return clips.Length > 0 ? clips[0] : null;
    }
}
