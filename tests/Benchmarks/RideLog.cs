using App.Traffic;
using Bots;

namespace Benchmarks;

/// <summary>Where the seconds of a job go, from one goal on the map to the next, and what was in the way.</summary>
sealed class RideLog(VehicleComponents vehicle)
{
    /// <summary>Metres a second of whoever stands, metres from a goal that he has reached, and seconds of pushing that are told.</summary>
    const float Standing = 0.5f, There = 10, Vain = 1.3f;

    readonly Body body = vehicle.Find<Body>()!;
    readonly Bumps bumps = Bumps.Of(vehicle.Object);
    (Vector3 Position, TargetCursorType Cursor)? goal;
    Vector3 from;
    float driven, driving, backing, pushing, standing, atGoal, told;

    /// <summary>One step of the way.</summary>
    public void Watch()
    {
        if (!vehicle.Exists())
            return;
        if (World.Find<MissionManager>()!.Target is var target && target != goal)
        {
            if (goal is var (last, cursor))
                Console.WriteLine($"      {cursor}: {Vector3.Distance(from, last):0} m away, {driven:0} m driven in {driving:0} s, "
                    + $"{backing:0} s back, {pushing:0} s against something, {standing:0} s stopped, {atGoal:0} s at the goal");
            (goal, from) = (target, vehicle.Transform.Position);
            driven = driving = backing = pushing = standing = atGoal = told = 0;
        }
        Count(Vector3.Dot(body.Velocity, vehicle.Transform.Forward));
    }

    void Count(float speed)
    {
        driven += MathF.Abs(speed) * Time.PhysicsStep;
        if (speed < -Standing)
            backing += Time.PhysicsStep;
        else if (speed > Standing)
            driving += Time.PhysicsStep;
        else if (goal is var (place, _) && Vector3.Distance(place, vehicle.Transform.Position) < There)
            atGoal += Time.PhysicsStep;
        else if (!Input.Held(Key.W))
            standing += Time.PhysicsStep;
        else if ((pushing += Time.PhysicsStep) > told + Vain)
        {
            told = pushing;
            Console.WriteLine($"        pushes at {vehicle.Transform.Position:0}: {bumps}");
        }
    }
}
