namespace Content.Effects;

/// <summary>How effects are put together that go back to their pool by themselves.</summary>
static class Fleeting
{
    /// <summary>Metres within which an effect is loudest, and from which on nobody hears it.</summary>
    const float Near = 4, Far = 70;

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
            effect.Components.Add(new SizedSound());
        }
        return effect;
    }

    public static SceneObject Part(string name, params ReadOnlySpan<Component> components)
    {
        var part = new SceneObject(name);
        foreach (var component in components)
            part.Components.Add(component);
        return part;
    }

    public static AudioSource Source(string sound, bool loop = false) => new()
    {
        clip = Resources.Load<AudioClip>(sound), loop = loop, spatialBlend = 1, minDistance = Near, maxDistance = Far,
    };
}
