namespace App.Util;

/// <summary>A body of water: a trigger volume that carries what falls into it.</summary>
public sealed class Water : Component
{
    const float Gravity = 9.81f;

    /// <summary>Lift begins when a body's centre is this close above the surface, in metres.</summary>
    const float Reach = 1;

    /// <summary>Seconds between looks at who is still inside.</summary>
    public float refreshFrequency = 0.15f;

    /// <summary>Newtons, in units of gravity, for each metre of depth. The mass doesn't count, so what floats has to be light.</summary>
    public float waterUpForce = 2;

    /// <summary>Speeds are divided by this in every physics step.</summary>
    public float WaterDensity = 1.065f;

    /// <summary>Calms bobbing.</summary>
    public float bouncyDamp = 0.05f;

    readonly List<Floating> affected = new(20);
    readonly DurationTimer timer = new();
    DryPlace[] underwaterBlockers = [];
    WaterSplashesDetector? splashDetector;

    public Collider Collider { get; private set; } = null!;

    public float WaterSurfaceYpos => Collider.Bounds.Max.Y;

    /// <summary>Takes in a body that touches the water, unless it floats by rules of its own or lies in a dry place.</summary>
    public bool TryAdd(Collider col)
    {
        if (!WhoIs.Compare(col, WhoIs.Masks.BulletImpactResolving) || !col.TryFind(out Body? body) || Contains(col)
            || IsUnderwaterBlocked(col) || col.TryFind<CustomWaterUpforce>(out _))
            return false;
        affected.Add(new(col, body, null, IsDry: false));
        return true;
    }

    /// <summary>Takes in a body that floats by its own rules.</summary>
    public void Add(CustomWaterUpforce customWaterUpforce, Body rigidbody, Collider col) =>
        affected.Add(new(col, rigidbody, customWaterUpforce, IsDry: false));

    public void Remove(Collider col)
    {
        for (var i = affected.Count - 1; i >= 0; i--)
            if (affected[i].Collider == col)
                affected.RemoveAt(i);
    }

    public bool IsInsideWater(Collider collider) => Collider.Bounds.Overlaps(collider.Bounds);

    public bool IsInsideWater(Vector3 point) => Collider.Bounds.Contains(point);

    /// <summary>In a tunnel or cellar below the surface, where it is dry.</summary>
    public bool IsUnderwaterBlocked(Collider collider)
    {
        foreach (var dry in underwaterBlockers)
            if (dry.Overlaps(collider.Bounds))
                return true;
        return false;
    }

    public bool IsUnderwaterBlocked(Vector3 point)
    {
        foreach (var dry in underwaterBlockers)
            if (dry.Contains(point))
                return true;
        return false;
    }

    /// <param name="force">Size, 0 to 1.</param>
    public void ManualSplash(Vector3 position, float force)
    {
        if (!IsUnderwaterBlocked(position))
            splashDetector.OrNull()?.ManualSplash(position, force);
    }

    protected override void OnCreated()
    {
        underwaterBlockers = [.. ServiceLocator.GetGameObjects(Tags.UnderwaterBlocker)
            .SelectMany(dry => dry.FindAll<Collider>()).Select(DryPlace.Of)];
        Collider = Find<Collider>()!;
        splashDetector = Find<WaterSplashesDetector>();
        timer.Run(refreshFrequency);
    }

    protected override void OnEnabled() => WaterManager.Add(this);

    protected override void OnDisabled() => WaterManager.Remove(this);

    protected override void OnTriggerEnter(Contact contact) => TryAdd(contact.Other);

    protected override void OnTriggerExit(Contact contact) => Remove(contact.Other);

    protected override void OnPhysicsStep()
    {
        var isTimeToLook = timer.Done();
        if (isTimeToLook)
            timer.Run(refreshFrequency);
        for (var i = affected.Count - 1; i >= 0; i--)
        {
            var floating = affected[i];
            if (!floating.Collider.Exists() || !floating.Body.Exists() || isTimeToLook && !IsInsideWater(floating.Collider))
                affected.RemoveAt(i);
            else if (isTimeToLook)
                affected[i] = floating with { IsDry = IsUnderwaterBlocked(floating.Collider) };
        }
        foreach (var floating in affected)
            if (!floating.IsDry)
                Carry(floating);
    }

    bool Contains(Collider collider)
    {
        foreach (var floating in affected)
            if (floating.Collider == collider)
                return true;
        return false;
    }

    void Carry(in Floating floating)
    {
        var (_, body, custom, _) = floating;
        var center = body.WorldCenterOfMass;
        var lift = waterUpForce;
        if (custom.Exists())
            lift = custom.CurrentUpforce * (custom.MultiplyByMass ? body.mass : 1);
        var force = (WaterSurfaceYpos - center.Y + Reach) * lift;
        if (force > 0)
        {
            var isCalmed = !custom.Exists() || custom.forceMode == WaterForceMode.Point;
            body.AddForceAt(Vector3.UnitY * Gravity * (force - (isCalmed ? body.Velocity.Y * bouncyDamp : 0)), center);
        }
        body.Velocity /= WaterDensity;
    }

    /// <param name="Custom">Null for all that float by the water's own rules.</param>
    /// <param name="IsDry">Has drifted into a dry place. Behind it the water carries it again.</param>
    readonly record struct Floating(Collider Collider, Body Body, CustomWaterUpforce? Custom, bool IsDry);
}
