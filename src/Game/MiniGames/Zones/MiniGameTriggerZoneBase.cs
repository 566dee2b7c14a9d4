namespace App.Minigames.TriggerZones;

/// <summary>A way from this scene into another one, and the place where someone arrives who comes from there.</summary>
public abstract class MiniGameTriggerZoneBase : InteractiveShoppingZone, IOnStartInitialize
{
    /// <summary>Off for a zone that only a button enters or where one only arrives.</summary>
    public bool hasPlayerInteraction = true;

    /// <summary>From this side to the other one.</summary>
    public TeleportData teleportData = new();

    /// <summary>The first one counts.</summary>
    public TeleportSpawnPoint[] teleportSpawnPoints = [];

    public bool IsRegisteredZone { get; private set; }

    public bool IsOnStartInitialized { get; private set; }

    public TeleportData TeleportData => teleportData;

    public TeleportSpawnPoint[] TeleportSpawnPoints => teleportSpawnPoints;

    public static PlayerSpawnPointManager PlayerSpawnPointManager => PlayerSpawnPointManager.Instance;

    public void Enter(SceneLoadManager sceneLoadManager)
    {
        if (!sceneLoadManager.IsLeaving)
            OnEnter(sceneLoadManager);
    }

    public Vector3 GetArrivalPosition() =>
        teleportSpawnPoints.FirstOrDefault()?.spawnPoint.OrNull()?.Position ?? Transform.Position;

    /// <summary>Only what the player can use himself is offered to him.</summary>
    public void RegisterZone()
    {
        if (!hasPlayerInteraction || IsRegisteredZone)
            return;
        RegisterZone_Internal();
        IsRegisteredZone = true;
    }

    public void OnStartInitialize()
    {
        if (!IsOnStartInitialized)
            OnStartInititalize_Internal();
        IsOnStartInitialized = true;
    }

    protected abstract void OnEnter(SceneLoadManager sceneLoadManager);

    protected virtual void RegisterZone_Internal() => Register();

    protected virtual void OnStartInititalize_Internal()
    {
        teleportData.from.SetPosition(Transform.Position);
        ServiceLocator.SendMessage(MessageID.SpawnSystem.RegisterZone, this, this);
    }

    protected override void OnFirstFrame() => OnStartInitialize();

    protected override void OnInitialized()
    {
        if (hasPlayerInteraction)
            base.OnInitialized();
    }

    protected override void OnUpdate()
    {
        if (!hasPlayerInteraction)
            return;
        RegisterZone();
        base.OnUpdate();
    }
}
