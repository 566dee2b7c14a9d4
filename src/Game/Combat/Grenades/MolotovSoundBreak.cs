namespace App.Weapons;

/// <summary>Glass breaks, then fire roars; whenever its object is switched on.</summary>
public sealed class MolotovSoundBreak : Component
{
    const int BreakSounds = 3;
    const float FireDelay = 0.3f;

    /// <summary>At least three.</summary>
    public AudioClip[] impactsGlass = [];
    public AudioClip? Fire;
    public AudioSource? audioSource;

    protected override void OnEnabled()
    {
        if (impactsGlass.Length > 0)
            audioSource.OrNull()?.PlayOneShot(impactsGlass[Chance.Range(0, Math.Min(BreakSounds, impactsGlass.Length))]);
        Invoke(Burn, FireDelay);
    }

    void Burn() => audioSource.OrNull()?.PlayOneShot(Fire);
}
