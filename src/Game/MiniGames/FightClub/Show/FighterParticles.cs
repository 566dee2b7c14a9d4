namespace App.Minigames;

/// <summary>Tells by its colour for which side somebody fights on whom one has bet.</summary>
public sealed class FighterParticles : Component
{
    static readonly Color left = new(0, 0, 1), right = new(1, 0, 0);

    public ParticleSystem? Particles;

    public void EnableParticles()
    {
        if (!Particles.Exists())
            return;
        Particles.startColors = [Find<BaseFighter>()!.Stats.LeftSide ? left : right];
        Particles.Object.Active = true;
    }

    public void DisableParticles() => (Particles.OrNull()?.Object).SetActiveSafe(false);
}
