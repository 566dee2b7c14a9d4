/*
 * Empties the driver's seat, then the passenger's: whoever is registered there is put out and
 * killed, then anybody still found under the seat is registered in his place and goes the same
 * way.
 */
namespace App.Vehicles;

/// <summary>Throws out and kills whoever sits in a vehicle, registered or not.</summary>
public sealed class CharactersInVehicle : Component
{
    const int AnyDamage = 0;

    VehicleComponents vehicle = null!;

    /// <summary>Whose fault it is, if anybody's.</summary>
    public SceneObject? Killer { get; set; }

    protected override void OnCreated() => vehicle = this.GetComponentSafe<VehicleComponents>()!;

    public void Kill()
    {
        KickOffDriver();
        if (SomebodyOn(vehicle.sitPoint).OrNull() is { } left)
        {
            vehicle.Driver = left;
            KickOffDriver();
        }
        KickOffPassenger();
        if (SomebodyOn(vehicle.passengerSitPoint).OrNull() is { } beside)
        {
            vehicle.Passenger = beside;
            KickOffPassenger();
        }
    }

    public void KickOffDriver() =>
        Kill(vehicle.Driver, () => vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false));

    public void KickOffPassenger() => Kill(vehicle.Passenger, () => vehicle.KickOffPassenger(relocateCharacter: true));

    /// <summary>
    /// The person is read before the kick-off runs, so he can still be killed if that clears the
    /// vehicle's reference. With nobody registered the kick-off runs all the same.
    /// </summary>
    void Kill(Transform? person, Func<object?> kickOff)
    {
        kickOff();
        person.OrNull()?.Find<Health>().OrNull()?.Kill(AnyDamage, Killer);
    }

    /// <summary>
    /// Null without a seat, or where no child of it bears either tag.
    /// </summary>
    static Transform? SomebodyOn(Transform? seat) =>
        seat.OrNull()?.Object.Children.FirstOrDefault(static child => child.Tag is Tags.Player or Tags.Enemy).OrNull()?.Transform;
}
