using Content.Journeys;

namespace Content.Places.Club;

/// <summary>Club Meteor from the inside: a floor of light, a stage, a bar, and nobody who stands still.</summary>
static class ClubScene
{
    [Scene(SceneNames.DancingMinigameScene, 8)]
    static IReadOnlyList<Func<SceneObject>> Club() =>
    [
        ClubLights.Build, Stage.Build, Hall.Build, MirrorBall.Build, Bar.Build, Lounge.Build, Crowd.Build, DancePlaces.Build,
        .. Visit.OnFoot(SceneType.DancingMiniGame, door: new(0, 0, -ClubPlan.HalfLength), yaw: 0),
    ];
}
