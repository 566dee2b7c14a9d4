/*
 * Drives the visit as a state machine that OnFrame moves on by at most one state a frame: wait for
 * the parts, load the first level, then spawn customers during play. A message from outside
 * switches it to the exit state, where a timer runs before the player is sent home. The customers
 * list is what both limits on new arrivals count.
 */
namespace App.Minigames.HairDressing;

/// <summary>Runs the salon: lets customers in while there is room, and ends the visit after the last level.</summary>
public sealed class SaloonManager : Component
{
    public BarberChairManager barberChairManager = null!;
    public WaitingChairManager waitingChairManager = null!;
    public SpawnManager spawnManager = null!;
    public LevelManager levelManager = null!;

    /// <summary>At once, in any level.</summary>
    public byte saloonMaxCustomersCount = 5;

    /// <summary>Seconds from the last word to the way home.</summary>
    public float waitDurationOnExitGameCompleted = 1;

    readonly List<Customer> customers = [];
    readonly DurationTimer timerGameCompleted = new();
    /// <summary>
    /// An empty list passes the readiness check at once, so it has to be filled before that check
    /// means anything.
    /// </summary>
    List<IOnStartInitialize> initializedChilds = [];

    public GameState GameState { get; set; }

    public int SaloonMaxCustomersCount => saloonMaxCustomersCount;

    public LevelSettings? CurrentLevelSettings => levelManager.LevelSettings;

    public bool IsFreeSaloon => customers.Count < saloonMaxCustomersCount
        && (barberChairManager.HasFreeChair || waitingChairManager.HasFreeChair);

    /// <summary>
    /// The stricter limit wins: with room for 5 but a level that allows 2, a third customer waits
    /// until one is removed. Needs a loaded level, which is why OnFrame asks only during Play.
    /// </summary>
    public bool CanSpawn => IsFreeSaloon && customers.Count < CurrentLevelSettings!.numberOfCustomersSuddenlyInSaloon;

    protected override void OnFirstFrame()
    {
        initializedChilds = FindAllBelow<IOnStartInitialize>();
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.ExitGameOnCompleted, this, OnExitGameOnCompleted);
    }

    protected override void OnFrame()
    {
        switch (GameState)
        {
            case GameState.CheckingIsReadyToStart when initializedChilds.TrueForAll(static part => part.IsOnStartInitialized):
                GameState = GameState.IsReadyToStart;
                break;
            case GameState.IsReadyToStart:
                GameState = GameState.LoadFirstLevel;
                break;
            case GameState.LoadFirstLevel:
                levelManager.LoadLevel(isFirst: true);
                GameState = GameState.Play;
                break;
            case GameState.Play when CanSpawn && spawnManager.IsTimeToSpawn:
                SpawnCustomer();
                break;
            case GameState.ExitGameCompleted when timerGameCompleted.Done():
                ExitGame();
                // No case handles Stop, so the exit is tried only once, even if no way home was
                // found.
                GameState = GameState.Stop;
                break;
        }
    }

    /// <summary>Better one at which hair is cut.</summary>
    public ChairBase GetFreeChair() => barberChairManager.HasFreeChair
        ? barberChairManager.GetRandomFreeChair()! : waitingChairManager.GetRandomFreeChair()!;

    /// <summary>
    /// Does not check for room itself; call it only while CanSpawn holds, because GetFreeChair
    /// counts on a free chair.
    /// </summary>
    public void SpawnCustomer()
    {
        var customer = spawnManager.Spawn();
        // Set before Enter, so that no departure can go unnoticed and leave the customer counted.
        customer.OnLeaveChair = OnLeaveChair;
        customers.Add(customer);
        var chair = GetFreeChair();
        chair.Occupy();
        customer.Enter(chair);
    }

    public void ExitGame()
    {
        var zones = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true);
        var wayHome = zones.OrNull()?.GetZone(SceneType.Game, TeleportSpawnPointType.HairDresserSpawnPoint, isTo: true);
        if (wayHome.Exists())
            wayHome.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
    }

    void OnLeaveChair(Customer customer) => customers.Remove(customer);

    /// <summary>
    /// Works from any state, and leaving Play also ends the spawning.
    /// </summary>
    void OnExitGameOnCompleted(object? sender, object? data)
    {
        timerGameCompleted.Run(waitDurationOnExitGameCompleted);
        GameState = GameState.ExitGameCompleted;
    }
}
