using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// The speed of a body that only its transform moves. Where it was put since the last steps tells how fast it goes, and it goes
/// that way in the course of the coming ones: so it pushes, carries and hits. A sudden jump is no movement.
/// </summary>
internal struct GuidedMotion
{
    /// <summary>Metres a second. Nothing gains more than this at once, or half of what it has; it has been put somewhere else.</summary>
    const float FastestStart = 12;

    /// <summary>Radians a second. Whoever turns round at once does not sweep others off their feet.</summary>
    const float FastestTurn = 30;

    /// <summary>Metres in one step; beyond, it would jump into what stands in its way.</summary>
    const float FarInOneStep = 0.1f;

    /// <summary>More pieces than these are not worth it: a hollow mesh has hundreds.</summary>
    const int MostSwept = 32;

    Vector3 position;
    Quaternion rotation;

    /// <summary>What its way told last, be it a movement or a jump. Two jumps in a row differ; a train is as fast as before.</summary>
    Vector3 former;
    int frame;
    bool isKnown;

    /// <summary>How far it goes and turns in each of this frame's steps. The speed differs from it: frames are uneven.</summary>
    Vector3 way, turn;

    /// <summary>Where it is seen already while steps of this frame are still to come.</summary>
    int stepsAhead;

    public Vector3 Velocity { get; private set; }

    public Vector3 Spin { get; private set; }

    public readonly bool IsMoving => Velocity != default || Spin != default;

    /// <summary>It is where its transform is, and goes on with what carries it.</summary>
    public void GoWith(Body carrier, Vector3 at, Quaternion turned)
    {
        this = new() { position = at, rotation = turned, isKnown = true };
        (Velocity, Spin) = (carrier.VelocityAt(at), carrier.AngularVelocity);
    }

    /// <param name="inStep">It was moved in a physics step, not in a frame.</param>
    public void Measure(Vector3 at, Quaternion turned, bool inStep)
    {
        // Moved in a frame, it is on its way through all steps of the next one.
        if (!inStep && frame == Time.FrameCount)
        {
            stepsAhead = Math.Max(0, stepsAhead - 1);
            return;
        }
        if (!isKnown || at == position && turned == rotation)
        {
            this = new() { position = at, rotation = turned, isKnown = true, frame = Time.FrameCount };
            return;
        }
        frame = Time.FrameCount;
        var steps = inStep ? 1 : Time.StepsLeft;
        stepsAhead = steps - 1;
        var seconds = inStep ? Time.PhysicsStep : Time.BetweenSteppedFrames;
        (way, turn) = ((at - position) / steps, TurnBetween(rotation, turned) / steps);
        (Velocity, Spin) = (way * (steps / seconds), turn * (steps / seconds));
        (position, rotation) = (at, turned);

        var told = Velocity;
        if (told.Length() > FastestStart && Vector3.Distance(told, former) > MathF.Max(FastestStart, former.Length() / 2))
            (way, Velocity) = (default, default);
        if (Spin.Length() > FastestTurn)
            (turn, Spin) = (default, default);
        former = told;
    }

    /// <summary>Puts a part of it where the coming step has to begin. It turns about the body's own place.</summary>
    public readonly void Begin(RigidBody part, Vector3 at, Quaternion turned)
    {
        var velocity = Velocity + Vector3.Cross(Spin, at - position);
        Finish(part, at, turned);
        ref var data = ref part.Data;
        data.Position -= (JVector)(velocity * Time.PhysicsStep);
        data.Orientation = Turned(data.Orientation, Spin * -Time.PhysicsStep);
        part.EnableCcd = velocity.Length() * Time.PhysicsStep > FarInOneStep && part.Shapes.Count <= MostSwept;
        part.Velocity = velocity;
        part.AngularVelocity = Spin;
    }

    /// <summary>After the step: exactly where it should be by now.</summary>
    public readonly void Finish(RigidBody part, Vector3 at, Quaternion turned)
    {
        ref var data = ref part.Data;
        data.Position = at - (way + Vector3.Cross(turn, at - position)) * stepsAhead;
        data.Orientation = Turned(turned, turn * -stepsAhead);
    }

    static Quaternion Turned(Quaternion from, Vector3 turn)
    {
        var angle = turn.Length();
        return angle < 1e-7f ? from : Quaternion.Normalize(Quaternion.CreateFromAxisAngle(turn / angle, angle) * from);
    }

    /// <summary>About the world's axes, in radians, the short way round.</summary>
    static Vector3 TurnBetween(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Conjugate(from);
        var axis = new Vector3(turn.X, turn.Y, turn.Z) * (turn.W < 0 ? -1 : 1);
        var sine = axis.Length();
        return sine < 1e-6f ? default : axis / sine * (2 * MathF.Atan2(sine, MathF.Abs(turn.W)));
    }
}
