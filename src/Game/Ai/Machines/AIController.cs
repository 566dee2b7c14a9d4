namespace App.AI;

/// <summary>The life of a thinking machine, boss or dog: made, initialised once, spawned, and gone with its object.</summary>
public abstract class AIController : Component
{
    /// <summary>Raised once, when the controller is destroyed.</summary>
    public event Action<AIController>? ControllerDestroy;

    public void Initialize() => OnInitialize();

    public void Spawn(Vector3 position) => OnSpawn(position);

    public void Despawn() => OnDespawn();

    public void Respawn() => OnRespawn();

    protected virtual void OnInitialize() { }

    protected virtual void OnSpawn(Vector3 position) { }

    protected virtual void OnDespawn() { }

    protected virtual void OnRespawn() { }

    protected virtual void OnUpdate() { }

    protected override void OnFrame() => OnUpdate();

    protected override void OnDestroyed()
    {
        ControllerDestroy?.Invoke(this);
        ControllerDestroy = null;
    }
}
