using App.Player.PlayerDecorators;

namespace App.Dancing;

/// <summary>The hero comes without his rope.</summary>
public sealed class DancingGamePlayerDecorator : PlayerDecoratorBase
{
    protected override SceneObject? GetPlayer() => ServiceLocator.Get<HeroSceneProvider>().OrNull()?.Player;

    protected override void OnExecute()
    {
        if ((Player.OrNull()?.Find<LineRenderer>()).OrNull() is { } rope)
            Array.Clear(rope.points);
    }

    protected override void OnFirstFrame()
    {
        OnStart();
        Execute();
    }
}
