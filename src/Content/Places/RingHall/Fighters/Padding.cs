namespace Content.Places.RingHall.Fighters;

/// <summary>
/// Gloves are soft, and a bout should last: who wears it gets back a part of what each blow took. Where nobody wears it, it is the hero's.
/// </summary>
sealed class Padding : Component
{
    /// <summary>Of each blow.</summary>
    public float share;

    protected override void OnFirstFrame()
    {
        var health = Find<Health>().OrNull() ?? ServiceLocator.GetPlayerModel().Health!;
        health.OnDamage += (damage, _, _) => health.Heal(damage * share);
    }
}
