namespace App.Player;

/// <summary>Splashes of feet that walk where the water hardly covers them. Called by the clips of walking.</summary>
public sealed class Foot_Splash : Component
{
    const float SecondsBetween = 0.4f;

    /// <summary>Metres; whoever stands deeper wades, which looks and sounds different.</summary>
    public float deepest = 0.1f;
    public ParticleSystem? LeftFootSplashParticles, LeftFootRippleParticles, LeftFootDropletParticles;
    public ParticleSystem? RightFootSplashParticles, RightFootRippleParticles, RightFootDropletParticles;
    public AudioSource? SplashAudio_A, SplashAudio_B;

    readonly DurationTimer left = new(), right = new();

    bool IsInPuddle => WaterManager.IsInsideWater(Transform.Position + Vector3.UnitY * 0.01f)
        && !WaterManager.IsInsideWater(Transform.Position + Vector3.UnitY * deepest);

    public void LeftFootSplash() =>
        Splash(left, SplashAudio_A, LeftFootSplashParticles, LeftFootRippleParticles, LeftFootDropletParticles);

    public void RightFootSplash() =>
        Splash(right, SplashAudio_B, RightFootSplashParticles, RightFootRippleParticles, RightFootDropletParticles);

    void Splash(DurationTimer pause, AudioSource? sound, params ReadOnlySpan<ParticleSystem?> particles)
    {
        if (pause.InProgress() || !IsInPuddle)
            return;
        pause.Run(SecondsBetween);
        foreach (var system in particles)
            system.OrNull()?.Play();
        sound.OrNull()?.Play();
    }
}
