namespace App.Bosses;

/// <summary>How hard one attack hits, and how it pushes.</summary>
public sealed class HitType
{
    /// <summary>Whose settings the hit uses; without one it does nothing.</summary>
    public BossAreaDamage? areaDamage;
    public float DamageMin = 50, DamageMax = 150;

    public float GetDamage() => Chance.Range(DamageMin, DamageMax);
}
