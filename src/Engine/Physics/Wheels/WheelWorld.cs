using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// Moves vehicles on their wheels. All wheels of one vehicle are solved together, in small equal shares, so that left and
/// right pull alike and a braked car stands still on a slope.
/// </summary>
internal static class WheelWorld
{
    /// <summary>Each one brings the wheels closer to what all of them agree on.</summary>
    const int Rounds = 8;

    /// <summary>Below this speed in metres a second, slip is measured against it.</summary>
    const float SlowestForSlip = 1;

    /// <summary>Radians a second.</summary>
    const float FastestSpin = 1000;

    /// <summary>Metres a second at which a vehicle is lifted off its stops.</summary>
    const float FastestLift = 0.5f;

    /// <summary>Grip acts this much nearer to the centre of mass than the road, so that cars do not roll over.</summary>
    const float Steadiness = 0.7f;

    /// <summary>Upward part of the normal. Steeper than that is only the edge of a step.</summary>
    const float SteepestRoad = 0.97f;

    /// <summary>
    /// Of the vehicle's mass. What is lighter lies under the wheel like a part of the ground: the push that lifts a car would
    /// shoot it away, and its speed would come back as a stronger push.
    /// </summary>
    const float LightestCarrier = 0.1f;

    public static readonly List<Wheel> All = new(1024);

    public static void Remove(Wheel wheel)
    {
        All.Remove(wheel);
        foreach (var body in PhysicsWorld.Bodies)
            if (body.Wheels.Remove(wheel))
                body.Configure();
    }

    public static void Step()
    {
        foreach (var wheel in All)
            if (PhysicsNode.BodyOver(wheel.Object).OrNull() is { } body && !body.Wheels.Contains(wheel))
            {
                foreach (var former in PhysicsWorld.Bodies)
                    former.Wheels.Remove(wheel);
                body.Wheels.Add(wheel);
                body.Configure();
            }
        foreach (var body in PhysicsWorld.Bodies)
            if (body.Wheels.Count > 0 && !Rests(body))
                Step(body);
    }

    /// <summary>Asleep without a reason to wake: no motor at work, the brakes and the ground as they were.</summary>
    static bool Rests(Body body)
    {
        if (!body.IsSleeping)
            return false;
        foreach (var wheel in body.Wheels)
            if (wheel.motorTorque != 0 || wheel.brakeTorque != wheel.State.Brake || wheel.IsGrounded && HasMoved(wheel))
            {
                body.Wake();
                return false;
            }
        return true;
    }

    static bool HasMoved(Wheel wheel)
    {
        var ground = wheel.Ground.Collider!;
        return ground.Attachment != wheel.State.GroundAttachment
            || (Vector3)ground.Holder!.Position != wheel.State.GroundPosition;
    }

    static void Step(Body body)
    {
        ref var rigid = ref body.Rigid!.Data;
        var moves = !body.isKinematic;
        ShareWeight(body);
        var grounded = 0;
        foreach (var wheel in body.Wheels)
            if (wheel.DropOddNumbers())
                body.Halt("a wheel's torque or angle", new(float.NaN));
        foreach (var wheel in body.Wheels)
            if (Touch(wheel, body, rigid))
                grounded++;

        foreach (var wheel in body.Wheels)
        {
            wheel.State.Spin += wheel.motorTorque * Time.PhysicsStep / Inertia(wheel);
            if (!wheel.IsGrounded || !moves)
                wheel.State.Spin = Maths.MoveTowards(wheel.State.Spin, 0, MostBraking(wheel) / Inertia(wheel));
            else
                Spring(wheel, body, ref rigid, grounded);
        }
        if (moves)
            for (var round = 0; round < Rounds; round++)
                Grip(body, ref rigid);
        foreach (var wheel in body.Wheels)
            Finish(wheel, rigid);
        if (moves)
            body.Brace();
    }

    /// <summary>How the weight spreads over the wheels, by their places around the centre of mass.</summary>
    static void ShareWeight(Body body)
    {
        float x = 0, z = 0, xx = 1e-3f, zz = 1e-3f, xz = 0;
        foreach (var wheel in body.Wheels)
        {
            var at = Place(wheel);
            (x, z, xx, zz, xz) = (x + at.X, z + at.Z, xx + at.X * at.X, zz + at.Z * at.Z, xz + at.X * at.Z);
        }
        // Weights that differ linearly over the plane and balance the centre of mass.
        var spread = xx * zz - xz * xz;
        var (tiltX, tiltZ) = ((z * xz - x * zz) / spread, (x * xz - z * xx) / spread);
        var total = 0f;
        foreach (var wheel in body.Wheels)
        {
            var at = Place(wheel);
            total += wheel.State.Share = MathF.Max(0, 1 + at.X * tiltX + at.Z * tiltZ);
        }
        foreach (var wheel in body.Wheels)
            wheel.State.Share = total > 0 ? wheel.State.Share / total : 1f / body.Wheels.Count;

        Vector3 Place(Wheel wheel) =>
            body.Transform.InverseTransformDirection(wheel.Transform.Position - body.Transform.Position) - body.MassCenter;
    }

