namespace App.Effects;

/// <summary>Lends out effects and keeps those that have ended for the next one who asks.</summary>
public sealed class EffectsManager : Component
{
    /// <summary>Marks of quests: over a place, a vehicle, a person to meet and an enemy.</summary>
    public GameplayEffect? objectiveEffectPrefab, arrowEffectPrefab, npcMarkEffectPrefab, enemyMarkEffectPrefab;

    readonly Dictionary<GameplayEffect, Stack<GameplayEffect>> caches = [];

    /// <summary>Shows an effect of the settings as soon as it is loaded; it goes along with the target.</summary>
    public static void ShowOn(SceneObject target, AssetReference? effect)
    {
        if (effect is not null)
            ServiceLocator.Get<AddressableAssetsManager>().OrNull()?.GetPrefab(effect, cacheResult: true, (_, template) =>
            {
                if (target.Exists() && template.Exists() && template.TryFind(out GameplayEffect? found))
                    ServiceLocator.Get<EffectsManager>().OrNull()?.GetEffect(found)!
                        .Activate(target.Transform.Position, target);
            });
    }

    /// <summary>An effect made from the template, ready to be activated; none for no template.</summary>
    public T? GetEffect<T>(T? template) where T : GameplayEffect
    {
        if (!template.Exists())
            return null;
        var idle = IdleOf(template);
        while (idle.TryPop(out var ended))
            if (ended.Exists())
                return (T)ended;
        return Make(template, idle);
    }

    /// <summary>One more waits than before: whoever will show it says so at the beginning, and none
    /// has to be made in the middle of play.</summary>
    public void AddSpare(GameplayEffect? template)
    {
        if (template.Exists())
            // With luck of its own: how many wait must not change what happens later.
            Chance.Aside(caches.Count, () => Make(template, IdleOf(template)).Deactivate());
    }

    /// <summary>So many wait, however many will show it.</summary>
    public void KeepSpare(GameplayEffect? template, int count)
    {
        while (template.Exists() && IdleOf(template).Count < count)
            AddSpare(template);
    }

    Stack<GameplayEffect> IdleOf(GameplayEffect template)
    {
        if (!caches.TryGetValue(template, out var idle))
            caches[template] = idle = new(16);
        return idle;
    }

    T Make<T>(T template, Stack<GameplayEffect> idle) where T : GameplayEffect
    {
        var effect = template.Instantiate(template.Transform.Position, template.Transform.Rotation, Object.Parent);
        effect.Initialize(ended =>
        {
            // Whatever carried it may have leaned, or had another size or none.
            ended.Transform.Rotation = template.Transform.Rotation;
            ended.Transform.LocalScale = template.Transform.LocalScale;
            idle.Push(ended);
        });
        return effect;
    }
}
