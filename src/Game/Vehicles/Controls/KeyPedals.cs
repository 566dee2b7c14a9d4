namespace App.Vehicles;

/// <summary>
/// What the keys for ahead and back make of a vehicle's pedals, and what its driver's foot adds to its brakes: nobody plans his stops far
/// ahead. While nobody pedals, it rolls on for a while, and not to the next corner.
/// </summary>
/// <param name="held">The share of the full lock from which on he turns off; whoever only changes lanes keeps his speed.</param>
/// <param name="dip">Metres below the vehicle's middle at which he brakes it, and it dips its nose.</param>
sealed class KeyPedals(float held, float dip = 0)
{
    /// <summary>Metres a second; while the vehicle rolls faster the other way, the pedal brakes.</summary>
    const float FastestToTurnBack = 2;

    /// <summary>
    /// Metres a second that it loses each second while no pedal is pressed, and how many more its engine takes for each metre a second.
    /// </summary>
    const float RollingResistance = 1.3f, EngineBraking = 0.08f;

    /// <summary>
    /// Metres a second below which it soon stands, and that it loses each second then; and backwards at any speed, where whoever lets go
    /// of the key wants to stand.
    /// </summary>
    const float Crawling = 2, Halt = 4, HaltBackwards = 8;

    /// <summary>
    /// Metres a second that he loses each second beside what his brakes take. A slow vehicle that he wants to go the other way has only its
    /// engine for that. The last is for each metre a second that he was faster than he thought.
    /// </summary>
    const float FirmFoot = 10, TurningBack = 16, Haste = 0.22f;

    /// <summary>Metres a second, 100 km/h: a faster vehicle isn't braked harder.</summary>
    const float FastestBraked = 100 / Maths.KilometresPerHour;

    /// <summary>
    /// Metres a second with which it backs off, for he doesn't see where to, and how much it is held downhill. Before that the engine gets
    /// less and less to do, as a share for each metre a second: with its full pull against what holds the vehicle, the front wheels would
    /// spin, lose their hold and let the vehicle turn round.
    /// </summary>
    const float FastestBack = 7.6f, Caution = 2, Easing = 0.4f;

    /// <summary>The share of its pull that it always keeps, for the lamps tell by it where he wants to go.</summary>
    const float LeastPull = 0.05f;

    /// <summary>
    /// Metres a second with which one gets round a corner; what a fully turned wheel takes of more than that in a second, and at most.
    /// Nobody who turns round between houses with his foot down wants to end up in one. On open ground he has room for a wide curve.
    /// </summary>
    const float Cornering = 8, Scrubbing = 4, MostScrubbed = 16, MostInTheOpen = 6;

    /// <summary>
    /// The shares of that lock at which it sets in and is complete: whoever only swerves keeps his speed. While he brakes, a tap already
    /// counts as a corner.
    /// </summary>
    const float Swerving = 1.05f, Turning = 1.4f, Tapped = 0.43f;

    /// <summary>
    /// Seconds in which he gets his whole weight onto the brake, the share of it with which he begins, and the share that is left in a
    /// corner: whoever brakes into a street wants to get there.
    /// </summary>
    const float Pressing = 0.25f, Touch = 0.5f, Dragging = 0.3f;

    /// <summary>
    /// Seconds for which a vehicle stands that was braked to the end, before the same key takes it back; the share of them for somebody who
    /// only crept, and wants to go back, and metres a second of one who was under way. And those of a vehicle that stands.
    /// </summary>
    const float Stop = 0.4f, Crept = 0.6f, UnderWay = 6, Standing = 0.1f;

    /// <summary>
    /// The same seconds for somebody who braked into a corner, and the metres from which on it was one: who only turns the wheel at the end
    /// wants to back off that way.
    /// </summary>
    const float CornerStop = 1.2f, ShortestCorner = 4;

    int pedals;
    float brake, firmness, brakedFrom, standsUntil;

    /// <summary>Metres that he has braked with the wheel turned.</summary>
    float cornered;

    /// <summary>The key back has been down since the vehicle rolled ahead; and it has made it stand for now.</summary>
    bool isStopping, stands;

    /// <summary>The share of his foot's strength that the vehicle feels: the weight of a bus pushes on.</summary>
    internal float Strength { get; set; } = 1;

    /// <summary>
    /// Metres a second with which he gets round the corner before him, where he knows it, and that he loses or gains in a second at most.
    /// </summary>
    internal (float Speed, float Loss, float Gain)? Bend { get; set; }

    /// <summary>No house is near.</summary>
    internal bool IsInTheOpen { get; set; }

