using Content.City.Plan;
using Content.Money;
using Content.Quests;

namespace Content.Jobs;

/// <summary>Whom and what the police look for.</summary>
static class PoliceCalls
{
    public static SceneObject Build() => new("Police calls")
    {
        Components = { new CrimeObjectives { rewardEliminate = Economy.PoliceCall, rewardDestroyVehicle = Economy.PoliceCall } },
        Children =
        {
            Suspect(320900, PlaceKind.Taxi, 2, 6, 0), Suspect(320901, PlaceKind.CashMachine, 3, 4, 1),
            Suspect(320902, PlaceKind.Dumpster, 6, 5, -4),
            Suspect(320903, PlaceKind.DanceClub, 0, 7, 3), StolenCar(320904, "sportsCar", PlaceKind.Landfill, 0, 4, 8),
            StolenCar(320905, "van", PlaceKind.StuntTrack, 0, -12, 6),
        },
    };

    /// <param name="right">Metres beside the place, as seen by somebody who stands there and looks out.</param>
    static SceneObject Suspect(int text, PlaceKind kind, int number, float right, float ahead) =>
        Call(new ObjectiveKillTarget { isTough = true }, text, Errand.By(kind, number, right, ahead));

    static SceneObject StolenCar(int text, string id, PlaceKind kind, int number, float right, float ahead) =>
        Call(new ObjectiveDestroyVehicle { vehicleToSpawnID = id }, text, Errand.By(kind, number, right, ahead));

    /// <summary>Under the light of jobs, not of quests.</summary>
    static SceneObject Call(GameplayObjective task, int text, Vector3 place)
    {
        task.disableDefaultEffect = true;
        task.customEffect = Resources.Load<SceneObject>("Effects/JobMark")!.Find<GameplayEffect>();
        return task.Step(text, place);
    }
}
