using Content.Bosses;
using static Content.Things.Placing;

namespace Content.ProvingGround;

/// <summary>The same wide place, where people can walk, and bosses wait to be called: fights are tried and timed here.</summary>
static class BossArenaScene
{
    /// <summary>A boss who has won goes back to where he arrived. From here the player sees him come, and has time to think.</summary>
    static readonly Vector3 outOfReach = new(0, 0, -70);

    [Scene("BossArena")]
    static IReadOnlyList<Func<SceneObject>> Build() =>
        [.. ProvingGroundScene.On(ProvingGroundScene.Asphalt, outOfReach), Walking, AllBosses, BossDebugPanel.Build];

    /// <summary>Side by side, each with a spot of its own.</summary>
    static SceneObject AllBosses() => BossGround.Anywhere()
        .With(BossGround.Challenge("twinsting", 340001).At(-6, 0, BossGround.CallingDistance))
        .With(BossGround.Challenge("gravelKing", 340002).At(6, 0, BossGround.CallingDistance));

    static SceneObject Walking() => new("Ground for walkers") { Components = { new NavigationSurface() } };
}
