/*
 * Holds an aeroplane at the start of its path while passengers run to it, then lets it go. OnRun
 * pauses it and starts both timers; OnUpdate sends people and takes in those who arrive until the
 * take-off timer is done. OnStop cleans up after boarding as well as when the flight is stopped.
 * If OnRun finds that nobody can be sent, it starts no timer and the aeroplane leaves at once.
 */
namespace App.Traffic;

/// <summary>Waits for its passengers, who run to it from the terminal, and leaves.</summary>
public sealed class TakeOffAirTraffic : AirTraffic
{
    public bool spawnPassengers = true;

    /// <summary>Seconds.</summary>
    public float waitForPassengers = 20;
    public FloatRange passengerSpawnDelay = new(0.5f, 1);

    /// <summary>Metres between the player and the aeroplane; 0 for any.</summary>
    public float maxPassengerSpawnDistance = 100;

    /// <summary>Metres from the aeroplane at which somebody has got in.</summary>
    const float DoorDistance = 10;

    readonly DurationTimer takeOffTimer = new(), spawnTimer = new();
    readonly List<SpawnPoint> spawnPoints = [];
    readonly List<NavmeshWalker> passengers = new(16);
    HumanSpawner? spawner;
    SpawnPoint? lastPoint;
    int toSpawn;

    protected override void OnInitialize()
    {
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        FindAllBelow(spawnPoints);
    }

    protected override void OnRun(AirplaneAIController airplane)
    {
        if (!spawnPassengers || !spawner.Exists() || spawnPoints.Count == 0
            || maxPassengerSpawnDistance > 0 && PlayerDistance >= maxPassengerSpawnDistance)
            return;
        // AirTraffic.Run has already set the follower going, so the pause has to come after that.
        airplane.Pause(true);
        takeOffTimer.Run(waitForPassengers);
        spawnTimer.Run(passengerSpawnDelay.GetRandomValue());
        // Whole-number division: a maximum of 5 gives 2 passengers, and 1 gives none, though the
        // aeroplane still waits.
        toSpawn = spawner.maxHumanCount / 2;
    }

    /// <summary>Whoever is still on his way has missed his flight, and strolls on.</summary>
    protected override void OnStop()
    {
        takeOffTimer.Stop();
        spawnTimer.Stop();
        // Only walkers still following on this flight's command get their free walk back.
        foreach (var passenger in passengers)
            if (passenger.Exists() && passenger.CompareCommand(this, NavmeshWalkerState.FollowTarget))
                passenger.Find<FreeWalkAIModule>().OrNull()?.Enabled = true;
        passengers.Clear();
    }

    protected override void OnUpdate(float delta)
    {
        // The take-off timer doubles as the sign of boarding: once OnStop has stopped it, nothing
        // more happens here during the flight.
        if (!IsRunning || !takeOffTimer.Running() || !Airplane.Exists())
            return;
        if (spawnTimer.Done())
            SendNext(Airplane.Transform);
        TakeIn(Airplane.Transform.Position);
        if (!takeOffTimer.Done())
            return;
        // Used for its cleanup only; unlike Stop, it leaves IsRunning true, so the flight goes on.
        OnStop();
        Airplane.Pause(false);
    }

    void SendNext(Transform airplane)
    {
        spawnTimer.Stop();
        if (toSpawn <= 0)
            return;
        // Counted and timed before the spawn, so a failed attempt uses up a place but doesn't end
        // the sending.
        toSpawn--;
        spawnTimer.Run(passengerSpawnDelay.GetRandomValue());
        var point = ChoosePoint();
        if ((spawner!.SpawnPassenger(point.Position, isWalking: false, airplane)
            .OrNull()?.FindBelow<NavmeshWalker>()).OrNull() is not { } walker)
            return;
        walker.Object.Root.Transform.Rotation = point.Transform.Rotation;
        walker.FollowTransform(this, airplane, NavmeshWalkerSpeed.RunFast);
        passengers.Add(walker);
    }

    /// <summary>Not the same twice in a row.</summary>
    SpawnPoint ChoosePoint()
    {
        var last = lastPoint.Exists() ? spawnPoints.IndexOf(lastPoint) : -1;
        // Stepping on by 1 to Count - 1 can't land on the last point again: with 4 points and last
        // at 2, the steps 1, 2 and 3 give 3, 0 and 1.
        var next = last < 0 || spawnPoints.Count == 1
            ? Chance.Range(0, spawnPoints.Count) : (last + Chance.Range(1, spawnPoints.Count)) % spawnPoints.Count;
        return lastPoint = spawnPoints[next];
    }

    void TakeIn(Vector3 airplane)
    {
        // Goes backwards so that RemoveAt shifts only entries already looked at.
        for (var i = passengers.Count - 1; i >= 0; i--)
        {
            var passenger = passengers[i];
            if (passenger.Exists() && Vector3.Distance(passenger.Transform.Position, airplane) > DoorDistance)
                continue;
            passengers.RemoveAt(i);
            if (!passenger.Exists())
                continue;
            passenger.Stop();
            spawner!.Despawn(passenger.Object.Root, despawnRelatedVehicle: false);
        }
    }
}
