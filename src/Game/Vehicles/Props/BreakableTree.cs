namespace App.Vehicles;

/// <summary>Loses its leaves when it falls.</summary>
public sealed class BreakableTree : BreakableItem
{
    public Collider[] crownColliders = [];
    public SceneObject? foliageEffect;

    /// <summary>For each part of the crown; the upper end does not count.</summary>
    public IntRange effectsAmount;

    protected override void OnDynamicState()
    {
        if (Find<DestroyableVegetation>().OrNull()?.IsRuined == true)
            return;
        foreach (var crown in crownColliders)
        {
            for (var left = effectsAmount.GetRandomValue(); left > 0; left--)
                Scatter(crown);
            crown.Object.Active = false;
        }
    }

    void Scatter(Collider crown)
    {
        var radius = crown is SphereCollider sphere ? sphere.radius : 1;
        var aside = Chance.InsideSphere();
        var way = Maths.SafeNormalize(aside) * Chance.Range(1, MathF.Max(1, radius));
        if (foliageEffect.Exists())
            ServiceLocator.Get<SmartPooler>(showError: true).OrNull()?.Pop(foliageEffect, crown.Transform.Position + aside + way,
                Maths.LookRotation(way));
    }
}
