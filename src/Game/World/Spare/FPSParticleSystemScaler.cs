namespace App.Showpieces;

/// <summary>Remembers the size that its particles had at first.</summary>
public sealed class FPSParticleSystemScaler : Component
{
    public float particlesScale = 1, oldScale;

    protected override void OnFirstFrame() => oldScale = particlesScale;
}
