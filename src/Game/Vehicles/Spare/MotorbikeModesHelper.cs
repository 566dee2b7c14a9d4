namespace App.Vehicles;

/// <summary>Hands a motorbike to the player's keys. Those in the city obey their <see cref="VehicleModesHandler"/>.</summary>
public sealed class MotorbikeModesHelper : Component
{
    PlayerMotorbikeController? playerMotorbikeController;

    public MotorbikMode Mode { get; }

    protected override void OnCreated() => playerMotorbikeController = Find<PlayerMotorbikeController>();

    public void SetPlayerMode() => playerMotorbikeController.OrNull()?.Enabled = true;
}

public enum MotorbikMode
{
    EmptyStanding = 0,
    Player = 1,
    AI = 2,
}