    /// <summary>In each physics step.</summary>
    /// <param name="speed">Metres a second along the vehicle.</param>
    /// <param name="turned">The share of the full lock that the steering keys ask for.</param>
    /// <returns>The keys, 1, 0 or -1, and what they mean for the engine and the brakes.</returns>
    public (int Pedals, float Accel, float Brake) Press(float speed, float turned)
    {
        var wasPulled = pedals < 0;
        pedals = VehicleInputsHelper.GetVerticalInput();
        (var accel, brake) = Divide(pedals, speed);
        if (pedals >= 0)
            (isStopping, brakedFrom, cornered) = (false, 0, 0);
        else if (brake > 0 || !wasPulled && speed > Standing)
            (isStopping, brakedFrom, standsUntil) = (true, MathF.Max(brakedFrom, speed), float.MaxValue);
        if (brake > 0 && speed > 0)
            cornered += speed * Time.PhysicsStep * Cornered(turned);
        stands = Stands(speed, isInCorner: cornered > ShortestCorner && Cornered(turned) > 0);
        firmness = brake > 0 ? Maths.MoveTowards(firmness, 1, (1 - Touch) / Pressing * Time.PhysicsStep) : Touch;
        if (stands)
            (accel, brake) = (0, 1);
        else if (brake > 0 && speed > 0)
            brake = Maths.Lerp(1, Math.Clamp(speed / Cornering - 0.7f, Dragging, 1), Cornered(turned));
        else if (accel < 0)
            accel *= Math.Clamp((speed + FastestBack) * Easing, LeastPull, 1);
        return (pedals, accel, brake);
    }

    /// <summary>Call it after the vehicle has got its controls.</summary>
    /// <param name="turned">The share of the full lock that the steering keys ask for.</param>
    /// <param name="wheel">In the air nothing slows it down.</param>
    public void Slow(Body body, float speed, float turned, Wheel wheel)
    {
        if (!wheel.IsGrounded)
            return;
        var scrubbed = Bend is { } bend ? Math.Clamp((speed - bend.Speed) * Scrubbing, -bend.Gain, bend.Loss)
            : Math.Clamp((speed - Cornering) * Scrubbing, 0, IsInTheOpen ? MostInTheOpen : MostScrubbed)
                * Maths.InverseLerp(Swerving * held, Turning * held, MathF.Abs(turned));
        var less = stands ? speed / Time.PhysicsStep
            : brake > 0 ? Braking(speed, scrubbed)
            : pedals * speed < 0 ? MathF.Sign(speed) * TurningBack
            : pedals < 0 ? MathF.Min(0, speed + FastestBack) * Caution
            // Turned wheels slow it down by themselves.
            : pedals == 0 ? RollOut(speed) * (speed > Crawling ? 1 - Cornered(turned) : 1) + scrubbed
            : scrubbed;
        // No more than makes it stand.
        var most = MathF.Abs(speed) / Time.PhysicsStep;
        // At full speed the rear wheels would lose their hold.
        var depth = dip * Math.Clamp(1 - speed / FastestBraked, 0, 1);
        body.AddForceAt(-body.Transform.Forward * Math.Clamp(less, -most, most),
            body.WorldCenterOfMass - Vector3.UnitY * depth, ForceMode.Acceleration);
    }

    /// <summary>Pulling back brakes a vehicle that rolls forward and drives a slow one backwards; likewise the other way.</summary>
    internal static (float Accel, float Brake) Divide(int pedals, float speed) =>
        pedals * speed < 0 && MathF.Abs(speed) > FastestToTurnBack ? (0, MathF.Abs(pedals)) : (pedals, 0);

    float Braking(float speed, float scrubbed)
    {
        var foot = (MathF.Sign(speed) * FirmFoot + Math.Clamp(speed, -FastestBraked, FastestBraked) * Haste) * brake * firmness * Strength;
        return speed > 0 ? MathF.Max(foot, scrubbed) : foot;
    }

    static float RollOut(float speed) =>
        MathF.Sign(speed) * (speed < 0 ? HaltBackwards : speed < Crawling ? Halt : RollingResistance)
        + Math.Clamp(speed, -FastestBraked, FastestBraked) * EngineBraking;

    /// <summary>For whoever brakes or rolls: 0 is a change of lanes, 1 a corner.</summary>
    float Cornered(float turned) => Maths.InverseLerp(Tapped * held, held, MathF.Abs(turned));

    /// <summary>Whoever brakes wants to stand, and only then to go back.</summary>
    /// <param name="isInCorner">He braked into it, and the turn would be undone if he went back with the wheel still turned.</param>
    bool Stands(float speed, bool isInCorner)
    {
        if (!isStopping || speed > Standing)
            return false;
        if (standsUntil == float.MaxValue)
            standsUntil = Time.PhysicsNow + (isInCorner ? CornerStop : Stop * Math.Clamp(brakedFrom / UnderWay, Crept, 1));
        return Time.PhysicsNow < standsUntil;
    }
}
