namespace Engine.Sound;

/// <summary>While enabled, adds the echo of a closed room to everything placed in the world.</summary>
public sealed class ReverbFilter : Component
{
    /// <summary>Loudness of the echo, 0..1.</summary>
    [Authored]
    public float level
    {
        get;
        set
        {
            field = value;
            if (IsOn)
                SoundWorld.Mixer.Effects.Echo = value;
        }
    } = 0.5f;

    protected override void OnEnabled() => SoundWorld.Mixer.Effects.Echo = level;

    protected override void OnDisabled() => SoundWorld.Mixer.Effects.Echo = 0;
}
