/*
 * Hands throttle and steering to the Car found on creation, swapped because Control keeps steering
 * in X.
 */
namespace App.Vehicles.Toys;

/// <summary>Whoever steers a <see cref="Car"/>.</summary>
public abstract class CarControl : Component
{
    Car car = null!;

    protected override void OnCreated() => car = this.GetComponentSafe<Car>()!;

    public void ControlCar(float acel, float turn) => car.Control = new(turn, acel);
}
