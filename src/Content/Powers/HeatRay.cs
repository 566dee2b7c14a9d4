/*
 * Assembles a held beam by dressing a copy of a ready-made ray with a LaserBeam and passing it to
 * Rays.Power, with the sheet and the looped sound tied in by name.
 */
using Content.Effects;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Powers;

/// <summary>A line of white heat: everything at its end boils, and burns on behind it.</summary>
static class HeatRay
{
    [Asset("PowerSheets/HeatRay")]
    static PowerSheet Sheet() => PowerSheet.Learned(100, 22012, "LaserEyes",
        new()
        {
            // Saves know it by this name.
            id = "laserEyes", templatePath = "Powers/HeatRay", isButtonPress = true, consumeEnergyWhenActive = true, minEnergyRequired = 8,
            energyCost = 15, baseDamage = 5, maxRange = 40, reuseTime = 0.3f,
        },
        [], [Percent(AttributeType.LaserBeamDamage, 25)],
        [Percent(AttributeType.LaserBeamDamage, 50), Percent(AttributeType.LaserBeamRange, 25)]);

    /// <summary>
    /// Felt works on the copy, not on the loaded beam. The damage and range attributes named here
    /// are the ones the sheet's upgrades raise, so change both together.
    /// </summary>
    [Template("Powers/HeatRay")]
    static SceneObject Build() =>
        Rays.Power("Heat ray", "HeatRay", Resources.Load<SceneObject>("Beams/Strong")!.Copy().Felt(new LaserBeam(), 0.35f), new()
    {
        damageModifier = AttributeType.LaserBeamDamage, rangeModifier = AttributeType.LaserBeamRange,
        energyModifier = AttributeType.LaserBeamEnergyCost,
    });

    /// <summary>
    /// In 3 seconds both saws and both tremolos complete whole cycles (331 * 3 = 993, 13 * 3 = 39),
    /// so they meet at the seam.
    /// </summary>
    [Asset("Sounds/Powers/HeatRay")]
    static AudioClip Sizzle() =>
        Recording.Loop("HeatRay", 3, (Saw(220) * 0.4f + Saw(331).Tremolo(13, 0.5f) * 0.4f).LowPass(2600) + Noise().BandPass(4200, 1)
            .Tremolo(19, 0.7f) + Crackle(60).BandPass(3000, 2) * 5, loudness: 0.4f);
}
