using Content.Journeys;
using Content.Places.RingHall.Crowd;
using Content.Places.RingHall.Fighters;

namespace Content.Places.RingHall;

/// <summary>
/// The prison of the city, on a night on which nobody sleeps: between two floors of cells stands a cage, and it waits for
/// somebody to come in.
/// </summary>
static class RingHallScene
{
    [Scene(SceneNames.PrisonFightClubScene, index: 10)]
    static IReadOnlyList<Func<SceneObject>> RingHall() =>
    [
        HallLight.Build, Hall.Build, CellBlock.Build, Galleries.Build, Cage.Build, FightPlaces.Build,
        Audience.Build, TrainingCorner.Build, BettingDesk.Build, Boards.Build, Staff.Build,
        .. Visit.Performing(SceneType.PrisonFightClub),
    ];
}
