namespace App.Powers;

/// <summary>Nothing hurts the hero while it stands.</summary>
public sealed class AbilityShieldBarrier : Ability, IDamageBlocker
{
    /// <summary>Seconds for which the hero weaves it.</summary>
    const float Weaving = 1;

    float animTimer;

    public bool IsDamageBlocked(float damage) => IsRunning;

    protected override void OnActivated(Vector3 position)
    {
        ShowGesture(AnimParam);
        animTimer = Weaving;
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (animTimer <= 0)
            return;
        animTimer -= deltaTime;
        // Once: another power may need his hands next.
        if (animTimer <= 0)
            ShowGesture(0);
    }

    protected override void OnOwnerDied()
    {
        ShowGesture(0);
        Deactivate();
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.ShieldBarrierEnergyCost);

    /// <summary>His hands are free again long before it goes.</summary>
    void ShowGesture(int gesture) => PlayerOwner.OrNull()?.AnimatorHandler.OrNull()?.MagicShield = gesture;
}
