namespace App.Player;

/// <summary>Splashes of feet that walk through puddles. Called by the clips of walking.</summary>
public sealed class Foot_Splash : Component
{
    const float SecondsBetween = 0.4f;

    public ParticleSystem? LeftFootSplashParticles, LeftFootRippleParticles, LeftFootDropletParticles;
    public ParticleSystem? RightFootSplashParticles, RightFootRippleParticles, RightFootDropletParticles;
    public AudioSource? SplashAudio_A, SplashAudio_B;

    readonly DurationTimer left = new(), right = new();

    public void LeftFootSplash() =>
        Splash(left, SplashAudio_A, LeftFootSplashParticles, LeftFootRippleParticles, LeftFootDropletParticles);

    public void RightFootSplash() =>
        Splash(right, SplashAudio_B, RightFootSplashParticles, RightFootRippleParticles, RightFootDropletParticles);

    static void Splash(DurationTimer pause, AudioSource? sound, params ReadOnlySpan<ParticleSystem?> particles)
    {
        if (pause.InProgress())
            return;
        pause.Run(SecondsBetween);
        foreach (var system in particles)
            system.OrNull()?.Play();
        sound.OrNull()?.Play();
    }
}
