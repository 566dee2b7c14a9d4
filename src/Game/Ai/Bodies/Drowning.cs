namespace App.AI;

/// <summary>Most people of the city can't swim: whoever has his head under water dies when his breath is gone.</summary>
public sealed class Drowning : BaseUnderwaterTrigger
{
    /// <summary>Seconds.</summary>
    public float breath = 7;

    Health health = null!;
    float submerged;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        health = this.GetComponentSafe<Health>()!;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        submerged = IsUnderWater && Collider!.Bounds.Max.Y < ActiveWater!.WaterSurfaceYpos ? submerged + Time.Delta : 0;
        if (submerged > breath && !health.Dead())
            health.Kill(DamageTypes.Internal, null);
    }
}
