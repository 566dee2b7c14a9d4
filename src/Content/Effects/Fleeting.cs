namespace Content.Effects;

/// <summary>How effects are put together that go back to their pool by themselves.</summary>
static class Fleeting
{
    /// <summary>Metres within which an effect is loudest, and from which on nobody hears it.</summary>
    const float Near = 6, Far = 80;

    /// <summary>By so much of its pitch an effect may differ from the last of its kind.</summary>
    const float PitchSpread = 0.06f;

    /// <param name="seconds">Until the last of it has gone.</param>
    public static SceneObject Effect(string name, float seconds, string? sound = null, params SceneObject[] parts)
    {
        var effect = new SceneObject(name)
        {
            Components = { new GameplayEffect { deactivationTime = seconds }, new Poolable { autoPushTime = seconds } },
            Children = { parts },
        };
        if (sound is not null)
        {
            effect.Components.Add(Source(sound));
            effect.Components.Add(new RandomSoundsScript
                { audioSources = [Resources.Load<AudioClip>(sound)!], randomPitchOffset = PitchSpread });
        }
        return effect;
    }

    /// <summary>For what is louder than the rest.</summary>
    /// <param name="near">Metres within which it is loudest.</param>
    /// <param name="far">Metres from which on nobody hears it.</param>
    public static SceneObject HeardFrom(this SceneObject effect, float near, float far)
    {
        var source = effect.Find<AudioSource>()!;
        (source.minDistance, source.maxDistance) = (near, far);
        return effect;
    }

    public static SceneObject Part(string name, params ReadOnlySpan<Component> components)
    {
        var part = new SceneObject(name);
        foreach (var component in components)
            part.Components.Add(component);
        return part;
    }

    /// <summary>For as long as it is there.</summary>
    public static SceneObject Sounding(this SceneObject effect, string sound)
    {
        var source = Source(sound, loop: true);
        source.playOnEnable = true;
        return effect.With(source);
    }

    public static AudioSource Source(string sound, bool loop = false) => new()
    {
        clip = Resources.Load<AudioClip>(sound), loop = loop, spatialBlend = 1, minDistance = Near, maxDistance = Far,
    };
}
