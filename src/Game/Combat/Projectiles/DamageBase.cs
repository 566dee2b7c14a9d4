namespace App.Weapons;

/// <summary>Everything that is fired or thrown and hurts where it arrives.</summary>
public abstract class DamageBase : Component
{
    /// <summary>Shown where it goes off.</summary>
    public SceneObject? Effect;

    /// <summary>Who fired; he answers for the damage.</summary>
    public SceneObject? Owner;
    public int Damage = 20;

    /// <summary>Goes off again and again.</summary>
    public bool cyclic;

    /// <summary>Counts for nothing yet.</summary>
    public int CountInSec;
    public string[] TargetTag = [Tags.Enemy];

    /// <summary>Tags of what is never hurt.</summary>
    public string[] IgnoreTag = [];
    public SmartPooler? smartPooler;

    /// <summary>Off for most pellets of a shot, so that a wall isn't hidden by dust.</summary>
    public bool emitImpactParticles = true;

    public bool DoDamageCheck(SceneObject target) => !IgnoreTag.Contains(target.Tag);

    /// <summary>It leaves from within him, or from the vehicle in which he sits; a train only carries him.</summary>
    protected SceneObject? Source => Owner.Exists() ? VehicleComponents.CarrierOf(Owner) : null;

    protected SmartPooler? Pooler => smartPooler.Exists() ? smartPooler : smartPooler = ServiceLocator.Get<SmartPooler>();

    /// <summary>
    /// Goes on to where it will meet something in this step that one sees beyond the solid colliders: that touches nothing by itself.
    /// </summary>
    protected bool ReachSilhouette()
    {
        if (!TryFind(out Body? body)
            || !PhysicsQuery.Ray(Transform.Position, body.Velocity, out var hit, body.Velocity.Length() * Time.Delta, RayShoot.Mask)
            || hit.Collider.Object.Layer != Layers.Silhouette || Source.OrNull() is { } source && hit.Collider.Object.IsBelow(source))
            return false;
        Transform.Position = hit.Point;
        return true;
    }

    /// <summary>An effect that hurts does so in the name of whoever fired.</summary>
    protected void HandOn(SceneObject effect)
    {
        if (effect.TryFind(out DamageBase? damage))
            (damage.smartPooler, damage.Owner, damage.TargetTag, damage.IgnoreTag) = (smartPooler, Owner, TargetTag, IgnoreTag);
    }
}
