using System.Collections;

namespace App.Quests;

/// <summary>Comes and goes with the lights and sounds of its rarity.</summary>
public abstract class LootSystemEffectProvider : Component
{
    /// <summary>Metres up to which the sounds are at their loudest: those from the boxes to the eye in the treasure room.</summary>
    const float NearBy = 12;

    public LootSystemEffectSetting effectSettings = null!;

    readonly List<ParticleSystem> particleCache = new(8);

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
            AudioSource.PlayAtPoint(clip, Transform.Position, minDistance: NearBy);
        if (!effect.particle.Exists())
            return;
        var particle = effect.particle.Instantiate(Object);
        particle.Transform.LocalPosition = effect.particleLocalPosition;
        particleCache.Add(particle);
    }
}
