/*
 * Turns the pilot's input into forces, once for each physics step, through Move. The order of its
 * calls matters: Level needs the angles from MeasureAngles, MeetAir sets the aeroFactor that Push
 * and Turn multiply by, and Turn also reads the bankedTurn that Level leaves behind. Initialize
 * has to run before the first Move, as it fills in the body, the mass and the base drags used
 * here.
 */
namespace App.Vehicles;

/// <summary>What keeps it in the air and turns it.</summary>
public sealed partial class AirplaneController
{
    /// <summary>Metres a second; slower is standing.</summary>
    const float MIN_VELOCITY = 0.1f;

    /// <summary>The share of the wing that meets the air from ahead, 0 to 1.</summary>
    float aeroFactor;
    float bankedTurn;

    public float Throttle { get; private set; }

    public bool AirBrakes { get; private set; }

    public float ForwardSpeed { get; private set; }

    public float EnginePower { get; private set; }

    /// <summary>Radians, positive with the right wing down.</summary>
    public float RollAngle { get; private set; }

    /// <summary>Radians, positive with the nose down.</summary>
    public float PitchAngle { get; private set; }

    /// <summary>
    /// After Move this holds the levelling correction from Level if the pilot gave exactly 0.
    /// </summary>
    public float RollInput { get; private set; }

    public float PitchInput { get; private set; }

    public float YawInput { get; private set; }

    public float ThrottleInput { get; private set; }

    public float MaxEnginePower => m_MaxEnginePower * mass;

    public float Lift => m_Lift * mass;

    public float RollEffect => m_RollEffect * mass;

    public float PitchEffect => m_PitchEffect * mass;

    public float YawEffect => m_YawEffect * mass;

    public float BankedTurnEffect => m_BankedTurnEffect * mass;

    /// <summary>One physics step of flight. All input from -1 to 1: right, nose down, right, faster.</summary>
    public void Move(float rollInput, float pitchInput, float yawInput, float throttleInput, bool airBrakes)
    {
        (RollInput, PitchInput) = (Math.Clamp(rollInput, -1, 1), Math.Clamp(pitchInput, -1, 1));
        (YawInput, ThrottleInput) = (Math.Clamp(yawInput, -1, 1), Math.Clamp(throttleInput, -1, 1));
        AirBrakes = airBrakes;
        MeasureAngles();
        Level();
        ForwardSpeed = MathF.Max(0, Transform.InverseTransformDirection(body.Velocity).Z);
        // Input changes the throttle instead of setting it, so it stays where it was left. At 0.3
        // a second, idle to full takes about 3.3 seconds.
        Throttle = Math.Clamp(Throttle + ThrottleInput * Time.PhysicsStep * m_ThrottleChangeSpeed, 0, 1);
        EnginePower = Throttle * MaxEnginePower;
        MeetAir(body.Velocity.Length());
        Push();
        Turn();
        Roll();
    }

    void MeasureAngles()
    {
        var ahead = Maths.Flat(Transform.Forward);
        // A nose straight up or down has no heading to measure against, so the last angles stay.
        if (ahead.LengthSquared() == 0)
            return;
        ahead = Vector3.Normalize(ahead);
        var level = Transform.InverseTransformDirection(ahead);
        PitchAngle = MathF.Atan2(level.Y, level.Z);
        var side = Transform.InverseTransformDirection(Vector3.Cross(Vector3.UnitY, ahead));
        RollAngle = MathF.Atan2(side.Y, side.X);
    }

    /// <summary>Without a hand on the stick.</summary>
    void Level()
    {
        bankedTurn = MathF.Sin(RollAngle);
        if (RollInput == 0)
            RollInput = -RollAngle * m_AutoRollLevel;
        // The square makes the nose rise alike in left and right banks: at 30 degrees the sine is
        // 0.5, and 0.25 * 0.5 adds 0.125 of nose up.
        if (PitchInput == 0)
            PitchInput = -PitchAngle * m_AutoPitchLevel - MathF.Abs(bankedTurn * bankedTurn * m_AutoTurnPitch);
    }

    /// <summary>The air brakes it, and leads it where its nose points.</summary>
    void MeetAir(float speed)
    {
        // Returns before the division by speed below, which needs a speed well away from 0.
        if (speed < MIN_VELOCITY)
        {
            (body.drag, body.angularDrag) = (baseDrag, baseAngularDrag);
            return;
        }
        body.drag = (baseDrag + speed * m_DragIncreaseFactor) * (AirBrakes ? m_AirBrakesEffect : 1);
        body.angularDrag = ForwardSpeed * baseAngularDrag;

        var facing = Vector3.Dot(Transform.Forward, body.Velocity / speed);
        // Squared cosine between nose and flight path: 1 head on, 0.25 at 60 degrees off.
        aeroFactor = facing * facing;
        body.Velocity = Maths.Lerp(body.Velocity, Transform.Forward * ForwardSpeed,
            aeroFactor * ForwardSpeed * m_AerodynamicEffect * Time.PhysicsStep);
        if (body.Velocity.LengthSquared() > 0)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(body.Velocity, Transform.Up),
                m_AerodynamicEffect * Time.PhysicsStep);
    }

    void Push()
    {
        var up = Maths.SafeNormalize(Vector3.Cross(body.Velocity, Transform.Right));
        var carries = Math.Clamp(1 - ForwardSpeed / m_ZeroLiftSpeed, 0, 1);
        // Lift grows with the square of the speed while carries shrinks it: head on at 100 m/s
        // with the default values, 0.002 * 10000 * 2/3 gives about 13 newtons a kilogram, more
        // than its weight.
        body.AddForce(Transform.Forward * EnginePower + up * (aeroFactor * carries * ForwardSpeed * ForwardSpeed * Lift));
    }

    void Turn()
    {
        var torque = Transform.Right * (PitchInput * PitchEffect) - Transform.Forward * (RollInput * RollEffect)
            + Transform.Up * (YawInput * YawEffect + bankedTurn * BankedTurnEffect);
        // Without forward speed the controls turn nothing; on the ground, Roll steers by YawInput
        // instead.
        body.AddTorque(torque * (ForwardSpeed * aeroFactor));
    }
}
