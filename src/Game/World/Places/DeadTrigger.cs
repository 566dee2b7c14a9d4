namespace App.Util;

/// <summary>Kills people who get into it and clears away what else does: for the bottom of the world.</summary>
public sealed class DeadTrigger : Component
{
    /// <summary>None of <see cref="DamageTypes"/>: nobody has hurt him.</summary>
    const int DamageType = 99;

    const float SecondsToVanish = 5;

    /// <summary>Vehicles and loose pieces vanish.</summary>
    public bool destroy;

    public bool killPlayer;

    PlayerModel playerModel = null!;

    protected override void OnFirstFrame() => playerModel = ServiceLocator.GetPlayerModel();

    protected override void OnTriggerEnter(Contact contact)
    {
        var thing = contact.Other.Object;
        var vehicle = WhoIs.Resolve(contact.Other, WhoIs.Masks.AllVehicles);
        if (destroy && VehiclePlayerHelper.IsPlayerInAnyVehicles(vehicle, playerModel) && CrashOrThrowOut(vehicle.GameObject!))
            return;
        if (killPlayer && thing.Tag == Tags.Player || thing.Tag == Tags.Enemy)
            thing.Find<Health>().OrNull()?.Kill(DamageType, null);
        else if (destroy)
            ClearAway(thing, vehicle);
    }

    /// <summary>True for an aircraft, which goes down with its pilot.</summary>
    static bool CrashOrThrowOut(SceneObject vehicle)
    {
        if (vehicle.TryFind(out HelicopterManager? helicopter))
            helicopter.Kill();
        else if (vehicle.TryFind(out AirplaneController? airplane))
            airplane.Kill();
        else
        {
            vehicle.TryKickOffDriver();
            return false;
        }
        return true;
    }

    void ClearAway(SceneObject thing, WhoIsResult vehicle)
    {
        if (vehicle.IsEmpty)
        {
            if (thing.Tag is Tags.FallenVehiclePart or Tags.FragmentableObject)
                thing.Active = false;
        }
        else if (vehicle.GameObject!.TryFind(out VehicleComponents? hub))
            Invoke(() => Remove(hub), SecondsToVanish);
    }

    /// <summary>Somebody may have got in again.</summary>
    static void Remove(VehicleComponents hub)
    {
        if (!hub.Exists())
            return;
        hub.KickOffEverybody();
        hub.Object.Destroy();
    }
}
