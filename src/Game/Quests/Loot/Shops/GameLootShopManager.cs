namespace App.Quests;

/// <summary>A row of boxes in the city. They are only sold there; the vault is where they open.</summary>
public sealed class GameLootShopManager : LootShopManagerBase, IOnStartInitialize
{
    /// <summary>From where the camera comes, and where the hero waits meanwhile, unless his car stands there.</summary>
    public Transform cameraStartScenePoint = null!, playerPosition = null!;

    public bool IsOnStartInitialized { get; private set; }

    public void OnStartInitialize()
    {
        if (IsOnStartInitialized)
            return;
        Initialize();
        IsOnStartInitialized = true;
    }

    public void StartProcess()
    {
        foreach (var box in lootBoxes)
            box.Spawn();
        cameraManager.Transform.Position = cameraStartScenePoint.Position;
        if (!PhysicsUtils.IsInVehicle(playerPosition.Position))
            ServiceLocator.GetPlayerModel().Transform!.Position = playerPosition.Position;
        currentState = State.CameraTargetBox;
    }

    protected override void OnFirstFrame() => OnStartInitialize();
}
