using App.Player.PlayerDecorators;

namespace App.Minigames.HairDressing;

/// <summary>The hero comes in without his rope in his hands.</summary>
public sealed class HairDresserGamePlayerDecorator : PlayerDecoratorBase
{
    protected override void OnFirstFrame()
    {
        OnStart();
        Execute();
    }

    protected override SceneObject? GetPlayer() => ServiceLocator.Get<HeroSceneProvider>().OrNull()?.Player;

    protected override void OnExecute()
    {
        if (Player.Exists() && Player.TryFind(out LineRenderer? rope))
            Array.Clear(rope.points);
    }
}
