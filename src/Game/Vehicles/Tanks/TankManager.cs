namespace App.Vehicles;

/// <summary>Hands a tank over to whoever drives it: engine, tracks and turret obey him, and rest when he has left.</summary>
public sealed class TankManager : Component
{
    /// <summary>What it is armed with.</summary>
    public bool HasMinigun, HasRockets;

    /// <summary>It stands on tyres and drives like a car.</summary>
    public bool HasTires;

    TankController? tankController;
    ITankTowerControl? towerControl;

    /// <summary>Somebody drives it now.</summary>
    public bool Active { get; set; }

    /// <summary>Who answers for what its weapons do.</summary>
    public SceneObject? Owner { get; set; }

    protected override void OnCreated()
    {
        if (!HasTires)
            tankController = this.GetComponentSafe<TankController>();
        towerControl = FindBelow<ITankTowerControl>();
        // It would follow the eyes of whoever walks by.
        towerControl.OrNull()?.SetState(TankTowerState.Stay);
    }

    public void Activate()
    {
        Active = true;
        if (HasTires)
            Find<VehicleModesHandler>().OrNull()?.SetMode(VehicleMode.Player);
        SwitchTracks(true);
        towerControl.OrNull()?.SetState(TankTowerState.PlayerControl);
    }

    public void Deactivate()
    {
        Active = false;
        SwitchTracks(false);
        towerControl.OrNull()?.SetState(TankTowerState.Stay);
    }

    void SwitchTracks(bool isOn) => tankController.OrNull()?.Enabled = isOn;
}
