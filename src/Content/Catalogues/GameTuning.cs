/*
 * Fills two assets: the general settings with icons, effects, impacts and the pages of the
 * player's guide, and the quality schemes that limit traffic around the player. Small helpers turn
 * short rows into entries: Sign for vehicle icons, Tip for guide pages, Effect for impacts and
 * Crowd for traffic. In each scheme vehicles leave further off than they may appear, for example
 * at 130 against 80 in the lowest, so that one that has just come isn't removed at once.
 */
using Content.Ui;

namespace Content.Catalogues;

using static VehicleType;

/// <summary>Numbers that belong to the game as a whole.</summary>
static class GameTuning
{
    /// <summary>
    /// Gun icons are read from the weapon settings while this is built, so those must be loadable
    /// by then, and a gun added there gets its entry here without a change. The human effects and
    /// the level-up effect are given by path, whereas the impacts are loaded here as scene objects.
    /// A guide page takes two text numbers in a row: Tip(30010, "Run") uses 30010 for the title and
    /// 30011 for the description, so the next free title is two further on.
    /// </summary>
    [Asset(SettingsManager.GameSettingsPath)]
    static GameSettings Settings() => new()
    {
        VehicleIcons =
        [
            Sign(Car, "Car"), Sign(Bike, "Motorbike"), Sign(Helicopter, "Helicopter"), Sign(Bicycle, "Bicycle"),
            Sign(Gyroboard, "Gyroboard"), Sign(Tank, "Tank"), Sign(Skateboard, "Skateboard"), Sign(Mech, "Mech"),
            Sign(Airplane, "Plane"),
        ],
        GunIcons = [.. SettingsManager.WeaponSettings.Items.Select(gun => new GameSettings.GunIcon(gun.GunType, gun.icon!))],
        Interactions = { DefaultIcon = UiKit.Icon("Hand") },
        Effects =
        {
            HumanFireEffectAddress = new("Effects/HumanFire"),
            HumanFireSmallEffectAddress = new("Effects/HumanSmallFire"),
            HumanAcidEffectAddress = new("Effects/HumanAcid"),
            HumanElectricityEffectAddress = new("Effects/HumanElectricity"),
            HumanLargeBloodEffect = new("Effects/LargeBlood"),
            LevelUpEffectAddress = new("Effects/LevelUp"),
        },
        Misc =
        {
            ProjectileImpacts =
            {
                concreteImpactPrefab = Effect("Impacts/Concrete"), metalImpactPrefab = Effect("Impacts/Metal"),
                bloodImpactPrefab = Effect("Impacts/Blood"), foliageImpactPrefab = Effect("Impacts/Foliage"),
                glassImpactPrefab = Effect("Impacts/Glass"), glassImpactFxPrefab = Effect("Impacts/GlassBurst"),
                waterImpactPrefab = Effect("Impacts/Water"), dirtImpactPrefab = Effect("Impacts/Dirt"),
            },
        },
        SkillsResetCostTable = [500, 1500, 4000, 10000],
        PlayersGuide =
        {
            pages =
            {
                Tip(30010, "Run"), Tip(270000, "Fly"), Tip(270002, "Hand"), Tip(270004, "Punch"), Tip(270008, "Flame"), Tip(30000, "Climb"),
                Tip(30002, "Aim"), Tip(270006, "Map"), Tip(30004, "Star"), Tip(30006, "Dog"), Tip(30008, "Energy"), Tip(30012, "Plane"),
                Tip(30014, "Car"), Tip(320960, "Quest"), Tip(320962, "Quest"), Tip(360024, "Gift"), Tip(340011, "Skull"),
            },
        },
    };

    /// <summary>Vehicles around the player, from the lowest graphics quality to the highest.</summary>
    [Asset("Settings/QualitySchemes")]
    static QualitySchemes Crowds() => new()
    {
        schemes =
        [
            Crowd(from: 40, to: 80, leave: 130, vehicles: (11, 8, 4), bikes: 1),
            Crowd(from: 50, to: 100, leave: 160, vehicles: (17, 13, 5), bikes: 2),
            Crowd(from: 60, to: 120, leave: 190, vehicles: (23, 17, 7), bikes: 3),
            Crowd(from: 70, to: 140, leave: 220, vehicles: (30, 22, 8), bikes: 4),
        ],
    };

    /// <summary>
    /// The path is relative to Effects, so "Impacts/Metal" loads Effects/Impacts/Metal. The result
    /// may be null and goes into the settings as it is.
    /// </summary>
    static SceneObject? Effect(string name) => Resources.Load<SceneObject>($"Effects/{name}");

    /// <summary>The description stands right behind the title.</summary>
    static PlayersGuide.Page Tip(int titleID, string icon) =>
        new() { TitleID = titleID, DescriptionID = titleID + 1, Image = UiKit.Icon(icon) };

    /// <summary>
    /// The icon has a name of its own, which needn't match the type: Bike shows "Motorbike" and
    /// Airplane shows "Plane".
    /// </summary>
    static GameSettings.VehicleIcon Sign(VehicleType type, string icon) => new(type, UiKit.Icon(icon));

    /// <summary>Vehicles come between two distances from the player and leave at a third.</summary>
    /// <param name="vehicles">At most; from the second number on only where there are several
    /// lanes, from the third where there are two.</param>
    static QualityScheme Crowd(float from, float to, float leave, (int, int, int) vehicles, int bikes) =>
        new()
    {
        vehicleSpawn =
        {
            minDistance = from,
            maxDistance = to,
            destroyDistance = leave,
            maxBikeCount = bikes,
            maxVehicleCount1 = vehicles.Item1,
            maxVehicleCount2 = vehicles.Item2,
            maxVehicleCount3 = vehicles.Item3,
            minRouteCount1 = 4,
            minRouteCount2 = 2,
        },
    };
}
