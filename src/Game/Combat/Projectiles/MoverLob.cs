namespace App.Weapons;

/// <summary>Flies in a high curve to where its target is when it is thrown, be it on a roof. Whoever walks on is missed.</summary>
public sealed class MoverLob : WeaponBase
{
    /// <summary>Seconds: until it vanishes, and at least on the way.</summary>
    public float lifetime = 8, shortestFlight = 1.2f;

    /// <summary>Metres a second, over the ground.</summary>
    public float speed = 16;

    /// <summary>Shown where it will come down.</summary>
    public SceneObject? landingMark;

    /// <summary>So many times as long as a throw that only just gets as high as a roof: it goes over the edge and comes down.</summary>
    const float OverTheEdge = 1.4f;

    bool isNew;

    protected override void OnEnabled() => isNew = true;

    protected override void OnPhysicsStep()
    {
        if (!isNew || !TryFind(out Body? body))
            return;
        isNew = false;
        Object.Release(lifetime);
        var way = Target.Exists() ? Target.Transform.Position - Transform.Position : Transform.Forward * speed;
        var climb = MathF.Sqrt(2 * MathF.Max(0, way.Y) / -PhysicsWorld.Gravity.Y);
        var seconds = MathF.Max(MathF.Max(shortestFlight, climb * OverTheEdge), Maths.Flat(way).Length() / speed);
        body.Velocity = way / seconds - PhysicsWorld.Gravity * (seconds / 2);
        // Above the ground, which would else hide the mark.
        if (landingMark.Exists())
            ServiceLocator.Get<SmartPooler>()
                .OrNull()?.Pop(landingMark, Transform.Position + way + Vector3.UnitY * 0.1f, Quaternion.Identity);
    }
}
