namespace App.Player;

/// <summary>How a person uses cars: through the door, at the wheel or beside it.</summary>
public sealed class CarDriver : AbstractVehicleDriver
{
    /// <summary>As a passenger he bears the car being damaged.</summary>
    public bool StayInCar { get; private set; }

    public override VehicleType DriverType => VehicleType.Car;

    public override CharacterMode CharacterMode => CharacterMode.Car;

    public void RunPassenger(bool stayInCar)
    {
        Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: true);
        StayInCar = stayInCar;
    }
}
