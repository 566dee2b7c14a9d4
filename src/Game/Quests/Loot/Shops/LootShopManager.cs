/*
 * Runs the row as a cycle of steps on top of the base class: Restart resets boxes and camera,
 * Spawn shows the boxes, then the base steps look at a box and open the shop. LootGameManager
 * calls OnStartInitialize after IsStartCompleted is set; until then the state stays Default and no
 * step runs. An OpenBox message hands the row to openBoxManager, and BackToShop starts the cycle
 * again.
 */
using System.Collections;

namespace App.Quests;

/// <summary>The row of boxes in the vault: they pop up one by one, and again after each opening.</summary>
public sealed class LootShopManager : LootShopManagerBase, IInitializeOnCommand, IOnStartInitialize
{
    /// <summary>Seconds.</summary>
    public float startDelay = 1;

    /// <summary>Seconds after each box.</summary>
    public float[] spawnBoxDelays = [0.5f, 0.2f, 0.2f, 0.2f];
    public OpenBoxManager openBoxManager = null!;

    /// <summary>From where one sees the whole row.</summary>
    public Transform cameraPositionByRatio = null!;
    public RatioCameraSettingsProvider? ratioCameraSettingsProvider;

    public bool IsStartCompleted { get; private set; }

    public bool IsOnStartInitialized { get; private set; }

    public void OnStartInitialize()
    {
        Initialize();
        IsOnStartInitialized = true;
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Moves cameraPositionByRatio, so it has to come before that pose is copied to the camera.
        PlaceCamera();
        cameraManager.Transform.SetPose(cameraPositionByRatio.Position, cameraPositionByRatio.Rotation);
        ServiceLocator.SubscribeMessage(MessageID.LootSystem.OpenBox, this, OpenBox);
        ServiceLocator.SubscribeMessage(MessageID.LootSystem.BackToShop, this, BackToShop);
        currentState = State.Restart;
    }

    protected override void OnDestroy_Internal()
    {
        base.OnDestroy_Internal();
        ServiceLocator.UnsubscribeMessage(MessageID.LootSystem.OpenBox, this, OpenBox);
        ServiceLocator.UnsubscribeMessage(MessageID.LootSystem.BackToShop, this, BackToShop);
    }

    protected override void OnFirstFrame() => IsStartCompleted = true;

    protected override IEnumerator? GetStep() => currentState switch
    {
        State.Restart => Restart(),
        State.Spawn => Spawn(),
        _ => base.GetStep(),
    };

    IEnumerator Restart()
    {
        foreach (var box in lootBoxes)
            box.Restart();
        PlaceCamera();
        cameraManager.SetLootCamera(cameraPositionByRatio);
        yield return new WaitRealSeconds(startDelay);
        currentState = State.Spawn;
    }

    IEnumerator Spawn()
    {
        // Adds to the wait at the end of Restart: with a startDelay of 1 the first box comes two
        // seconds after the reset.
        yield return new WaitRealSeconds(startDelay);
        for (var i = 0; i < lootBoxes.Length; i++)
        {
            lootBoxes[i].Spawn();
            // Needs an entry for each box, the last included, as a wait follows that one too.
            yield return new WaitRealSeconds(spawnBoxDelays[i]);
        }
        currentState = State.CameraTargetBox;
    }

    void OpenBox(object? sender, object? data)
    {
        // The message's data only decides whether to go on; the box that opens is the one in
        // focus.
        if (data is not LootBox)
            return;
        ServiceLocator.SendMessage(MessageID.LootSystem.ShowScreen, this, PanelType.LootGame);
        openBoxManager.Initialize(lootBoxes, currentActiveLootBox!);
        openBoxManager.StartProcess();
    }

    /// <summary>
    /// The focused box is kept, so the camera goes back to it in the next round and not to the
    /// first.
    /// </summary>
    void BackToShop(object? sender, object? data) => currentState = State.Restart;

    /// <summary>Farther away the more boxes there are and the narrower the screen is.</summary>
    void PlaceCamera()
    {
        // Without a provider, settings for the ratio or an entry for exactly this count, the
        // camera point stays where it is.
        if ((ratioCameraSettingsProvider.OrNull()?.RatioCameraSettings)?.GetCameraPositionByLootBoxCount(lootBoxes.Length) is { } place)
            cameraPositionByRatio.LocalPosition = place.cameraPosition;
    }
}
