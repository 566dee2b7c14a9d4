/*
 * Builds a car with four wheels and steers it along a spline, one Drive per physics step, which
 * the nested Steps component passes on. Drive first moves Distance to the point of the way nearest
 * the car, then aims at a point farther on and pushes towards the speed that Wanted allows.
 * SetDown has to set Distance together with the pose, because Drive searches only a short stretch
 * ahead of the last value.
 */
namespace Game.Tests.Places;

/// <summary>Drives a plain car along a spline, slower where it bends.</summary>
sealed class TestDriver
{
    /// <summary>Metres a second squared.</summary>
    const float MostSidewaysPull = 14;

    readonly Body body = new() { mass = 900, centerOfMass = new(0, -0.1f, 0), angularDrag = 1 };
    readonly SceneObject car;
    readonly List<Wheel> wheels = [];
    readonly Spline way;
    readonly float pace;

    public TestDriver(Spline way, float pace)
    {
        (this.way, this.pace) = (way, pace);
        car = new("Car") { Components = { new BoxCollider { center = new(0, 0.5f, 0), size = new(1.6f, 0.5f, 3) }, body } };
        foreach (var z in (float[])[1.2f, -1.2f])
            foreach (var x in (float[])[-0.8f, 0.8f])
            {
                wheels.Add(new Wheel { radius = 0.45f, travel = 0.35f });
                car.Children.Add(new SceneObject("Wheel")
                {
                    Transform = { LocalPosition = new(x, 0.2f, z) }, Components = { wheels[^1] },
                });
            }
        World.Place(car);
        car.Find<Body>();
        World.Place(new SceneObject("Driver") { Components = { new Steps { Step = Drive } } });
    }

    /// <summary>Metres along the way.</summary>
    public float Distance { get; private set; }

    /// <summary>
    /// Measured in all three dimensions to the point at Distance, so height above the way counts
    /// too.
    /// </summary>
    public float OffTheRoad => Vector3.Distance(car.Transform.Position, way.PositionAt(Distance));

    public float Speed => Vector3.Dot(body.Velocity, car.Transform.Forward);

    public void SetDown(float distance)
    {
        Distance = distance;
        car.Transform.SetPose(way.PositionAt(distance) + Vector3.UnitY, way.RotationAt(distance));
    }

    void Drive()
    {
        // The start is kept in here because Distance changes during the search. The search begins
        // at 0 and never looks back, so a car pushed backwards does not lower Distance.
        var (here, best) = (Distance, float.MaxValue);
        for (var ahead = 0f; ahead < 6; ahead += 0.25f)
            if (Vector3.Distance(way.PositionAt(here + ahead), car.Transform.Position) is var off && off < best)
                (best, Distance) = (off, here + ahead);

        var goal = car.Transform.InverseTransformPoint(way.PositionAt(Distance + 4 + Speed * 0.3f));
        // 2.4 is the distance between the axles at z 1.2 and -1.2, and the formula gives the arc
        // through the goal. A goal 1 m to the side and 7 m ahead gives atan(4.8 / 50), about 5.5
        // degrees.
        var steering = Math.Clamp(MathF.Atan2(2 * 2.4f * goal.X, goal.LengthSquared()) * Maths.RadiansToDegrees, -30, 30);
        // The limit is reached at a difference of about 1.7 m/s. Too high a speed gives a negative
        // torque, which slows the car.
        var push = Math.Clamp((Wanted() - Speed) * 900, -1500, 1500);
        foreach (var wheel in wheels)
            (wheel.steerAngle, wheel.motorTorque) = (wheel.Transform.LocalPosition.Z > 0 ? steering : 0, push);
    }

    float Wanted()
    {
        var wanted = pace;
        for (var ahead = 0f; ahead < 30; ahead += 5)
        {
            var (from, to) = (Maths.Flat(way.DirectionAt(Distance + ahead)), Maths.Flat(way.DirectionAt(Distance + ahead + 5)));
            var bend = from.Length() < 0.8f || to.Length() < 0.8f ? 0 : Maths.Angle(from, to) * Maths.DegreesToRadians / 5;
            // From v² · bend = pull: a radius of 50 m is a bend of 0.02 and allows √700, about 26
            // m/s. Each metre of distance adds 0.2 m/s, so a bend 25 m ahead allows 5 m/s more.
            // The floor of 0.001 keeps a straight from dividing by zero.
            wanted = MathF.Min(wanted, MathF.Sqrt(MostSidewaysPull / MathF.Max(bend, 1e-3f)) + ahead * 0.2f);
        }
        return wanted;
    }

    sealed class Steps : Component
    {
        public Action? Step;

        protected override void OnPhysicsStep() => Step?.Invoke();
    }
}
