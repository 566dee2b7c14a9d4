/*
 * A simple car that stands in for the real vehicle controller, so that tests can judge the driving
 * AI alone. On builds the car with its driver objects, places it and connects its seeker to a
 * lane. From then on the AI calls Move, which only stores the inputs, and OnPhysicsStep turns them
 * into speed and heading.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Obeys throttle, brake and steering at once, on rails as it were: for tests of those who drive.</summary>
public sealed class TestCar : Component, IVehicleController
{
    /// <summary>
    /// Half measures: the collider is 4 m long and 1.8 m wide.
    /// </summary>
    const float Nose = 2, HalfWidth = 0.9f;

    Body body = null!;
    float steering, throttle, brake;

    public AIVehicleModesHandler Modes { get; private set; } = null!;
    public RoadSeeker Seeker { get; private set; } = null!;

    /// <summary>Metres a second; a wall takes them.</summary>
    public float Speed
    {
        get => Vector3.Dot(body.Velocity, Transform.Forward);
        // Replaces the whole velocity, so any sideways or vertical motion is lost and the car
        // cannot slide.
        set => body.Velocity = Transform.Forward * value;
    }

    /// <summary>On a lane, driving, so many metres from its begin.</summary>
    public static TestCar On(TrafficRoute lane, float distance, bool isDriven = true)
    {
        var (position, segment) = lane.GetPosition(distance);
        var car = new TestCar();
        var person = new SceneObject("Driver");
        var hub = new VehicleComponents { Driver = isDriven ? person.Transform : null };
        var root = new SceneObject("Car")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new Body { mass = 1000, useGravity = false, frozen = FrozenAxes.Rotation, isKinematic = !isDriven },
                new BoxCollider { center = new(0, 0.7f, 0), size = new(HalfWidth * 2, 1.2f, Nose * 2) }, hub, car,
            },
            Children = { person, Resources.Load<SceneObject>("Traffic/Driver")!.Copy() },
        };
        // The pose is set before placing, while Connect comes after it, when the components have
        // been created.
        root.Transform.SetLocalPose(position, Maths.LookRotation(lane.GetHeading(segment)));
        hub.vehicleStuckManager = root.FindBelow<VehicleStuckManager>();
        World.Place(root);
        car.Seeker = root.FindBelow<RoadSeeker>()!;
        car.Modes = root.FindBelow<AIVehicleModesHandler>()!;
        car.Seeker.Connect(segment, lane);
        car.Modes.Enabled = isDriven;
        return car;
    }

    /// <summary>
    /// The foot brake arrives as zero or negative and the hand brake as positive; the stronger one
    /// counts, so -0.5 and 0 give 0.5.
    /// </summary>
    public void Move(float steering, float accel, float footbrake, float handbrake) =>
        (this.steering, throttle, brake) = (steering, accel, MathF.Max(-footbrake, handbrake));

    public void SetOptimizedForAI(bool isOptimized) { }

    public void UpdateOldRotation() { }

    public void SteerHelper() { }

    public bool MoveEachFrame() => false;

    /// <summary>
    /// Speed needs the body, so it works only once the car is in the world.
    /// </summary>
    protected override void OnCreated() => body = Find<Body>()!;

    protected override void OnPhysicsStep()
    {
        // Any braking overrides the throttle and stops at 0 without reversing: a brake of 0.5
        // takes 6 m/s each second, while full throttle adds 4.
        var speed = brake > 0 ? Maths.MoveTowards(Speed, 0, brake * 12 * Time.Delta) : Speed + throttle * 4 * Time.Delta;
        // The turn grows with speed, 90 degrees a second at 10 m/s and full steering, and is nil
        // at a standstill. Speed is set afterwards, so that the velocity follows the new heading.
        Transform.Rotation = Maths.Euler(0, steering * speed * 9 * Time.Delta) * Transform.Rotation;
        Speed = speed;
    }
}
