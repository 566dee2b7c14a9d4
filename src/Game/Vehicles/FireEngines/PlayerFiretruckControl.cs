namespace App.Vehicles;

/// <summary>Lets the player aim the water cannon with his eyes and spray while he holds the button.</summary>
public sealed class PlayerFiretruckControl : Component
{
    /// <summary>Degrees that the picture looks down at the fire before the vehicle, until the player looks elsewhere.</summary>
    const float FirePitch = 15;

    VehicleComponents vehicle = null!;
    PlayerCarControl? wheel;
    ITankTowerControl? towerControl;
    Cannon? cannon;

    protected override void OnCreated()
    {
        vehicle = this.GetComponentSafe<VehicleComponents>()!;
        wheel = Find<PlayerCarControl>();
        towerControl = FindBelow<ITankTowerControl>();
        cannon = FindBelow<Cannon>();
    }

    protected override void OnPhysicsStep()
    {
        if (!towerControl.Exists() || !cannon.Exists())
            return;
        // Whoever is getting out has let go of it.
        if (wheel.OrNull()?.Enabled == true)
        {
            towerControl.SetState(TankTowerState.PlayerControl);
            Spray(InputUtils.WaterShoot.IsPressed);
        }
        else if (towerControl.CurrentTankTowerState == TankTowerState.PlayerControl)
        {
            towerControl.SetState(TankTowerState.Home);
            Spray(false);
        }
    }

    void Spray(bool isOn)
    {
        cannon!.Control(isOn);
        vehicle.WorkingPitch = isOn ? FirePitch : null;
        if (isOn)
            vehicle.Aim();
    }
}
