/*
 * Gathers from trigger contacts what one box touches, for TrafficTester to read some physics steps
 * after ResetStates. The tester wants no obstacle in the box where a car is to stand, and no
 * moving vehicle in the next one behind it.
 */
namespace App.Traffic;

/// <summary>One box of a lane that is tried: tells what stands in it and what drives.</summary>
public sealed class TrafficTesterNode : Component
{
    /// <summary>Metres a second.</summary>
    const float MovingVehicleTreshold = 2;

    static readonly int obstacleLayers = Layers.Mask(Layers.Impact, Layers.Player, Layers.Enemy);

    readonly HashSet<Transform> checkedTransforms = new(7);

    public bool HitObstacle { get; private set; }
    public bool HitVehicle { get; private set; }
    public bool HitMovingVehicle { get; private set; }

    public void ResetStates()
    {
        HitObstacle = HitVehicle = HitMovingVehicle = false;
        checkedTransforms.Clear();
    }

    /// <summary>Nothing may appear here.</summary>
    public void FakeMovingVehicleHit()
    {
        // All three flags rise together, and the inactive box no longer counts as room in
        // TrafficTester.Prepare.
        HitObstacle = HitVehicle = HitMovingVehicle = true;
        Object.Active = false;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // Once a moving vehicle is noted, further contacts can't change the result.
        if (HitMovingVehicle || (obstacleLayers & 1 << contact.Other.Object.Layer) == 0)
            return;
        HitObstacle = true;
        var vehicle = WhoIs.Resolve(contact.Other, WhoIs.Entities.Vehicle, checkedTransforms);
        if (vehicle.IsEmpty)
            return;
        HitVehicle = true;
        // Without a Body the comparison with null is false, so the vehicle counts as standing, as
        // it does at exactly 2.
        if (vehicle.Transform!.Find<Body>().OrNull()?.Velocity.Length() > MovingVehicleTreshold)
            FakeMovingVehicleHit();
    }
}
