namespace App.Minigames.TriggerZones;

/// <summary>A way from this scene into another one, and the place where someone arrives who comes from there.</summary>
public abstract class MiniGameTriggerZoneBase : InteractiveShoppingZone, IOnStartInitialize
{
    /// <summary>Metres from its spot to the handle of the farthest door.</summary>
    const float Doorstep = 2.5f;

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

    /// <summary>On its spot, and from there on up to the door.</summary>
    public override bool IsInReach(Vector3 hero) => base.IsInReach(hero) || base.IsInReach(hero + Transform.Forward * Doorstep);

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
