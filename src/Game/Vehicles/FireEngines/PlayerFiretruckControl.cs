namespace App.Vehicles;

/// <summary>Lets the player aim the water cannon with his eyes and spray while he holds the button.</summary>
public sealed class PlayerFiretruckControl : Component
{
    VehicleModesHandler? vehicleModesHandler;
    ITankTowerControl? towerControl;
    Cannon? cannon;

    protected override void OnCreated()
    {
        vehicleModesHandler = Find<VehicleModesHandler>();
        towerControl = FindBelow<ITankTowerControl>();
        cannon = FindBelow<Cannon>();
    }

    protected override void OnPhysicsStep()
    {
        if (!towerControl.Exists() || !cannon.Exists())
            return;
        if (vehicleModesHandler.OrNull()?.Mode == VehicleMode.Player)
        {
            towerControl.SetState(TankTowerState.PlayerControl);
            cannon.Control(InputUtils.WaterShoot.IsPressed);
        }
        else if (towerControl.CurrentTankTowerState == TankTowerState.PlayerControl)
        {
            towerControl.SetState(TankTowerState.Home);
            cannon.Clear();
        }
    }
}
