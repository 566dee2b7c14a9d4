using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.LootRoom;

static class VaultSounds
{
    /// <summary>The air of a deep place, and far bells that never play the same tune as one remembers.</summary>
    [Asset("Sounds/LootRoom/Vault")]
    static AudioClip Vault()
    {
        const float Seconds = 14;
        float[] notes = [440, 523, 659, 587, 880, 784];
        var air = Sine(55) * 0.8f + Sine(82.5f) * 0.5f + Sine(110.25f) * 0.25f + Noise().BandPass(240, 2) * 0.5f;
        for (var i = 0; i < notes.Length; i++)
            air += Struck(1.6f, notes[i], notes[i] * 2.76f).At(i * 2.1f + i % 3 * 0.3f) * 0.35f;
        return Recording.Loop("Vault", Seconds, air, loudness: 0.3f);
    }
}
