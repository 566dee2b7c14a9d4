namespace Engine.Physics;

/// <summary>Keeps speeds that cannot be computed with away from the simulation.</summary>
public sealed partial class Body
{
    /// <summary>Metres or radians a second. From more the simulation soon computes numbers that are none.</summary>
    const float Fastest = 1e5f;

    /// <summary>The last look at its speed before the step.</summary>
    internal void Brace()
    {
        Vector3 speed = Rigid!.Velocity, spin = Rigid.AngularVelocity;
        if (!IsSpeed(speed) || !IsSpeed(spin))
            Halt("a force", speed);
        (FormerVelocity, FormerSpin) = (Rigid.Velocity, Rigid.AngularVelocity);
    }

    /// <summary>Stops after numbers that are none, from which nothing can be computed any more.</summary>
    internal void Halt(string reason, Vector3 value)
    {
        OddNumbers.Report(Object, reason, value);
        ForgetForces();
        velocity = angularVelocity = default;
        foreach (var wheel in Wheels)
            wheel.State.Spin = 0;
        if (Rigid is not null)
            Rigid.Data.Velocity = Rigid.Data.AngularVelocity = default;
    }

    /// <summary>False also for numbers that are none.</summary>
    static bool IsSpeed(Vector3 value) => value.LengthSquared() < Fastest * Fastest;
}
