namespace App.AI;

/// <summary>Most people of the city can't swim: whoever has his head under water dies when his breath is gone.</summary>
public sealed class Drowning : BaseUnderwaterTrigger
{
    /// <summary>Seconds.</summary>
    public float breath = 7;

    Health health = null!;
    RagdollHelper? ragdoll;
    float submerged;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        health = this.GetComponentSafe<Health>()!;
        ragdoll = Find<RagdollHelper>();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (health.Dead())
            return;
        // A limp body drifts away from where he fell.
        var hasNoAir = ragdoll.OrNull() is { VeryRagdolled: true } limp ? limp.IsAdrift
            : IsUnderWater && Collider!.Bounds.Max.Y < ActiveWater!.WaterSurfaceYpos;
        submerged = hasNoAir ? submerged + Time.Delta : 0;
        if (submerged > breath)
            health.Kill(DamageTypes.Internal, null);
    }
}
