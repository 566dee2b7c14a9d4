namespace App.Player.PlayerDecorators;

/// <summary>Prepares the hero for a mini game when its scene begins.</summary>
public abstract class PlayerDecoratorBase : Component
{
    protected SceneObject? Player { get; private set; }

    public virtual void Execute() => OnExecute();

    protected abstract SceneObject? GetPlayer();

    protected abstract void OnExecute();

    protected virtual void OnStart() => Player = GetPlayer();
}
