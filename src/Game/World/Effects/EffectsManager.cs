namespace App.Effects;

/// <summary>Lends out effects and keeps those that have ended for the next one who asks.</summary>
public sealed class EffectsManager : Component
{
    readonly Dictionary<GameplayEffect, Stack<GameplayEffect>> caches = [];

    /// <summary>An effect made from the template, ready to be activated; none for no template.</summary>
    public T? GetEffect<T>(T? template) where T : GameplayEffect
    {
        if (!template.Exists())
            return null;
        if (!caches.TryGetValue(template, out var idle))
            caches[template] = idle = new(4);
        while (idle.TryPop(out var ended))
            if (ended.Exists())
                return (T)ended;

        var effect = template.Instantiate(template.Transform.Position, template.Transform.Rotation, Object.Parent);
        effect.Initialize(idle.Push);
        return effect;
    }
}
