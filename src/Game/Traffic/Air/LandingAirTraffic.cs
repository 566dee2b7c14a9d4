/*
 * Runs a flight that may stay in progress after its path ends. A routine then lets passengers out
 * at random intervals and clears IsRunning when done; only after that does the base class take the
 * aeroplane away, once the player is far enough.
 */
using System.Collections;

namespace App.Traffic;

/// <summary>Lands, and lets its passengers out one by one.</summary>
public sealed class LandingAirTraffic : AirTraffic
{
    public bool spawnPassengers = true;

    /// <summary>Metres between the player and the aeroplane; 0 for any.</summary>
    public float maxPassengerSpawnDistance = 100;
    public FloatRange passengerSpawnDelay = new(0.5f, 2);

    /// <summary>Where passengers step out, seen from the aeroplane.</summary>
    public Vector3 door;

    HumanSpawner? spawner;
    Routine? letsOut;

    protected override void OnInitialize() => spawner = ServiceLocator.Get<HumanSpawner>(showError: true);

    protected override void OnAirplanePathFinished(AirplaneAIController airplane)
    {
        // A limit of 0 skips the distance test. When nobody is to step out, the base ends the
        // flight at once.
        if (!spawnPassengers || !spawner.Exists() || maxPassengerSpawnDistance > 0 && PlayerDistance > maxPassengerSpawnDistance)
        {
            base.OnAirplanePathFinished(airplane);
            return;
        }
        letsOut?.Stop();
        letsOut = StartRoutine(LetOut(airplane.Transform, spawner.maxHumanCount));
    }

    /// <summary>
    /// A routine left going could clear IsRunning during a later flight.
    /// </summary>
    protected override void OnStop() => letsOut?.Stop();

    IEnumerator LetOut(Transform airplane, int count)
    {
        for (; count > 0 && airplane.Exists(); count--)
        {
            spawner!.SpawnPassenger(airplane.TransformPoint(door), isWalking: true, airplane);
            yield return new WaitSeconds(passengerSpawnDelay.GetRandomValue());
        }
        IsRunning = false;
    }
}
