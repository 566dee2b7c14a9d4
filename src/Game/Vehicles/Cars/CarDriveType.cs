/*
 * Tells CarController which wheels get torque; FourWheelDrive means all, even beyond four.
 */
namespace App.Vehicles;

public enum CarDriveType
{
    FrontWheelDrive = 0,
    RearWheelDrive = 1,
    FourWheelDrive = 2,
}
