namespace App.Quests;

/// <summary>Decides whether its object is there at all, and others with it.</summary>
public abstract class GameObjectActivatorManagerBase : Component
{
    public SceneObject[] deactiveObjects = [];

    public void Check() => Check_Internal();

    protected abstract void Check_Internal();

    protected abstract void OnAwake_Internal();

    protected abstract void OnStart_Internal();

    protected abstract void OnEnabled_Internal();

    protected override void OnCreated() => OnAwake_Internal();

    protected override void OnEnabled() => OnEnabled_Internal();

    protected override void OnFirstFrame() => OnStart_Internal();
}
