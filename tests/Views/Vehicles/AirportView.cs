/*
 * Visits the hangar, the guard's aeroplane and the tower, and then waits for a flight to board and
 * leave. Positions are measured from the middle of the airfield's block. OnlyDepartures has to run
 * first, because the wait for an aeroplane later on takes whichever one it finds.
 */
using App.Player;
using App.Traffic;
using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>What the hangar sells, the border guard's aeroplane, and a flight that leaves with its passengers.</summary>
public sealed class AirportView : View
{
    public override string Scene => "SmallCity (Simple)";

    static Vector3 Field => CityLayout.Block("Airfield").Ground.Center;

    /// <summary>
    /// Look(0, -130) undoes the look up at the tower before the next films.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Do(OnlyDepartures), Put(CityLayout.Place(PlaceKind.AeroplaneDock).Position + new Vector3(0, 0.2f, -1)), Wait(1), Press(Key.E),
        Wait(0.6f), Picture("hangar"),
        Press(Key.Escape), Put(Field + new Vector3(-118, 0.2f, -20)), Face(30), Picture("guard"),
        Put(Field + new Vector3(22, 0.2f, -4)), Face(145), Look(0, 130), Wait(0.5f), Film("tower", 3, 0.5f), Look(0, -130),
        Put(Field + new Vector3(30, 0.2f, 2), 90), Face(110),
        Await(() => World.Find<AirplaneAIController>().Exists(), 20), Wait(4),
        Film("boarding", 6, 1.5f), Face(330), Wait(12), Film("leaving", 6, 1.4f),
    ];

    static void OnlyDepartures()
    {
        // Leaves only the take-offs active, so that no other traffic sends the awaited aeroplane.
        foreach (var traffic in World.FindAll<AirTraffic>())
            if (traffic is not TakeOffAirTraffic)
                traffic.Object.Active = false;
    }
}
