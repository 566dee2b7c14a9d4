namespace App.Player.PlayerDecorators;

/// <summary>Prepares the hero for a mini game when its scene begins.</summary>
public abstract class PlayerDecoratorBase : Component
{
    protected abstract SceneObject? GetPlayer();

    protected abstract void OnExecute(SceneObject player);

    protected void Execute()
    {
        if (GetPlayer().OrNull() is { } player)
            OnExecute(player);
    }
}