    static bool Touch(Wheel wheel, Body body, in RigidBodyData rigid)
    {
        ref var state = ref wheel.State;
        (state.ForwardImpulse, state.RightImpulse, state.LoadImpulse) = (0, 0, 0);
        state.FormerDrop = state.Drop;
        if (!WheelGround.Find(wheel, body, out state.Drop, out var ground, out var point, out var normal))
        {
            state.Ground = default;
            return false;
        }
        if (wheel.climbsSteps && Vector3.Dot(normal, wheel.Transform.Up) < SteepestRoad
            && !(wheel.followsRamps && WheelGround.IsSlope(ground, point, normal, wheel.Transform.Up, SteepestRoad)))
            normal = wheel.Transform.Up;
        state.Ground = new(ground, point, normal, state.Ground.ForwardSlip, state.Ground.SidewaysSlip, 0);
        state.Carrier = ground.Owner.OrNull() is { } owner && (owner.isKinematic || owner.mass > body.mass * LightestCarrier)
            ? owner : null;
        (state.GroundAttachment, state.GroundPosition) = (ground.Attachment, ground.Holder!.Position);
        state.Arm = point - (Vector3)rigid.Position;
        var heading = Vector3.Transform(Vector3.UnitZ, wheel.Transform.Rotation * Maths.Euler(0, wheel.steerAngle));
        state.Right = Maths.SafeNormalize(Vector3.Cross(normal, heading));
        state.Forward = Vector3.Cross(state.Right, normal);
        state.GripArm = state.Arm - normal * (Vector3.Dot(state.Arm, normal) * Steadiness);
        return true;
    }

    /// <summary>
    /// The spring's push, worked out for the end of the step, so that the lightest vehicle does not jump on the hardest spring.
    /// </summary>
    static void Spring(Wheel wheel, Body body, ref RigidBodyData rigid, int grounded)
    {
        ref var state = ref wheel.State;
        const float step = Time.PhysicsStep;
        var normal = state.Ground.Normal;
        state.ForwardMass = Mass(rigid, state.GripArm, state.Forward) / grounded;
        state.RightMass = Mass(rigid, state.GripArm, state.Right) / grounded;
        var mass = Mass(rigid, state.Arm, normal) / grounded;
        var sinking = -Vector3.Dot(VelocityAt(rigid, state, state.Arm), normal);

        // What it carries at rest comes on top: gravity has already been added to the vehicle's speed.
        var pull = body.useGravity ? -Vector3.Dot(PhysicsWorld.Gravity, normal) : 0;
        var pressed = wheel.travel * (1 - wheel.spring.target) - state.Drop;
        var (force, damper) = (wheel.spring.force, wheel.spring.damper);
        var push = state.Share * body.mass * pull * step
            + (force * pressed + (force * step + damper) * (sinking - pull * step)) * step
            / (1 + (damper + force * step) * step / mass);
        // Pressed in fully, it stops the vehicle like a solid part.
        if (state.Drop < sinking * step)
            push = MathF.Max(push, mass * (sinking - MathF.Max(state.Drop / step, -FastestLift)));
        state.LoadImpulse = MathF.Max(0, push);
        Apply(ref rigid, state.Arm, normal * state.LoadImpulse);
    }

    static void Grip(Body body, ref RigidBodyData rigid)
    {
        foreach (var wheel in body.Wheels)
            if (wheel.State.LoadImpulse > 0)
                Grip(wheel, VelocityAt(rigid, wheel.State, wheel.State.GripArm));
        foreach (var wheel in body.Wheels)
        {
            ref var state = ref wheel.State;
            if (state.LoadImpulse > 0)
                Apply(ref rigid, state.GripArm, state.Forward * state.ForwardChange + state.Right * state.RightChange);
        }
    }

