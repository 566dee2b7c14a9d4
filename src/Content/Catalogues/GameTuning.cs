using Content.Ui;

namespace Content.Catalogues;

using static VehicleType;

/// <summary>Numbers that belong to the game as a whole.</summary>
static class GameTuning
{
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
                Tip(30010, "Run"), Tip(30000, "Climb"), Tip(30002, "Aim"), Tip(30004, "Star"), Tip(30006, "Car"),
                Tip(30008, "Energy"),
            },
        },
    };

    /// <summary>People and vehicles around the player, from the lowest graphics quality to the highest.</summary>
    [Asset("Settings/QualitySchemes")]
    static QualitySchemes Crowds() => new()
    {
        schemes =
        [
            Crowd(people: 4, peopleLeave: 45, vehiclesFrom: 40, vehiclesTo: 70, bikes: 1, vehicles: 4),
            Crowd(people: 7, peopleLeave: 60, vehiclesFrom: 50, vehiclesTo: 90, bikes: 2, vehicles: 7),
            Crowd(people: 10, peopleLeave: 75, vehiclesFrom: 60, vehiclesTo: 120, bikes: 3, vehicles: 11),
            Crowd(people: 15, peopleLeave: 90, vehiclesFrom: 70, vehiclesTo: 150, bikes: 4, vehicles: 16),
        ],
    };

    static SceneObject? Effect(string name) => Resources.Load<SceneObject>($"Effects/{name}");

    /// <summary>The description stands right behind the title.</summary>
    static PlayersGuide.Page Tip(int titleID, string icon) =>
        new() { TitleID = titleID, DescriptionID = titleID + 1, Image = UiKit.Icon(icon) };

    static GameSettings.VehicleIcon Sign(VehicleType type, string icon) => new(type, UiKit.Icon(icon));

    static QualityScheme Crowd(int people, int peopleLeave, float vehiclesFrom, float vehiclesTo, int bikes, int vehicles) =>
        new()
    {
        humanSpawn = { MaxSpawned = people, DespawnDistance = peopleLeave },
        vehicleSpawn =
        {
            minDistance = vehiclesFrom,
            maxDistance = vehiclesTo,
            destroyDistance = vehiclesTo + 30,
            maxBikeCount = bikes,
            maxVehicleCount1 = vehicles / 2,
            maxVehicleCount2 = vehicles * 3 / 4,
            maxVehicleCount3 = vehicles,
            minRouteCount1 = 2,
            minRouteCount2 = 4,
        },
    };
}
