using Content.Journeys;
using Content.Places.Casino.Company;
using Content.Places.Casino.Rooms;

namespace Content.Places.Casino;

/// <summary>
/// The hall of the Casino Aurora. The way leads from the door (-z) through the nave with its tables to the stage (z); the slot
/// machines stand in the left aisle, bar and exchange in the right one.
/// </summary>
static class CasinoScene
{
    [Scene(SceneNames.Casino, index: 5)]
    static IReadOnlyList<Func<SceneObject>> Casino() =>
    [
        Candlelight.Build, Shell.Build, Entrance.Build, Stage.Build, Tables.Build, SlotHall.Build, Bar.Build, Exchange.Build,
        Lounge.Build, Guests.Build, HallSounds.Build,
        .. Visit.OnFoot(SceneType.CasinoMiniGame, door: new(0, 0, Shell.Front + 1.9f), yaw: 0),
    ];
}
