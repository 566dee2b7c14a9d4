/*
 * The base class empties the list every four seconds and has LookRound fill it again, so a search
 * between two rounds only goes through what the last one found.
 */
namespace App.AI.Monitor;

/// <summary>Knows which vehicles burn.</summary>
public sealed class FiresMonitor() : TroubleMonitor<FireManager>(checkInterval: 4)
{
    public FireManager? FindFireWithinDistance(Vector3 origin, float maxDistance)
    {
        // Takes the first fire in range, which needn't be the nearest; one may have been destroyed
        // since the last round.
        foreach (var fire in Troubles)
            if (fire.Exists() && Vector3.Distance(fire.Transform.Position, origin) <= maxDistance)
                return fire;
        return null;
    }

    protected override void LookRound()
    {
        AddAll(Tags.Vehicle);
        AddAll(Tags.FallenVehiclePart);
    }

    /// <summary>A wreck is a fallen part of its vehicle.</summary>
    void AddAll(string tag)
    {
        // Traffic counts as soon as it burns, anything else only as a burning wreck.
        foreach (var vehicle in AllWith(tag))
            if (vehicle.TryFind(out FireManager? fire) && fire.IsInFire && (fire.IsWreck || vehicle.BelongsToTraffic))
                Troubles.Add(fire);
    }
}
