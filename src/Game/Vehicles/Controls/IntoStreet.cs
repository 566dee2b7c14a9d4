namespace App.Vehicles;

/// <summary>
/// From a fast car nobody can tell to a few metres where to begin a corner. Whoever holds a steering key where a street turns off comes out
/// on its lane: early he gets a wider bend, late a narrower and slower one.
/// </summary>
/// <param name="wheelbase">Metres, about.</param>
sealed class IntoStreet(float wheelbase)
{
    /// <summary>Metres a second; a slower vehicle gets round any corner, and one that becomes so slow there was stopped.</summary>
    const float Slowest = 6, Stopped = 2;

    /// <summary>
    /// Metres to the lane at which one begins a bend, for each metre a second; by how many times it can be farther, for whoever means
    /// something nearer turns off there; and the narrowest bend.
    /// </summary>
    const float Usual = 0.6f, Farthest = 3, Narrowest = 6;

    /// <summary>
    /// Metres a second that he loses in a second at most, also where he has nearly missed the street, in metres to its lane. Farther past
    /// it than the last he can't get there.
    /// </summary>
    const float Braking = 18, Sliding = 35, TooLate = 6, Missed = -5;

    /// <summary>
    /// Metres a second that a vehicle turns aside in a second, and one that drifts through the bend because its driver began in time. A
    /// lorry never does.
    /// </summary>
    const float Hold = 20, Drift = 28;

    /// <summary>
    /// Degrees from the street at which he is in it, and seconds for which he then drives straight on though he still holds the key: nobody
    /// lets go at the right moment.
    /// </summary>
    const float Along = 8, Settling = 0.8f;

    /// <summary>Degrees that lead him back for each metre beside the lane then, and at most.</summary>
    const float IntoLane = 3, MostIntoLane = 6;

    /// <summary>
    /// Metres of the widest bend to the near side, where the house at the corner stands, and across the street. Whoever begins earlier
    /// drives straight on until he is there, across the street at so many degrees, and so many times a second he makes that good.
    /// </summary>
    const float WidestNear = 13, WidestFar = 26, Leaning = 5, Eager = 4;

    /// <summary>
    /// The share of what its turn lacks that it gets in a second, and of the turn by which its way follows: the tyres alone would hold it
    /// in the bend only at half that speed.
    /// </summary>
    const float Swinging = 12, Drifting = 0.6f;

    /// <summary>Seconds after which the bend begins to set in, and in which it does.</summary>
    const float Onset = 0.04f, SettingIn = 0.14f;

    /// <summary>
    /// Seconds to the lane at which he has to brake at once. If he has more, he spends them, up to the last, on finding out whether he only
    /// swerves, and brakes fully after that.
    /// </summary>
    const float Urgent = 0.45f, Patience = 0.4f;

    /// <summary>
    /// Seconds within which somebody who has swerved steers back into his lane, and for which he then holds the key: only after these he
    /// wants to turn off.
    /// </summary>
    const float Swerve = 2, SteeringBack = 0.35f;

    /// <summary>Radians by which the wheels are turned more for each radian a second that the vehicle turns too slowly.</summary>
    const float Correction = 0.35f;

    Vector3 place, way;

    /// <summary>Degrees that he had to turn when he began.</summary>
    float whole;

    /// <summary>Metres a second with which he began, and until when he gets back what a bend took that was only a tap.</summary>
    float formerSpeed, givenBackUntil;
    float heldFor, straightFor, patience, leftAt = float.MinValue, rightAt = float.MinValue;
    int side;
    bool isBound, isLate;

    /// <summary>
    /// Metres a second with which he gets round the bend, and how many he loses or gains in a second at most until then; null while he is
    /// in none.
    /// </summary>
    internal (float Speed, float Loss, float Gain)? Bend { get; private set; }

    /// <summary>He began to steer far from all streets.</summary>
    internal bool IsInTheOpen { get; private set; }

    /// <summary>Whoever lets go of the key before the corner or in the middle of it still wants to get round it.</summary>
    internal bool IsFinishing => isBound && heldFor > StraightOn.Tap;

    /// <summary>Whoever was torn from his seat in a bend begins anew.</summary>
    internal void Reset() => (side, isBound) = (0, false);

