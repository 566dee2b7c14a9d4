/*
 * Passes the driver's fire button on to a turret and cannon found below the tank, in each physics
 * step while its manager is active. Once the driver has left, a turret still in PlayerControl is
 * set to Stay and the cannon is shut; one in any other state is left alone. Without either part
 * nothing happens.
 */
using Turret = App.Vehicles.Car.Firetruck.TankTowerControl;

namespace App.Vehicles;

/// <summary>Works the cannon of a fire engine that stands on a tank, with the eyes and the button of whoever drives it.</summary>
public sealed class PlayerTankTowerControl : Component
{
    VehicleComponents vehicle = null!;
    TankManager manager = null!;
    Turret? turret;
    Cannon? cannon;

    protected override void OnCreated()
    {
        vehicle = this.GetComponentSafe<VehicleComponents>()!;
        manager = this.GetComponentSafe<TankManager>()!;
        turret = FindBelow<Turret>();
        cannon = FindBelow<Cannon>();
    }

    protected override void OnPhysicsStep()
    {
        if (!turret.Exists() || !cannon.Exists())
            return;
        if (manager.Active)
            Spray(turret, cannon, TankTowerState.PlayerControl, InputUtils.TankMinigun.IsPressed);
        else if (turret.CurrentTankTowerState == TankTowerState.PlayerControl)
            Spray(turret, cannon, TankTowerState.Stay, isOn: false);
    }

    void Spray(Turret turret, Cannon cannon, TankTowerState state, bool isOn)
    {
        turret.SetState(state);
        cannon.Control(isOn);
        if (isOn)
            vehicle.Aim();
    }
}
