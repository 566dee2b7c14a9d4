namespace App.Garages;

/// <summary>The ground before a garage's door. It opens for the hero at the wheel, and on foot for his key.</summary>
public sealed class GarageControlZone : PlayerZone
{
    public GarageDoors? doors;

    PlayerModel player = null!;

    /// <summary>He was here, and the door closes when he has gone.</summary>
    bool distanceControl;

    public IGarageManagerContext? GarageManager { get; set; }

    public bool IsDisabled { get; set; }

    /// <summary>An open door closes by itself.</summary>
    public bool IsOpen => doors.OrNull()?.IsOpen ?? false;

    protected override Transform Counter => doors.Exists() ? doors.Transform : Transform;

    protected override void OnCreated() => player = ServiceLocator.GetPlayerModel();

    protected override void OnPlayerEntered()
    {
        if (IsDisabled)
            return;
        distanceControl = true;
        ServiceLocator.SendMessage(MessageID.Garage.ZoneEntered, this, GarageManager);
    }

    /// <summary>Also for whoever gets into a car that stood here.</summary>
    protected override void OnTriggerStay(Contact contact)
    {
        base.OnTriggerStay(contact);
        if (!IsDisabled && !IsOpen && GarageInterior.VehicleOf(contact.Other).OrNull() is { } vehicle
            && vehicle.Driver.Exists() && vehicle.Driver == player.Transform)
            doors.OrNull()?.Open();
    }

    protected override void OnFrame()
    {
        if (IsDisabled || !doors.Exists())
            return;
        if (IsPlayerIn && InputUtils.GarageDoors.IsDown)
        {
            if (doors.IsOpen)
                doors.Close();
            else
                ProcessGarageOpen();
        }
        CloseBehindPlayer();
    }

    void ProcessGarageOpen()
    {
        if (GarageManager.OrNull() is not { StoredVehicles.Count: > 0 })
            doors!.Open();
        else if (doors!.State == GarageDoorsState.Closed)
            ServiceLocator.SendMessage(MessageID.Garage.GarageOffer, this, GarageManager);
    }

    void CloseBehindPlayer()
    {
        if (!distanceControl || !GarageManager.Exists() || !player.Transform.Exists()
            || Vector3.Distance(player.Transform.Position, Transform.Position) <= GarageManager.CloseDoorsDistance)
            return;
        doors!.Close();
        distanceControl = false;
    }
}
