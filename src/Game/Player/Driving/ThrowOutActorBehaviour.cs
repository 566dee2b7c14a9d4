namespace App.Player;

/// <summary>Leads somebody who throws a driver out to the place beside the seat where the movement fits.</summary>
public sealed class ThrowOutActorBehaviour : StateScript
{
    /// <summary>Metres.</summary>
    const float SamePlace = 0.02f;

    /// <summary>From the seat, in its frame.</summary>
    static readonly Vector3 besideCar = new(-0.64f, -0.35f, -0.122f), besideBike = new(-0.385f, -0.085f, -0.227f);

    AbstractVehicleDriver? kickedDriver;
    SceneObject? tempPivot;

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        kickedDriver = null;
        var (car, bike) = (animator.FindAbove<CarDriver>().OrNull()?.Vehicle, animator.FindAbove<BikeDriver>().OrNull()?.Vehicle);
        kickedDriver = (bike.OrNull() ?? car).OrNull()?.GetCurrentDriver();
        if (!kickedDriver.Exists())
            return;
        tempPivot = new SceneObject("tempThrowoutPivot");
        tempPivot.SetParent(kickedDriver.Object.Parent);
        tempPivot.Transform.SetLocalPose(bike.Exists() ? besideBike : besideCar, Quaternion.Identity);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (!kickedDriver.Exists() || !tempPivot.Exists() || animator.FindAbove<AbstractVehicleDriver>().OrNull() is not { } actor)
            return;
        var person = actor.Transform;
        // He keeps his feet on the street, however high the seat is.
        var goal = tempPivot.Transform.Position with { Y = person.Position.Y };
        person.Position = Vector3.Lerp(person.Position, goal, 2 * Time.Delta);
        if (Vector3.Distance(person.Position, goal) >= SamePlace)
            return;
        person.Position = goal;
        kickedDriver = null;
    }
}
