/*
 * Synthesises the sounds of the bosses and collects them into the set that a boss is built with.
 * Each clip is registered under a path by its attribute, and Voice finds it again by that path, so
 * the path counts and not the method's name. Roar, Growl, Gather and Death exist once per boss
 * folder, while steps, munching and spitting are shared. Rattle, Grind and Howl are the timbres of
 * the three voices; a boss's clips vary their pitch and length and layer noise over them.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Bosses;

/// <summary>Each boss has a voice that nobody mistakes: one rattles, one howls, one speaks in stone.</summary>
static class Roars
{
    /// <summary>
    /// The name is the folder: "Twinsting" leads to "Sounds/Bosses/Twinsting/Roar". A new boss
    /// needs Roar, Growl, Gather and Death there. Growl serves attacks, magic and charges alike.
    /// </summary>
    public static Boss.Sounds Voice(string name) => new()
    {
        Roars = [Clip(name + "/Roar")], Attacks = [Clip(name + "/Growl")], Magics = [Clip(name + "/Growl")],
        Castings = [Clip(name + "/Gather")], Charges = [Clip(name + "/Growl")],
        Deaths = [Clip(name + "/Death")], Steps = [Clip("Step")], EatingSounds = [Clip("Munch")], SpittingSounds = [Clip("Spit")],
    };

    /// <summary>
    /// Adds the common prefix, so callers pass paths relative to it.
    /// </summary>
    static AudioClip Clip(string name) => Resources.Load<AudioClip>("Sounds/Bosses/" + name)!;

    /// <summary>
    /// The rattle runs for 2.4 s in a clip of 2.8, which leaves its echo time to fade.
    /// </summary>
    [Asset("Sounds/Bosses/Karcinomorph/Roar")]
    static AudioClip CrabRoar() => Recording.Once("Crab roar", 2.8f,
        Rattle(62, 2.4f, 13) + Noise().BandPass((2400, 700, 2), 2).Tremolo(21, 0.9f).Swell(0.5f, 2.5f) * 2, loudness: 1);

    /// <summary>
    /// Higher than the roar, 95 Hz against 62, and with nearly twice as many knocks.
    /// </summary>
    [Asset("Sounds/Bosses/Karcinomorph/Growl")]
    static AudioClip CrabGrowl() => Recording.Once("Crab growl", 1, Rattle(95, 0.9f, 24), loudness: 0.7f);

    /// <summary>
    /// The noise band climbs from 500 to 1600 Hz and swells late, so that the sound leads up to
    /// something.
    /// </summary>
    [Asset("Sounds/Bosses/Karcinomorph/Gather")]
    static AudioClip CrabGather() =>
        Recording.Once("Crab scrape", 1.2f, Noise().BandPass((500, 1600, 1), 3).Tremolo(9, 1).Swell(0.9f, 1.15f) * 3, loudness: 0.7f);

    /// <summary>
    /// Bubbles and falling noise swell while the rattle is still sinking, so no gap opens between
    /// them.
    /// </summary>
    [Asset("Sounds/Bosses/Karcinomorph/Death")]
    static AudioClip CrabDeath() => Recording.Once("Crab death", 4,
        Rattle(80, 2.2f, 9) + Bubbles(40, 120, 700).Swell(1.6f, 3.9f) * 2 + Noise(3).LowPass((900, 60, 1.5f)).Swell(1.9f, 3.6f) * 3,
        loudness: 1);

    /// <summary>A hollow shell in which something knocks.</summary>
    static Tone Rattle(float hertz, float seconds, float knocks) =>
        ((Saw((hertz, hertz * 0.6f, seconds)) + Square((hertz * 0.5f, hertz * 0.33f, seconds)) * 0.7f).Tremolo(knocks, 0.7f)
            .BandPass(420, 1.2f).Drive(3)
            + Sine((hertz * 0.7f, hertz * 0.4f, seconds)) * 0.8f).Swell(0.16f, seconds).Room(0.5f, 0.3f);

    /// <summary>
    /// The saws lie 1 Hz apart and their glides cross, so they beat slowly against each other.
    /// Filtered around 260 and 560 Hz, they sound like a throat above the grinding.
    /// </summary>
    [Asset("Sounds/Bosses/GravelKing/Roar")]
    static AudioClip KingRoar() => Recording.Once("King roar", 3.4f,
        Grind(44, 3, 3.1f) + (Saw((108, 78, 3)).BandPass(260, 1.6f) + Saw((109, 77, 3)).BandPass(560, 3)).Tremolo(17, 0.4f)
            .Swell(0.9f, 3.1f) * 2.4f, loudness: 0.9f);

    /// <summary>
    /// With 58 Hz, Grind filters its noise around 290 Hz and lets its square wave sink from 116 to
    /// about 81 Hz.
    /// </summary>
    [Asset("Sounds/Bosses/GravelKing/Growl")]
    static AudioClip KingGrowl() => Recording.Once("King growl", 1.1f, Grind(58, 0.9f, 6), loudness: 0.7f);

    /// <summary>
    /// Both sines rise together, about a fifth apart, and break off soon after their peak at 1.25
    /// s.
    /// </summary>
    [Asset("Sounds/Bosses/GravelKing/Gather")]
    static AudioClip KingGather() =>
        Recording.Once("King gathers", 1.5f, (Sine((90, 420, 1.4f)) + Sine((135, 640, 1.4f)) * 0.6f).Tremolo(12, 0.6f)
            .Swell(1.25f, 1.45f) + Noise().BandPass((300, 2400, 1.4f), 4).Swell(1.3f, 1.45f), loudness: 0.7f);

    /// <summary>
    /// The grinding ends at 2.2 s; the noise and crackle of the collapse peak just after that.
    /// </summary>
    [Asset("Sounds/Bosses/GravelKing/Death")]
    static AudioClip KingDeath() => Recording.Once("King death", 4.8f,
        Grind(50, 2.2f, 4) + (Noise(3).LowPass((2600, 90, 1.6f)).Swell(2.3f, 4.2f) * 4 + Crackle(60).BandPass(800, 2)
            .Swell(2.4f, 4.4f) * 6).Drive(1.5f), loudness: 1);

    /// <summary>Millstones that speak.</summary>
    static Tone Grind(float hertz, float seconds, float turns) =>
        ((Noise(5).BandPass(hertz * 5, 2) * 4 + Crackle(120).BandPass(700, 2) * 5).Tremolo(turns, 0.8f)
            .Drive(2) + Square((hertz * 2, hertz * 1.4f, seconds)).BandPass(240, 0.8f) * 1.6f)
        .Swell(0.35f, seconds).HighPass(120).Room(0.7f, 0.4f);

    /// <summary>
    /// Two howls a fourth apart; the higher one is quieter and ends 0.2 s sooner. Howl(190) glides
    /// from 285 down to 133 Hz.
    /// </summary>
    [Asset("Sounds/Bosses/Twinsting/Roar")]
    static AudioClip LizardRoar() => Recording.Once("Lizard roar", 3,
        Howl(190, 2.7f) + Howl(253, 2.5f) * 0.7f + Noise().HighPass(2500).Swell(0.4f, 2.8f) * 0.5f, loudness: 1);

    /// <summary>
    /// Mostly hiss, its band rising from 1600 to 4200 Hz; the howl lies under it at 0.4.
    /// </summary>
    [Asset("Sounds/Bosses/Twinsting/Growl")]
    static AudioClip LizardGrowl() => Recording.Once("Lizard hiss", 0.9f,
        Noise().BandPass((1600, 4200, 0.7f), 1.4f).Swell(0.3f, 0.85f) * 2 + Howl(240, 0.8f) * 0.4f, loudness: 0.7f);

    [Asset("Sounds/Bosses/Twinsting/Gather")]
    static AudioClip LizardGather() => Recording.Once("Lizard gulps", 1.1f,
        Bubbles(30, 90, 420).Swell(0.8f, 1.05f) * 3 + Noise().LowPass(300).Swell(0.9f, 1.05f), loudness: 0.7f);

    /// <summary>
    /// A short high howl gives way to a low one of 3.9 s, so the clip has to stay longer than that.
    /// </summary>
    [Asset("Sounds/Bosses/Twinsting/Death")]
    static AudioClip LizardDeath() => Recording.Once("Lizard death", 4.2f,
        Howl(230, 1.6f) + Howl(120, 3.9f) * 0.8f + Noise().BandPass((2200, 300, 3.5f), 1.2f).Swell(2.2f, 4.1f) * 1.6f, loudness: 1);

    /// <summary>Long and high; it breaks upwards and sinks.</summary>
    static Tone Howl(float hertz, float seconds) =>
        ((Saw((hertz * 1.5f, hertz * 0.7f, seconds)) + Saw((hertz * 1.52f, hertz * 0.69f, seconds)) * 0.8f).Tremolo(27, 0.35f)
            .BandPass(hertz * 3.4f, 1.6f).Drive(2.4f)).Swell(0.25f, seconds).Room(0.6f, 0.4f);

    /// <summary>
    /// Not part of Voice: Twinsting's tails load it themselves.
    /// </summary>
    [Asset("Sounds/Bosses/Snap")]
    static AudioClip Snap() => Recording.Once("Snap", 0.5f,
        Noise().BandPass((5000, 900, 0.1f), 2).Decay(0.08f) * 4 + Sine((240, 70, 0.1f)).Decay(0.1f), loudness: 0.8f);

    [Asset("Sounds/Bosses/Step")]
    static AudioClip Step() =>
        Recording.Once("Heavy step", 0.6f, Sine((95, 45, 0.2f)).Decay(0.25f) * 1.2f
            + Noise().BandPass((750, 260, 0.2f), 0.7f).Decay(0.3f) * 4 + Crackle(180).BandPass(1100, 1.5f).Decay(0.4f) * 5, loudness: 0.7f);

    /// <summary>
    /// The effects BossBlow and VenomBurst play it by path. The crackle is added after Drive, so
    /// the distortion of the thump doesn't smear it.
    /// </summary>
    [Asset("Sounds/Bosses/Blow")]
    static AudioClip Blow() =>
        Recording.Once("Heavy blow", 1.4f, (Sine((110, 30, 0.4f)) * 2 + Noise().LowPass((3000, 200, 0.5f)) * 1.4f).Drive(2)
            .Decay(0.34f) + Crackle(40).BandPass(1200, 2).Decay(0.6f) * 2, loudness: 0.9f);

    /// <summary>
    /// Both layers have the same tremolo of 7, so that crunch and smack fall together.
    /// </summary>
    [Asset("Sounds/Bosses/Munch")]
    static AudioClip Munch() =>
        Recording.Once("Munch", 0.9f, Crackle(90).BandPass(900, 1.5f).Tremolo(7, 1).Swell(0.2f, 0.85f) * 6 + Noise().LowPass(400)
            .Tremolo(7, 1).Swell(0.2f, 0.8f), loudness: 0.8f);

    [Asset("Sounds/Bosses/Spit")]
    static AudioClip Spit() => Recording.Once("Spit", 0.6f,
        Noise().BandPass((400, 2600, 0.3f), 1.5f).Swell(0.08f, 0.5f) * 3 + Sine((160, 60, 0.3f)).Decay(0.15f), loudness: 0.8f);
}
