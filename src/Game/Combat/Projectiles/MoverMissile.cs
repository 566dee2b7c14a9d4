namespace App.Weapons;

/// <summary>Flies on its own motor and follows a target.</summary>
public sealed class MoverMissile : WeaponBase
{
    /// <summary>Seconds before its end at which it goes off by itself.</summary>
    const float GoesOffBefore = 0.5f;

    /// <summary>How eagerly it turns.</summary>
    public float Damping = 3;

    /// <summary>Metres a second for each physics step in a second: 50 is one metre a second. At first, and at most.</summary>
    public float Speed = 80, SpeedMax = 80;

    /// <summary>What it gains in a second.</summary>
    public float SpeedMult = 1;

    /// <summary>Cosine of the widest angle at which it takes or keeps a target.</summary>
    public float TargetLockDirection = 0.5f;

    /// <summary>In metres.</summary>
    public int DistanceLock = 70;

    /// <summary>Frames before it looks for a target.</summary>
    public int DurationLock = 40;
    public bool Seeker;

    /// <summary>Seconds.</summary>
    public float LifeTime = 5;

    float speed, timeCount;
    int timetorock;
    bool locked, isGone;

    protected override void OnEnabled()
    {
        (speed, timeCount, timetorock) = (Speed, Time.Now, 0);
        locked = isGone = false;
    }

    protected override void OnPhysicsStep()
    {
        if (TryFind(out Body? body))
            body.Velocity = Transform.Forward * speed * Time.Delta;
        if (speed < SpeedMax)
            speed += SpeedMult * Time.Delta;
    }

    protected override void OnFrame()
    {
        if (isGone)
            return;
        if (Time.Now >= timeCount + LifeTime - GoesOffBefore && TryFind(out Damage? damage))
        {
            isGone = true;
            damage.Active(damage.Effect);
            return;
        }
        if (Time.Now >= timeCount + LifeTime)
        {
            isGone = true;
            Object.Release();
            return;
        }
        Follow();
        if (Seeker)
            Seek();
    }

    void Follow()
    {
        if (!Target.Exists())
            return;
        var way = Target.Transform.Position - Transform.Position;
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(way), Math.Min(1, Time.Delta * Damping));
        if (CosineTo(Target) < TargetLockDirection)
            Target = null;
    }

    void Seek()
    {
        if (timetorock <= DurationLock)
        {
            timetorock++;
            return;
        }
        if (!locked && !Target.Exists())
            TakeNearest();
        if (!Target.Exists())
            locked = false;
    }

    void TakeNearest()
    {
        var nearest = (float)DistanceLock;
        foreach (var tag in TargetTag)
            foreach (var candidate in ServiceLocator.GetGameObjects(tag))
            {
                var distance = Vector3.Distance(candidate.Transform.Position, Transform.Position);
                if (distance >= nearest || CosineTo(candidate) < TargetLockDirection)
                    continue;
                (nearest, Target, locked) = (distance, candidate, true);
            }
    }

    float CosineTo(SceneObject other) =>
        Vector3.Dot(Maths.SafeNormalize(other.Transform.Position - Transform.Position), Transform.Forward);
}
