namespace App.Player.PlayerDecorators;

/// <summary>Prepares the hero for a mini game when its scene begins: he comes without his rope.</summary>
public abstract class PlayerDecoratorBase : Component
{
    protected SceneObject? Player { get; private set; }

    public virtual void Execute() => OnExecute();

    protected virtual SceneObject? GetPlayer() => ServiceLocator.Get<HeroSceneProvider>().OrNull()?.Player;

    protected virtual void OnExecute()
    {
        if (Player.Exists() && Player.TryFind(out LineRenderer? rope))
            Array.Clear(rope.points);
    }

    protected virtual void OnStart() => Player = GetPlayer();

    protected override void OnFirstFrame()
    {
        OnStart();
        Execute();
    }
}
