/*
 * Computes the vault's sounds from sine waves, noise and struck tones. Each method marked with
 * Asset makes one clip for the path in its mark. The four sounds of opening go through Chord and
 * the four of items through Bell, so a change to either helper is heard in all its grades. Only
 * the air of the vault is a loop; the rest play once.
 */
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
        // Three low sines lie under a band of soft noise. The bells are added to this same sum, so
        // the loudness given to Loop applies to both together.
        var air = Sine(55) * 0.8f + Sine(82.5f) * 0.5f + Sine(110.25f) * 0.25f + Noise().BandPass(240, 2) * 0.5f;
        // The strokes fall at 0, 2.4, 4.8, 6.3, 8.7 and 11.1 seconds, since i % 3 makes the beat
        // uneven. The last has 2.9 seconds to fade before the loop starts again.
        for (var i = 0; i < notes.Length; i++)
            air += Struck(1.6f, notes[i], notes[i] * 2.76f).At(i * 2.1f + i % 3 * 0.3f) * 0.35f;
        return Recording.Loop("Vault", Seconds, air, loudness: 0.3f);
    }

    [Asset("Sounds/LootRoom/Pop")]
    static AudioClip Pop() => Recording.Once("Pop", 0.4f,
        Sine(330).Decay(0.07f) * 1.5f + Struck(0.16f, 660, 1320).At(0.03f) * 0.7f + Noise().BandPass(1800, 1).Decay(0.03f), loudness: 0.4f);

    /// <summary>Blows against the lid from inside, faster and faster.</summary>
    [Asset("Sounds/LootRoom/Unrest")]
    static AudioClip Unrest()
    {
        // The gaps shrink from 0.33 to 0.24 seconds, and the factor below grows with the time from
        // about 0.57 to 1.26, so the blows get louder as well.
        float[] blows = [0.12f, 0.45f, 0.76f, 1.03f, 1.27f];
        var sound = Noise().BandPass(160, 1).Swell(0.2f, 1.5f) * 1.5f;
        foreach (var blow in blows)
            sound += (Struck(0.09f, 140, 310, 620) + Noise().BandPass(900, 1).Decay(0.03f) * 2).At(blow) * (0.5f + blow * 0.6f);
        return Recording.Once("Unrest", 1.6f, sound, loudness: 0.5f);
    }

    [Asset("Sounds/LootRoom/OpenCommon")]
    static AudioClip OpenCommon() => Chord("OpenCommon", 523, 659, 784);

    [Asset("Sounds/LootRoom/OpenRare")]
    static AudioClip OpenRare() => Chord("OpenRare", 523, 659, 784, 1047);

    [Asset("Sounds/LootRoom/OpenEpic")]
    static AudioClip OpenEpic() => Chord("OpenEpic", 440, 554, 659, 880, 1109, 1319);

    [Asset("Sounds/LootRoom/OpenLegendary")]
    static AudioClip OpenLegendary() => Chord("OpenLegendary", 392, 494, 587, 784, 988, 1175, 1568, 1976);

    [Asset("Sounds/LootRoom/Fly")]
    static AudioClip Fly() => Recording.Once("Fly", 0.4f, Noise().BandPass(1500, 1.5f).Swell(0.25f, 0.4f) * 3, loudness: 0.25f);

    [Asset("Sounds/LootRoom/ItemCommon")]
    static AudioClip ItemCommon() => Bell("ItemCommon", 784);

    [Asset("Sounds/LootRoom/ItemRare")]
    static AudioClip ItemRare() => Bell("ItemRare", 988);

    [Asset("Sounds/LootRoom/ItemEpic")]
    static AudioClip ItemEpic() => Bell("ItemEpic", 1175);

    [Asset("Sounds/LootRoom/ItemLegendary")]
    static AudioClip ItemLegendary() => Bell("ItemLegendary", 1568);

    [Asset("Sounds/LootRoom/Take")]
    static AudioClip Take() => Recording.Once("Take", 0.6f,
        Struck(0.1f, 1175, 2350) + Struck(0.4f, 1568, 3136, 4710).At(0.06f) + Noise().HighPass(3000).Decay(0.05f) * 0.5f, loudness: 0.5f);

    /// <summary>A chord from below upwards; the rarer the box, the more notes.</summary>
    static AudioClip Chord(string name, params float[] notes)
    {
        var sound = Noise().BandPass(700, 0.8f).Decay(0.09f) * 3 + Sine(82).Decay(0.25f) * 2;
        for (var note = 0; note < notes.Length; note++)
            sound += Struck(0.5f + note * 0.08f, notes[note], notes[note] * 2, notes[note] * 3.01f).At(0.05f + note * 0.08f);
        // Length and loudness grow with the notes: 3 give 1.85 seconds and 0.51, 8 give 2.6
        // seconds and 0.61. The eighth note starts at 0.61 seconds and so still has about 2 to
        // fade.
        return Recording.Once(name, 1.4f + notes.Length * 0.15f, sound, loudness: 0.45f + notes.Length * 0.02f);
    }

    static AudioClip Bell(string name, float note) => Recording.Once(name, 0.9f,
        Struck(0.5f, note, note * 2, note * 2.76f) + Struck(0.4f, note * 1.5f, note * 3).At(0.08f) * 0.6f, loudness: 0.35f);
}