    /// <summary>Rolls without slipping, braked or driven, and does not slide sideways, as far as the grip allows.</summary>
    static void Grip(Wheel wheel, Vector3 velocity)
    {
        ref var state = ref wheel.State;
        var (radius, inertia, brake) = (wheel.radius, Inertia(wheel), MostBraking(wheel));
        var (ahead, aside) = (Vector3.Dot(velocity, state.Forward), Vector3.Dot(velocity, state.Right));

        var unbraked = state.Spin - state.BrakeImpulse / inertia;
        var held = -state.ForwardMass * ahead;
        var neededToHold = held * radius - inertia * unbraked;
        var change = held;
        if (MathF.Abs(neededToHold) > brake)
        {
            var give = 1 / state.ForwardMass + radius * radius / inertia;
            var rolling = unbraked - (radius * unbraked - ahead) / give * radius / inertia;
            change = (radius * (unbraked - MathF.Sign(rolling) * brake / inertia) - ahead) / give;
        }

        var wanted = new Vector2(state.ForwardImpulse + change, state.RightImpulse - state.RightMass * aside);
        var limits = state.LoadImpulse * new Vector2(
            wheel.forwardFriction.GripAt(state.Ground.ForwardSlip), wheel.sidewaysFriction.GripAt(state.Ground.SidewaysSlip));
        var excess = (wanted / Vector2.Max(limits, new Vector2(1e-6f))).Length();
        if (excess > 1)
            wanted /= excess;

        (state.ForwardChange, state.RightChange) = (wanted.X - state.ForwardImpulse, wanted.Y - state.RightImpulse);
        (state.ForwardImpulse, state.RightImpulse) = (wanted.X, wanted.Y);
        unbraked -= state.ForwardChange * radius / inertia;
        state.BrakeImpulse = Math.Clamp(-unbraked * inertia, -brake, brake);
        state.Spin = MathF.Abs(state.BrakeImpulse) < brake ? 0 : unbraked + state.BrakeImpulse / inertia;
    }

    static void Finish(Wheel wheel, in RigidBodyData rigid)
    {
        ref var state = ref wheel.State;
        state.Spin = Math.Clamp(state.Spin, -FastestSpin, FastestSpin);
        state.Angle = MathF.IEEERemainder(state.Angle + state.Spin * Time.PhysicsStep, MathF.Tau);
        state.BrakeImpulse = 0;
        state.Brake = wheel.brakeTorque;
        if (!wheel.IsGrounded)
            return;
        var velocity = VelocityAt(rigid, state, state.GripArm);
        var (ahead, aside) = (Vector3.Dot(velocity, state.Forward), Vector3.Dot(velocity, state.Right));
        var rim = state.Spin * wheel.radius;
        var speed = MathF.Max(SlowestForSlip, MathF.Max(MathF.Abs(ahead), MathF.Abs(rim)));
        state.Ground = state.Ground with
        {
            ForwardSlip = (rim - ahead) / speed,
            SidewaysSlip = aside / speed,
            Load = state.LoadImpulse / Time.PhysicsStep,
        };
        // What carries the vehicle feels it, one step later.
        if (state.Carrier.OrNull() is { isKinematic: false } carrier)
            carrier.AddForceAt(-(state.Ground.Normal * state.LoadImpulse + state.Forward * state.ForwardImpulse
                + state.Right * state.RightImpulse), state.Ground.Point, ForceMode.Impulse);
    }

    /// <summary>Relative to the ground, which may move itself.</summary>
    static Vector3 VelocityAt(in RigidBodyData rigid, in WheelState state, Vector3 arm) =>
        (Vector3)rigid.Velocity + Vector3.Cross(rigid.AngularVelocity, arm)
        - (state.Carrier.OrNull()?.VelocityAt(state.Ground.Point) ?? default);

    static float Mass(in RigidBodyData rigid, Vector3 arm, Vector3 direction)
    {
        JVector turn = Vector3.Cross(arm, direction);
        return 1 / MathF.Max(1e-9f, Vector3.Dot(direction * (Vector3)rigid.InverseMassVector, direction)
            + JVector.Dot(turn, JVector.Transform(turn, rigid.InverseInertiaWorld)));
    }

    static void Apply(ref RigidBodyData rigid, Vector3 arm, Vector3 impulse)
    {
        rigid.Velocity += (JVector)(impulse * (Vector3)rigid.InverseMassVector);
        rigid.AngularVelocity += JVector.Transform(Vector3.Cross(arm, impulse), rigid.InverseInertiaWorld);
    }

    static float Inertia(Wheel wheel) => MathF.Max(0.5f * wheel.mass * wheel.radius * wheel.radius, 1e-3f);

    static float MostBraking(Wheel wheel) => MathF.Abs(wheel.brakeTorque) * Time.PhysicsStep;
}
