using Content.Doors;
using Content.Journeys;
using Content.Weapons;

namespace Content.Places.Club;

/// <summary>
/// Club Meteor from the inside: a floor of light, a stage, a bar, and nobody who stands still. Who comes in is in the middle of it.
/// </summary>
static class ClubScene
{
    [Scene(SceneNames.DancingMinigameScene, index: 8)]
    static IReadOnlyList<Func<SceneObject>> Club() =>
    [
        ClubLights.Build, Stage.Build, Hall.Build, MirrorBall.Build, Bar.Build, Lounge.Build, Crowd.Build,
        () => SceneServices.Build(SceneType.DancingMiniGame), SceneServices.MusicBox, FightServices.Build,
        () => Place(Doorways.UnseenOutOf(SceneType.DancingMiniGame)), Visit.Arrivals, Hero,
    ];

    static SceneObject Hero()
    {
        People.Heroes.Ready();
        var start = new SpawnPoint();
        return Place(new("Hero's start")
        {
            Components =
            {
                start, new InTime { isForHero = true },
                new HeroSceneProvider
                {
                    heroSettings = Resources.Load<HeroSettings>("Settings/HeroSettings"), enterSceneSpawnPoint = start,
                },
            },
        });
    }

    static SceneObject Place(SceneObject thing) => Things.Placing.At(thing, ClubPlan.FloorMiddle, DancePlaces.Yaw);
}
