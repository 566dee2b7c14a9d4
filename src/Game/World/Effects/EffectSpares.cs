namespace App.Effects;

/// <summary>Has effects made when the scene begins, so that none has to be in the middle of a show.</summary>
public sealed class EffectSpares : Component
{
    public GameplayEffect[] effects = [];

    /// <summary>Of each.</summary>
    public int count = 1;

    protected override void OnFirstFrame()
    {
        var manager = ServiceLocator.Get<EffectsManager>();
        for (var spare = 0; spare < count; spare++)
            foreach (var effect in effects)
                manager.OrNull()?.AddSpare(effect);
    }
}
