/*
 * Sets a storm on the ground at the chosen place and lets it rage once the casting is over.
 * OnActivated creates the effect hidden, OnCastingFinished shows it and switches on the damage
 * sphere of StormBase, and OnDeactivated destroys it.
 */
namespace App.Powers;

/// <summary>A thunderstorm over one place.</summary>
public sealed class AbilityStorm : StormBase
{
    /// <summary>What is seen of it.</summary>
    public SceneObject? effect;

    SceneObject? instantiateEffect;

    /// <summary>
    /// The attribute is added as a share: a base of 50 with 0.2 gives 60 a second.
    /// </summary>
    public override float GetFinalDamage() =>
        Settings.baseDamage * (1 + PlayerOwner.GetAttributeValuePercentual(AttributeType.StormDamage));

    protected override void OnActivated(Vector3 position)
    {
        base.OnActivated(position);
        Transform.Position = position = GroundBelow(position);
        instantiateEffect.OrNull()?.Destroy();
        instantiateEffect = effect.OrNull()?.Instantiate(position, Quaternion.Identity, Object);
        instantiateEffect.SetActiveSafe(false);
    }

    protected override void OnCastingFinished()
    {
        // The storm may have been ended during the casting; it must not start raging then.
        if (!IsRunning)
            return;
        IsRaging = true;
        instantiateEffect.SetActiveSafe(true);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        instantiateEffect.OrNull()?.Destroy();
        instantiateEffect = null;
    }

    protected override float DamageTo(Health person) => GetFinalDamage();

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.StormEnergyCost);

    protected override bool CanActivate() => true;
}
