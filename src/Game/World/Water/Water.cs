namespace App.Util;

/// <summary>A body of water: a trigger volume that carries what falls into it.</summary>
public sealed class Water : Component
{
    /// <summary>Seconds between looks at who is still inside.</summary>
    public float refreshFrequency = 0.15f;

    /// <summary>Lift, in weights, for each metre that a body's centre lies below the surface.</summary>
    public float waterUpForce = 2;

    /// <summary>Speeds are divided by this in every physics step.</summary>
    public float WaterDensity = 1.065f;

    /// <summary>Calms bobbing.</summary>
    public float bouncyDamp = 0.05f;

    readonly List<WaterTarget> affected = new(20);
    readonly DurationTimer timer = new();
    Bounds[] underwaterBlockers = [];

    public Collider Collider { get; private set; } = null!;

    public float WaterSurfaceYpos => Collider.Bounds.Max.Y;

    /// <summary>Takes in a body that touches the water, unless it floats by rules of its own or lies in a dry place.</summary>
    public bool TryAdd(Collider col) => throw new NotImplementedException(); // open

    /// <summary>Takes in a body that floats by its own rules.</summary>
    public void Add(CustomWaterUpforce customWaterUpforce, Body rigidbody, Collider col) =>
        affected.Add(new(col, rigidbody, customWaterUpforce));

    public void Remove(Collider col) => affected.RemoveAll(target => target.Collider == col);

    public bool IsInsideWater(Collider collider) => Collider.Bounds.Overlaps(collider.Bounds);

    public bool IsInsideWater(Vector3 point) => Collider.Bounds.Contains(point);

    /// <summary>In a tunnel or cellar below the surface, where it is dry.</summary>
    public bool IsUnderwaterBlocked(Collider collider) => underwaterBlockers.Any(dry => dry.Overlaps(collider.Bounds));

    public bool IsUnderwaterBlocked(Vector3 point) => underwaterBlockers.Any(dry => dry.Contains(point));

    /// <param name="force">Size, 0 to 1.</param>
    public void ManualSplash(Vector3 position, float force)
    {
        if (!IsUnderwaterBlocked(position))
            Find<WaterSplashesDetector>().OrNull()?.ManualSplash(position, force);
    }
}
