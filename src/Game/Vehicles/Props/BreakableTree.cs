/*
 * Strips a tree's crown at the moment when its base class turns it into a body. Release calls
 * OnDynamicState before it adds that body, for a hit, a blast or a laser alike. A tree that bursts
 * doesn't come through here.
 */
namespace App.Vehicles;

/// <summary>Loses its leaves when it falls.</summary>
public sealed class BreakableTree : BreakableItem
{
    public Collider[] crownColliders = [];
    public SceneObject? foliageEffect;

    /// <summary>For each part of the crown; the upper end does not count.</summary>
    public IntRange effectsAmount;

    bool isBare;

    protected override void OnDynamicState()
    {
        var plant = Find<DestroyableVegetation>();
        // A beam can bring the same tree here repeatedly, but its leaves scatter only once.
        if (isBare || plant.OrNull()?.IsRuined == true)
            return;
        isBare = true;
        foreach (var crown in crownColliders)
        {
            for (var left = effectsAmount.GetRandomValue(); left > 0; left--)
                Scatter(crown);
            crown.Object.Active = false;
        }
        if (plant.Exists())
            Undress(plant);
    }

    /// <summary>What a fire would leave of it, in its own colours.</summary>
    void Undress(DestroyableVegetation plant)
    {
        if (!plant.normalState.Exists() || !plant.burnedState.Exists())
            return;
        plant.normalState.Active = false;
        // Only the mesh comes from burnedState. The plant keeps the bare object as its normalState
        // from now on.
        plant.normalState = new("Bare") { Components = { new MeshRenderer { mesh = plant.burnedState.Find<MeshRenderer>()!.mesh } } };
        Object.Children.Add(plant.normalState);
    }

    void Scatter(Collider crown)
    {
        var radius = crown is SphereCollider sphere ? sphere.radius : 1;
        var aside = Chance.InsideSphere();
        // With a radius of 3 this is 1 to 3 long, with 1 or less exactly 1. It points the same way
        // as aside, so both lead outwards.
        var way = Maths.SafeNormalize(aside) * Chance.Range(1, MathF.Max(1, radius));
        if (foliageEffect.Exists())
            ServiceLocator.Get<SmartPooler>(showError: true).OrNull()?.Pop(foliageEffect, crown.Transform.Position + aside + way,
                Maths.LookRotation(way));
    }
}
