namespace App.Weapons;

/// <summary>Finds what a homing missile shall follow.</summary>
public sealed partial class WeaponLauncher
{
    /// <summary>Metres that the gun looks ahead.</summary>
    public int MaxAimRange = 10000;

    /// <summary>Metres within which a target can be locked.</summary>
    public float DistanceLock = 200;

    /// <summary>Seconds before a target is locked, and before the next one.</summary>
    public float TimeToLock = 2;

    /// <summary>Cosine of the widest angle between the muzzle and a target.</summary>
    public float AimDirection = 0.8f;
    public bool Seeker;

    /// <summary>Marks on the screen for what is locked and what can be.</summary>
    public bool ShowHUD = true;
    public bool ShowCrosshair;
    public Picture? CrosshairTexture, TargetLockOnTexture, TargetLockedTexture;

    /// <summary>When it last had no target.</summary>
    float timetolockcount;
    SceneObject? target;

    /// <summary>Where the gun points.</summary>
    public Vector3 AimPoint { get; private set; }

    public SceneObject? AimObject { get; private set; }

    /// <summary>What the next missile will follow.</summary>
    public SceneObject? LockedTarget => target.OrNull();

    public void Unlock()
    {
        timetolockcount = Time.Now;
        target = null;
    }

    /// <summary>Whether something lies close enough and ahead, so that it can be locked.</summary>
    public bool IsInSight(SceneObject candidate) =>
        CosineTo(candidate) >= AimDirection && DistanceTo(candidate) < DistanceLock;

    void FindAimPoint()
    {
        var way = OnScreenAiming && Camera.Main.Exists()
            ? Camera.Main.SightRay(Input.MousePosition)
            : new Ray(Transform.Position, Transform.Forward);
        if (!PhysicsQuery.Ray(way, out var hit, MaxAimRange))
            (AimPoint, AimObject) = (way.At(MaxAimRange), null);
        // Its own missiles fly ahead of it, and are no target.
        else if (Missile.Exists() && hit.Collider.Object.Tag != Missile.Tag)
            (AimPoint, AimObject) = (hit.Point, hit.Collider.Object);
    }

    void SeekTarget()
    {
        if (Time.Now <= timetolockcount + TimeToLock)
            return;
        foreach (var tag in TargetTag)
            if (AimObject.Exists() && AimObject.Tag == tag)
            {
                if (DistanceTo(AimObject) < DistanceLock)
                    target = AimObject;
            }
            else if (NearestInSight(tag).OrNull() is { } nearest)
                target = nearest;
    }

    SceneObject? NearestInSight(string tag)
    {
        SceneObject? nearest = null;
        World.FindAllByTag(tag, candidates);
        foreach (var candidate in candidates)
            if (IsInSight(candidate) && (!nearest.Exists() || DistanceTo(candidate) < DistanceTo(nearest)))
                nearest = candidate;
        return nearest;
    }

    void CheckLock()
    {
        if (target.Exists() && (DistanceTo(target) > DistanceLock || CosineTo(target) <= AimDirection))
            Unlock();
    }

    float DistanceTo(SceneObject other) => Vector3.Distance(other.Transform.Position, Transform.Position);

    float CosineTo(SceneObject other) =>
        Vector3.Dot(Maths.SafeNormalize(other.Transform.Position - Transform.Position), Transform.Forward);
}