    /// <summary>In each physics step.</summary>
    /// <param name="key">-1 steers to the left, 1 to the right.</param>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="steering">Degrees by which the key alone would turn the front wheels to the right.</param>
    /// <param name="wheel">In the air it only goes straight on.</param>
    /// <returns>The same for the bend.</returns>
    internal float Steer(Body body, int key, float speed, float steering, Wheel wheel)
    {
        if (key != side && !(key == 0 && IsFinishing))
            Begin(key, body.Transform, speed);
        if (key < 0)
            leftAt = Time.PhysicsNow;
        else if (key > 0)
            rightAt = Time.PhysicsNow;
        Bend = Time.PhysicsNow < givenBackUntil ? (formerSpeed, 0, Sliding) : null;
        heldFor += Time.PhysicsStep;
        isBound &= speed > Stopped;
        if (!isBound || heldFor < 0)
            return steering;
        var left = side * Maths.DeltaAngle(body.Transform.EulerAngles.Y, Maths.EulerOf(Maths.LookRotation(way)).Y);
        var away = Vector3.Dot(place - body.Transform.Position, Vector3.Cross(way, Vector3.UnitY) * side);
        if (left < Along)
            return GoStraight(left - Math.Clamp(away * IntoLane, -MostIntoLane, MostIntoLane), steering, isHeld: key != 0);
        var radius = MathF.Max(Narrowest, away / (1 - MathF.Cos(left * Maths.DegreesToRadians)));
        var widest = side > 0 ? WidestNear : WidestFar;
        // So early he may only swerve.
        if (radius > widest && heldFor < Patience)
            return steering;
        var rate = radius < widest ? speed / radius : (left - whole + (side > 0 ? 0 : Leaning)) * Maths.DegreesToRadians * Eager;
        radius = MathF.Min(radius, widest);
        var turn = wheelbase * rate / speed + (rate - body.AngularVelocity.Y * side) * Correction;
        var share = Math.Clamp((heldFor - Onset) / SettingIn, 0, 1);
        var hold = isLate || body.mass > Obstruction.Lorry ? Hold : Drift;
        var pressing = heldFor < patience ? MathF.Max(0, heldFor / patience * 2 - 1) : 1;
        if (wheel.IsGrounded)
            Swing(body, rate * side, share);
        Bend = (MathF.Sqrt(hold * radius), (away < TooLate ? Sliding : Braking) * pressing, 0);
        return Maths.Lerp(steering, side * turn * Maths.RadiansToDegrees, share);
    }

    /// <param name="rate">Radians a second to the right.</param>
    /// <param name="share">Of what is needed for that.</param>
    static void Swing(Body body, float rate, float share)
    {
        share *= Time.PhysicsStep;
        body.AngularVelocity += new Vector3(0, (rate - body.AngularVelocity.Y) * Swinging * share, 0);
        body.Velocity = Vector3.Transform(body.Velocity, Maths.Euler(0, rate * Drifting * share * Maths.RadiansToDegrees));
    }

    void Begin(int key, Transform vehicle, float speed)
    {
        if (key == 0 && Bend is not null)
            givenBackUntil = Time.PhysicsNow + heldFor;
        else if (key != 0)
            (formerSpeed, givenBackUntil) = (speed, 0);
        var isSteeringBack = Time.PhysicsNow < (key > 0 ? leftAt : rightAt) + Swerve;
        (side, heldFor, straightFor) = (key, isSteeringBack ? -SteeringBack : 0, 0);
        isBound = key != 0 && speed > Slowest && FindStreet(vehicle, speed);
        if (key != 0)
            IsInTheOpen = ServiceLocator.Get<IStreets>().OrNull()?.AreNear(vehicle.Position) != true;
    }

    /// <param name="left">Degrees.</param>
    float GoStraight(float left, float steering, bool isHeld)
    {
        straightFor += Time.PhysicsStep;
        isBound = isHeld && straightFor < Settling;
        return isBound ? side * left : steering;
    }

    bool FindStreet(Transform vehicle, float speed)
    {
        var ahead = Maths.SafeNormalize(Maths.Flat(vehicle.Forward));
        if (ServiceLocator.Get<IStreets>().OrNull()?.FindTurn(vehicle.Position, ahead, side, speed * Usual) is not { } lane)
            return false;
        (place, way, isLate) = (lane.Place, lane.Way, speed * Usual > lane.Distance);
        whole = MathF.Abs(Maths.DeltaAngle(vehicle.EulerAngles.Y, Maths.EulerOf(Maths.LookRotation(way)).Y));
        patience = Math.Clamp(lane.Distance / speed - Urgent, 0, Patience);
        return lane.Distance > Missed && lane.Distance < speed * Usual * Farthest;
    }
}
