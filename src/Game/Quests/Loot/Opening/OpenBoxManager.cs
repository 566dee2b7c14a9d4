/*
 * Plays the opening as a chain of states. Initialize hands over the boxes and StartProcess sets
 * the first state; from then on OnFrame begins the coroutine of the current state once the one
 * before is over, and each coroutine sets the state that follows. The rows drawn in OpenBox become
 * supports in SpawnItems, and EndSpawning collects their things and takes the box out of the save.
 * The chain then rests at Default until the ConfirmClick message leads to CollectDrops, which
 * clears the scene and sends BackToShop.
 */
using System.Collections;

namespace App.Quests;

/// <summary>
/// The opening of a box as a show: the others leave, the lid flies open, and the things come out one by one. With the last one
/// they are all the player's; until then the box is still shut in his saved progress.
/// </summary>
public sealed class OpenBoxManager : Component, IInitializeOnCommand, IOnStartInitialize
{
    /// <summary>Bad luck is shown, too.</summary>
    public bool isSpawnEmptyItem = true;

    /// <summary>Seconds. Of several, one for each thing; things beyond them take the first.</summary>
    public float clickOnBuyDelay, beforeSpawnItemDelay = 1, beforeCollectLootItemDelay, m_RelocateOpenedBoxDelay = 1;
    public float[] spawnLootItemDelays = [0.5f, 0.3f, 0.3f, 0.3f], collectLootItemDelays = [0.5f, 0.3f, 0.3f, 0.3f];

    /// <summary>From where one sees the things.</summary>
    public Transform cameraSpawningPositionByRation = null!;
    public LootSpawnerBase lootSpawner = null!;
    public RatioCameraSettingsProvider? ratioCameraSettingsProvider;
    public LootSpawnPositionManager lootSpawnPositionManager = null!;

    const float SecondsToTurn = 1, SecondsToLook = 1;

    /// <summary>
    /// Filled in SpawnItems and emptied in CollectDrops. Rows that can't be shown have no entry
    /// here, so an index in this list need not match one in tableLootItems.
    /// </summary>
    readonly List<LootItemSupport> looItemSupports = [];
    List<ILootTableItem> tableLootItems = [];
    LootBox[] boxes = [];
    LootBox targetLootBox = null!;
    CollectServices collectServices = null!;
    CameraManager cameraManager = null!;
    LootSystemManager lootSystemManger = null!;
    ProcesState currentState = ProcesState.Default;
    /// <summary>
    /// Tells a box that opened and gave an empty list from one whose Open returned null; only the
    /// first is taken from the player.
    /// </summary>
    bool isOpened;
    TimedStep step;

    /// <summary>From a press of the button to things in the player's hands.</summary>
    public enum ProcesState
    {
        Default = -10,
        StartProcess = 0,
        DespawnOtherBoxes = 10,
        OpenBox = 20,
        RelocateOpenedBox = 25,
        DrawingLoots = 30,
        MovingCameraToSpawnPoint = 40,
        SpawningItems = 50,
        SpawnItemsDone = 60,
        CollectDrops = 70,
    }

    public bool IsStartCompleted { get; private set; }

    public bool IsOnStartInitialized { get; private set; }

    /// <summary>
    /// Has to come before StartProcess, as OpenBox uses the chosen box without a check.
    /// </summary>
    public void Initialize(LootBox[] boxes, LootBox targetLootBox) => (this.boxes, this.targetLootBox) = (boxes, targetLootBox);

    public void StartProcess() => currentState = ProcesState.DespawnOtherBoxes;

