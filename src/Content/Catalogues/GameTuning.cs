namespace Content.Catalogues;

/// <summary>Numbers that belong to the game as a whole.</summary>
static class GameTuning
{
    [Asset(SettingsManager.GameSettingsPath)]
    static GameSettings Settings() => new()
    {
        SkillsResetCostTable = [500, 1500, 4000, 10000],
        PlayersGuide = { pages = { Tip(30000), Tip(30002), Tip(30004), Tip(30006), Tip(30008) } },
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

    /// <summary>The description stands right behind the title.</summary>
    static PlayersGuide.Page Tip(int titleID) => new() { TitleID = titleID, DescriptionID = titleID + 1 };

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
