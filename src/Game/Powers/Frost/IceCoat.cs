namespace App.Powers;

/// <summary>What frost does to whatever it reaches: ice on every surface, which melts all at once, and nothing moves any more.</summary>
sealed class IceCoat
{
    static readonly List<IParalyzable> paralyzables = new(8);

    readonly List<Renderer> renderers = new(64);
    readonly List<AddMaterialOnHitEffect> effects = new(64);

    /// <summary>The dead need no ice, nor do statues, nor whoever stands in it already.</summary>
    public static bool CanFreeze(SceneObject person) => person.Find<Health>().OrNull()?.Dead() != true && !Statue.Is(person)
        && person.Find<Animator>().OrNull()?.IsFrozen != true;

    /// <summary>Locks a person up for as long as the effect lasts.</summary>
    public static AbilityEffect? Freeze(SceneObject person, GameplayEffect? frozenEffect, SceneObject owner,
        Action<AbilityEffect>? ended = null)
    {
        if (!CanFreeze(person))
            return null;
        var shown = ServiceLocator.Get<EffectsManager>().OrNull()?.GetEffect(frozenEffect);
        if (!shown.Exists() || !shown.TryFind(out AbilityEffect? effect))
            return null;
        shown.Activate(person.Whereabouts);
        effect.Activate(owner, person, ended);
        return effect;
    }

    public static void Paralyze(SceneObject target, float seconds)
    {
        target.FindAll(paralyzables);
        foreach (var paralyzable in paralyzables)
            paralyzable.Paralyze(seconds);
        paralyzables.Clear();
    }

    public void Cover(SceneObject target, AddMaterialOnHitEffect? ice)
    {
        var manager = ServiceLocator.Get<EffectsManager>();
        target.FindAllBelow(renderers);
        foreach (var renderer in renderers)
            if (renderer is MeshRenderer or SkinnedMeshRenderer && !renderer.material.decal)
                Cover(renderer, manager.OrNull()?.GetEffect(ice));
        renderers.Clear();
    }

    public void Melt()
    {
        foreach (var coat in effects)
            if (coat.Exists())
                coat.EffectSettings.OrNull()?.IsVisible = false;
        effects.Clear();
    }

    void Cover(Renderer renderer, AddMaterialOnHitEffect? coat)
    {
        if (!coat.Exists())
            return;
        coat.Activate(renderer.Transform.Position, renderer.Object);
        coat.Transform.LocalPosition = Vector3.Zero;
        coat.UpdateMaterial(renderer.Transform);
        effects.Add(coat);
    }
}
