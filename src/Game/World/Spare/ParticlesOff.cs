namespace App.Effects;

/// <summary>Lets the particles here and below run dry after a while.</summary>
public sealed class ParticlesOff : Component
{
    /// <summary>Seconds.</summary>
    public float time = 10;

    protected override void OnFirstFrame() => Invoke(() => Find<ParticleSystem>()!.Stop(), time);
}