    public void OnStartInitialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true)!;
        collectServices = ServiceLocator.Get<CollectServices>(showError: true)!;
        ServiceLocator.SubscribeMessage(MessageID.LootSystem.ConfirmClick, this, Confirm);
        IsOnStartInitialized = true;
    }

    protected override void OnFirstFrame()
    {
        lootSystemManger = LootSystemManager.Instance;
        IsStartCompleted = true;
    }

    protected override void OnFrame()
    {
        // Needs no coroutine, as there is nothing to wait for. The opening itself begins in a
        // later frame.
        if (currentState is ProcesState.StartProcess or ProcesState.DespawnOtherBoxes)
            DespawnOtherBoxes();
        else if (step.IsDone && GetStep() is { } next)
            step.Begin(this, next);
    }

    /// <summary>
    /// A state without a case gives null, so no step begins and the show rests until the state is
    /// set from outside, as StartProcess and Confirm do.
    /// </summary>
    IEnumerator? GetStep() => currentState switch
    {
        ProcesState.OpenBox => OpenBox(),
        ProcesState.RelocateOpenedBox => RelocateOpenedBox(),
        ProcesState.MovingCameraToSpawnPoint => MoveCameraToSpawnPoint(),
        ProcesState.SpawningItems => SpawnItems(),
        ProcesState.SpawnItemsDone => EndSpawning(),
        ProcesState.CollectDrops => CollectDrops(),
        _ => null,
    };

    void DespawnOtherBoxes()
    {
        foreach (var box in boxes)
            box.Object.Active = box == targetLootBox;
        currentState = ProcesState.OpenBox;
    }

    IEnumerator OpenBox()
    {
        var drawn = targetLootBox.Open();
        isOpened = drawn is not null;
        tableLootItems = drawn ?? [];
        // Has to happen before the rows are counted: of three rows with one Nothing, two are left,
        // and both the camera's place and the line are chosen for two.
        if (!isSpawnEmptyItem)
            tableLootItems.RemoveAll(static row => row.LootItemSettingsItem!.ItemType == LootItemType.Nothing);
        yield return new WaitRealSeconds(clickOnBuyDelay);
        currentState = ProcesState.RelocateOpenedBox;
    }

    IEnumerator RelocateOpenedBox()
    {
        yield return new WaitRealSeconds(m_RelocateOpenedBoxDelay);
        targetLootBox.Transform.Position = lootSpawnPositionManager.OpenedBoxPosition;
        currentState = ProcesState.MovingCameraToSpawnPoint;
    }

    IEnumerator MoveCameraToSpawnPoint()
    {
        // Without settings, or without a place for this count, the camera point stays where it was
        // last.
        if ((ratioCameraSettingsProvider.OrNull()?.RatioCameraSettings)?.FindCameraPositionByLootCount(tableLootItems.Count) is { } place)
            cameraSpawningPositionByRation.LocalPosition = place.cameraPosition;
        cameraManager.SetLootCamera(cameraSpawningPositionByRation);
        yield return new WaitRealSeconds(SecondsToTurn);
        currentState = ProcesState.SpawningItems;
        ServiceLocator.SendMessage(MessageID.LootSystem.ShowScreen, this, PanelType.LootConfirm);
    }

    IEnumerator SpawnItems()
    {
        yield return new WaitRealSeconds(beforeSpawnItemDelay);
        // Chosen once for the whole opening: 3 rows give Odd, 4 give Even. Rows that turn out to
        // have nothing to show still count.
        var line = PositionTypeHelper.GetPositionType(tableLootItems.Count);
        for (var i = 0; i < tableLootItems.Count; i++)
        {
            var position = lootSpawnPositionManager.GetFreeSpawnPosition(line);
            // A row without a resource path or a free place is passed over with no delay and no
            // message. The index still moves on, so later things keep the delay of their own row.
            if (lootSpawner.SpawnLootItem(tableLootItems[i].LootItemSettingsItem, position, isCreateCollider: false)
                .OrNull() is not { } support)
                continue;
            looItemSupports.Add(support);
            yield return new WaitRealSeconds(GetDelay(spawnLootItemDelays, i));
            ServiceLocator.SendMessage(MessageID.LootSystem.LootItemSpawn, this, support);
        }
        currentState = ProcesState.SpawnItemsDone;
    }

    IEnumerator EndSpawning()
    {
        yield return new WaitRealSeconds(SecondsToLook);
        // Set before the message goes out: if a listener answers with ConfirmClick at once, its
        // CollectDrops would otherwise be overwritten here.
        currentState = ProcesState.Default;
        // Hands over the list itself, which CollectDrops empties later; a listener that needs the
        // things for longer has to copy it.
        ServiceLocator.SendMessage(MessageID.LootSystem.SpawnLootItemsDone, this, looItemSupports);
        // Without a successful opening or the box's save data, nothing is collected and no box is
        // removed.
        if (!isOpened || targetLootBox.CurrentLootBoxSaveData is not { } box)
            yield break;
        // The save that takes the box has to know all that was in it.
        foreach (var support in looItemSupports)
            collectServices.Collect(support.CollectableLootItem!, isSaveEntity: false);
        lootSystemManger.RemoveOwnedBox(box);
    }

    /// <summary>
    /// Gives the player nothing: EndSpawning has done the collecting, and here the things only
    /// leave the scene, one after the other.
    /// </summary>
    IEnumerator CollectDrops()
    {
        yield return new WaitRealSeconds(beforeCollectLootItemDelay);
        for (var i = 0; i < looItemSupports.Count; i++)
        {
            looItemSupports[i].Despawn();
            yield return new WaitRealSeconds(GetDelay(collectLootItemDelays, i));
        }
        tableLootItems = [];
        // The next opening adds to this same list, so whatever stayed in it would be collected a
        // second time.
        looItemSupports.Clear();
        currentState = ProcesState.Default;
        // Frees the places of both lines, whichever was used, so that the next opening can fill
        // them from the start.
        lootSpawnPositionManager.ResetSetting();
        ServiceLocator.SendMessage(MessageID.LootSystem.BackToShop, this);
    }

    void Confirm() => currentState = ProcesState.CollectDrops;

    /// <summary>
    /// With delays of 0.5, 0.3, 0.3 and 0.3, index 3 gives 0.3, while index 4 is past the end and
    /// gives the first, 0.5. The array needs at least one entry, or the read fails.
    /// </summary>
    static float GetDelay(float[] delays, int index) => delays[index < delays.Length ? index : 0];
}
