using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Bosses;

/// <summary>Each boss has a voice that nobody mistakes: one rattles, one howls, one speaks in stone.</summary>
static class Roars
{
    public static Boss.Sounds Voice(string name) => new()
    {
        Roars = [Clip(name + "/Roar")], Attacks = [Clip(name + "/Growl")], Magics = [Clip(name + "/Growl")], Castings = [Clip(name + "/Gather")], Charges = [Clip(name + "/Growl")],
        Deaths = [Clip(name + "/Death")], Steps = [Clip("Step")], EatingSounds = [Clip("Munch")], SpittingSounds = [Clip("Spit")],
    };

    static AudioClip Clip(string name) => Resources.Load<AudioClip>("Sounds/Bosses/" + name)!;

    [Asset("Sounds/Bosses/Karcinomorph/Roar")]
    static AudioClip CrabRoar() => Recording.Once("Crab roar", 2.8f, Rattle(62, 2.4f, 13) + Noise().BandPass((2400, 700, 2), 2).Tremolo(21, 0.9f).Swell(0.5f, 2.5f) * 2, loudness: 1);

    [Asset("Sounds/Bosses/Karcinomorph/Growl")]
    static AudioClip CrabGrowl() => Recording.Once("Crab growl", 1, Rattle(95, 0.9f, 24), loudness: 0.7f);

    [Asset("Sounds/Bosses/Karcinomorph/Gather")]
    static AudioClip CrabGather() => Recording.Once("Crab scrape", 1.2f, Noise().BandPass((500, 1600, 1), 3).Tremolo(9, 1).Swell(0.9f, 1.15f) * 3, loudness: 0.7f);

    [Asset("Sounds/Bosses/Karcinomorph/Death")]
    static AudioClip CrabDeath() => Recording.Once("Crab death", 4, Rattle(80, 2.2f, 9) + Bubbles(40, 120, 700).Swell(1.6f, 3.9f) * 2 + Noise(3).LowPass((900, 60, 1.5f)).Swell(1.9f, 3.6f) * 3, loudness: 1);

    /// <summary>A hollow shell in which something knocks.</summary>
    static Tone Rattle(float hertz, float seconds, float knocks) =>
        ((Saw((hertz, hertz * 0.6f, seconds)) + Square((hertz * 0.5f, hertz * 0.33f, seconds)) * 0.7f).Tremolo(knocks, 0.7f).BandPass(420, 1.2f).Drive(3)
            + Sine((hertz * 0.7f, hertz * 0.4f, seconds)) * 0.8f).Swell(0.16f, seconds).Room(0.5f, 0.3f);

    [Asset("Sounds/Bosses/Step")]
    static AudioClip Step() => Recording.Once("Heavy step", 0.6f, (Sine((85, 38, 0.2f)) * 1.4f + Noise().LowPass(500) * 0.8f).Decay(0.16f), loudness: 0.6f);

    [Asset("Sounds/Bosses/Blow")]
    static AudioClip Blow() => Recording.Once("Heavy blow", 1.4f, (Sine((110, 30, 0.4f)) * 2 + Noise().LowPass((3000, 200, 0.5f)) * 1.4f).Drive(2).Decay(0.34f) + Crackle(40).BandPass(1200, 2).Decay(0.6f) * 2, loudness: 0.9f);

    [Asset("Sounds/Bosses/Munch")]
    static AudioClip Munch() => Recording.Once("Munch", 0.9f, Crackle(90).BandPass(900, 1.5f).Tremolo(7, 1).Swell(0.2f, 0.85f) * 6 + Noise().LowPass(400).Tremolo(7, 1).Swell(0.2f, 0.8f), loudness: 0.8f);

    [Asset("Sounds/Bosses/Spit")]
    static AudioClip Spit() => Recording.Once("Spit", 0.6f, Noise().BandPass((400, 2600, 0.3f), 1.5f).Swell(0.08f, 0.5f) * 3 + Sine((160, 60, 0.3f)).Decay(0.15f), loudness: 0.8f);
}
