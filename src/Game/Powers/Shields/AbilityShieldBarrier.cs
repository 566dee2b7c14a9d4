namespace App.Powers;

/// <summary>Nothing hurts the hero while it stands.</summary>
public sealed class AbilityShieldBarrier : Ability, IDamageBlocker
{
    /// <summary>Seconds for which the hero weaves it.</summary>
    const float Weaving = 1;

    float animTimer;

    public bool IsDamageBlocked(float damage) => IsRunning;

    protected override void OnActivated(Vector3 position) => animTimer = Weaving;

    protected override void OnUpdate(float deltaTime)
    {
        Transform.Position = OwnersPlace;
        if (animTimer <= 0)
            return;
        animTimer -= deltaTime;
        // His hands are free again long before it goes.
        if (animTimer <= 0)
            EndGesture();
    }

    protected override void OnOwnerDied()
    {
        EndGesture();
        Deactivate();
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.ShieldBarrierEnergyCost);
}
