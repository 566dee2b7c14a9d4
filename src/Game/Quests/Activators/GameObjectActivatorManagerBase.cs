namespace App.Quests;

/// <summary>
/// Leaves things out of a scene when the edition has none of them, or out of season. Each kind decides at which moment it looks.
/// </summary>
public abstract class GameObjectActivatorManagerBase : Component
{
    /// <summary>What is left out then.</summary>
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
