/*
 * Exchanges a prop once for its Prefab and hands what struck it on to the copy. A vehicle's hit, a
 * laser and a blast all end in Break, which returns null once the prop is broken or if it has no
 * Prefab, and then nothing is pushed. Hits and lasers push the copy the way the camera looks, a
 * blast along its own force.
 */
namespace App.Vehicles;

/// <summary>A prop that is exchanged for a broken one.</summary>
public sealed class BreakableItemInstantiate : Component, IBreakableProp
{
    /// <summary>Kilogram metres a second.</summary>
    const float BreakMomentum = 4000;

    public bool tankObject;

    /// <summary>The broken one.</summary>
    public SceneObject? Prefab;

    bool broken;

    public event Action<BreakableItemInstantiate>? Breaked;

    protected override void OnCollisionEnter(Collision collision)
    {
        if (broken || collision.OtherObject.Tag != Tags.Vehicle || !collision.OtherBody.Exists())
            return;
        var momentum = BreakableItem.MomentumOf(collision, tankObject);
        // A vehicle of 1000 kilograms has to come faster than 4 metres a second, or 32 for a
        // tankObject, where an eighth counts.
        if (momentum <= BreakMomentum)
            return;
        // Without a body the prop weighs 0 here, and the vehicle gets all its relative velocity
        // back.
        BreakableItem.GiveWay(collision, Find<Body>().OrNull()?.mass ?? 0);
        DynamicState(MathF.Min(momentum, BreakableItem.MaxMomentum));
    }

    public void OnLaserDamage() => DynamicState(BreakableItem.LaserMomentum);

    public void DynamicState(float momentum)
    {
        if (Break().OrNull() is not { } copy)
            return;
        copy.Find<Body>().OrNull()?.AddForce(ServiceLocator.GetCamera()!.Transform.Forward * (momentum / BreakableItem.MomentumPerImpulse),
            ForceMode.Impulse);
        copy.Find<AudioSource>().OrNull()?.Play();
    }

    public void DestroyByForce(Vector3 force, float massModifier)
    {
        if (Break().OrNull() is not { } copy)
            return;
        // The copy may be such a prop itself: then it breaks in turn and passes the force on.
        if (copy.TryFind(out BreakableItemInstantiate? next))
            next.DestroyByForce(force, massModifier);
        else if (copy.TryFind(out Body? body))
            body.AddForce(force * (massModifier > 0 ? body.mass * massModifier : 1));
    }

    /// <summary>Puts the broken one in its place, once.</summary>
    SceneObject? Break()
    {
        if (broken || !Prefab.Exists())
            return null;
        broken = true;
        var copy = Prefab.Instantiate(Transform.Position, Transform.Rotation);
        Breaked?.Invoke(this);
        Breaked = null;
        Object.Active = false;
        Object.Destroy();
        return copy;
    }
}
