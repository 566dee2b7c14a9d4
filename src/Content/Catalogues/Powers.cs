/*
 * Lists the powers with their damage, energy, range and timing in a single settings object. Each
 * entry names its template by a path under Powers and its icon through UiKit. What an entry does
 * not set stays at the default of its type.
 */
using Content.Ui;

namespace Content.Catalogues;

static class Powers
{
    /// <summary>
    /// The tornado and the black hole are aimed at a position and need exactly as much energy as
    /// they cost, 30 and 40. Each has its own animationParameter, 1 and 2.
    /// </summary>
    [Asset(SettingsManager.AbilitySettingsPath)]
    static AbilitySettings Catalogue() => new()
    {
        items =
        [
            new()
            {
                // Here the threshold is lower than the cost, 5 against 8, and
                // consumeEnergyWhenActive is set. No duration, castTime or radius is given.
                id = "laserEyes",
                icon = UiKit.Icon("LaserEyes"),
                templatePath = "Powers/LaserEyes",
                useParent = true,
                isButtonPress = true,
                baseDamage = 60,
                reuseTime = 0.5f,
                minEnergyRequired = 5,
                energyCost = 8,
                consumeEnergyWhenActive = true,
                maxRange = 40,
            },
            new()
            {
                id = "tornado",
                icon = UiKit.Icon("Tornado"),
                templatePath = "Powers/Tornado",
                baseDamage = 40,
                duration = 10,
                reuseTime = 15,
                castTime = 1,
                minEnergyRequired = 30,
                energyCost = 30,
                radius = 12,
                maxRange = 40,
                useTargetPosition = true,
                animationParameter = 1,
            },
            new()
            {
                id = "blackHole",
                icon = UiKit.Icon("BlackHole"),
                templatePath = "Powers/BlackHole",
                baseDamage = 50,
                duration = 6,
                reuseTime = 20,
                castTime = 1,
                minEnergyRequired = 40,
                energyCost = 40,
                radius = 15,
                maxRange = 50,
                useTargetPosition = true,
                animationParameter = 2,
            },
        ],
    };
}
