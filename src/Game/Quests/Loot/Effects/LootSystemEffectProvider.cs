using System.Collections;

namespace App.Quests;

/// <summary>Comes and goes with the lights and sounds of its rarity.</summary>
public abstract class LootSystemEffectProvider : Component
{
    public LootSystemEffectSetting effectSettings = null!;

    readonly List<ParticleSystem> particleCache = new(8);
    CameraSounds? cameraSounds;

    public RarityType RarityType { get; set; }

    /// <param name="onBegun">Called once, when there is something to see or hear.</param>
    public IEnumerator PlayEffect(string actionType, Action? onBegun = null)
    {
        if (effectSettings[RarityType]?[actionType] is not { } action)
            yield break;
        foreach (var effect in action.effects)
        {
            if (effect.isDisabled)
                continue;
            Play(effect);
            onBegun?.Invoke();
            onBegun = null;
            yield return new WaitRealSeconds(effect.delayAfter);
        }
        yield return new WaitRealSeconds(action.delayAfter);
    }

    protected IEnumerator PlayEffect(Enum action, Action? onBegun = null) => PlayEffect(action.ToString().ToLowerInvariant(), onBegun);

    protected sealed override void OnFirstFrame()
    {
        cameraSounds = ServiceLocator.Get<CameraSounds>();
        OnStart();
    }

    protected virtual void OnStart() { }

    /// <param name="force">Also those that still play.</param>
    protected void ClearParticles(bool force) => particleCache.RemoveAll(particle =>
    {
        if (particle.Exists() && !force && particle.IsPlaying)
            return false;
        if (particle.Exists())
            particle.Object.Destroy();
        return true;
    });

    void Play(ActionEffect.Effect effect)
    {
        if (effect.clip is { } clip)
            cameraSounds.OrNull()?.PlayOneShot(clip);
        if (!effect.particle.Exists())
            return;
        var particle = effect.particle.Instantiate(Object);
        particle.Transform.LocalPosition = effect.particleLocalPosition;
        particleCache.Add(particle);
    }
}
