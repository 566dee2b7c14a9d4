/*
 * Arms a ball on activation and turns its first collision into an explosion. OnActivated hooks
 * Detonate to the monitor; Detonate unhooks itself, hides the ball and starts the explosion at the
 * contact point.
 */
namespace App.Powers;

/// <summary>A ball of ice that bursts at the first thing it touches.</summary>
public sealed class AbilityFrostBomb : Ability
{
    /// <summary>The bomb itself; how it moves is its own business.</summary>
    public CollisionMonitor monitor = null!;
    public ProgressiveExplosion explosion = null!;

    Vector3 spherePos;

    SceneObject Sphere => monitor.Object;

    /// <summary>
    /// With a base of 100 and an attribute of 0.2 this gives 120.
    /// </summary>
    public override float GetFinalDamage() =>
        Settings.baseDamage * (1 + PlayerOwner.GetAttributeValuePercentual(AttributeType.FrostBombDamage));

    protected override void OnInitialized() => spherePos = Sphere.Transform.LocalPosition;

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = position;
        monitor.Collision = Detonate;
        // The ball has moved away during its last flight, so it goes back to its remembered place
        // and loses its old speed below.
        Sphere.Transform.LocalPosition = spherePos;
        Sphere.Active = true;
        if (Sphere.TryFind(out Body? body))
            body.Velocity = body.AngularVelocity = Vector3.Zero;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        explosion.Object.Active = false;
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.FrostBombEnergyCost);

    void Detonate(Collision collision)
    {
        // Cleared first, so further contacts cannot set off a second explosion.
        monitor.Collision = null;
        Sphere.Active = false;
        (explosion.Damage, explosion.Radius) = (GetFinalDamage(), GetFinalRadius());
        // Moved as well as passed to Explode, because plants are burst from the transform's
        // position, not from origin.
        explosion.Transform.Position = collision.Points[0];
        explosion.Object.Active = true;
        explosion.Explode(collision.Points[0], Owner);
    }
}
