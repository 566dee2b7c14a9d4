namespace App.Powers;

/// <summary>Locks a person up in ice. When it bursts, so does his heart.</summary>
public sealed class IceCrystalAbilityEffect : AbilityEffect
{
    public SceneObject? crystal;

    /// <summary>What flies when it bursts.</summary>
    public SceneObject? shards;

    /// <summary>Frost on the body itself.</summary>
    public PSMeshRendererUpdater? frost;

    AITransitions? aiTransitions;

    /// <summary>Who stands in it. Others lay there already.</summary>
    RagdollHelper? standing;

    protected override void OnActivate()
    {
        crystal.SetActiveSafe(true);
        shards.SetActiveSafe(false);
        frost.OrNull()?.UpdateMeshEffect(Target!);
        aiTransitions = Target!.FindBelow<AITransitions>();
        aiTransitions.OrNull()?.ResetStates();
        standing = Target.TryFind(out RagdollHelper? body) && !body.VeryRagdolled ? body : null;
        Target.Find<IParalyzable>().OrNull()?.Paralyze(duration);
    }

    /// <summary>No behaviour begins. Whoever is thrown over or taken out of the street leaves the ice behind.</summary>
    protected override void OnUpdate()
    {
        if (aiTransitions.Exists() && !Target!.ActiveInHierarchy || standing.OrNull()?.VeryRagdolled == true)
            Deactivate();
        aiTransitions.OrNull()?.ResetStates();
    }

    protected override void OnDeactivate()
    {
        crystal.SetActiveSafe(false);
        shards.SetActiveSafe(true);
        frost.OrNull()?.Clear();
        (aiTransitions, standing) = (null, null);
        if (!Target.Exists() || !Target.ActiveInHierarchy)
            return;
        // Somebody else may have taken it meanwhile.
        if ((Target.FindBelow<StreetVehicleAIModule>().OrNull()?.MyVehicle).OrNull() is { } vehicle && vehicle.Driver == Target.Transform)
            vehicle.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false);
        if (Target.TryFind(out Health? health) && !health.Dead())
            health.ApplyDamage(health.MaxHealth, 0, Owner);
    }
}
