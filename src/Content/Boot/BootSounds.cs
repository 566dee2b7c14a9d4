using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Boot;

/// <summary>What one hears while the game loads: soft ticks, and a small fanfare when it is done.</summary>
static class BootSounds
{
    [Asset("Sounds/Boot/Tick")]
    static AudioClip Tick() => Recording.Once("Tick", 0.12f, Struck(0.09f, 880, 1760, 2640), loudness: 0.16f);

    [Asset("Sounds/Boot/Done")]
    static AudioClip Done() => Recording.Once("Done", 1.1f, Rising(523, 659, 784, 1047), loudness: 0.3f);

    [Asset("Sounds/Boot/Accepted")]
    static AudioClip Accepted() => Recording.Once("Accepted", 0.6f, Rising(659, 988), loudness: 0.3f);

    static Tone Rising(params float[] hertz) => hertz
        .Select((pitch, i) => Struck(0.8f, pitch, pitch * 2, pitch * 3).At(i * 0.075f))
        .Aggregate((all, next) => all + next)
        .Room(0.3f, 0.5f);
}
