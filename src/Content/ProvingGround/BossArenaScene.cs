using Content.Bosses;

namespace Content.ProvingGround;

/// <summary>The same wide place, where people can walk, and bosses wait to be called: fights are tried and timed here.</summary>
static class BossArenaScene
{
    [Scene("BossArena")]
    static IReadOnlyList<Func<SceneObject>> Build() => [.. ProvingGroundScene.Steps(), Walking, BossGround.Anywhere, BossDebugPanel.Build];

    static SceneObject Walking() => new("Ground for walkers") { Components = { new NavigationSurface() } };
}
