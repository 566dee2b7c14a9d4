namespace Bots;

/// <summary>Does whatever work the vehicle brings in which he sits: fares, patients, suspects, fires, dumpsters.</summary>
public sealed class Worker : Pastime
{
    /// <summary>Metres: from the light at a kerb, to a fire, and before a dumpster from which he rolls up to it.</summary>
    const float Light = 2.5f, Hose = 19, Run = 13;

    /// <summary>Metres from which he goes on on foot to whom the police look for: not everybody stands at a street.</summary>
    const float LastSteps = 40;

    /// <summary>Metres from the middle of the landfill to the lane before its gate.</summary>
    const float GateDistance = 36;

    /// <summary>Seconds: away from a dumpster that he came up to askew, and of the next try at least.</summary>
    const float BackingOff = 6, Try = 4;

    readonly Traveller feet = new();
    readonly Chauffeur wheels = new();
    readonly Pedals pedals = new();
    readonly Lookout lookout = new();
    readonly Duel duel = new();
    VehicleComponents? vehicle;
    float backsOffUntil = float.MinValue;
    bool isAtGate;

    public override float Longest => 1200;

    public override bool IsOnWheels => true;

    static MissionManager Missions => World.Find<MissionManager>()!;

    public override void Play(Bot bot)
    {
        var seat = bot.Hero.PlayerMonitor!.GetVehicle().OrNull();
        vehicle = vehicle.OrNull() ?? seat;
        if (!vehicle.Exists())
            return;
        if (seat.Exists() && seat != vehicle)
            ClearAway(bot, seat);
        else if (vehicle.Find<PoliceCarDispatching>().Exists() && World.Find<CrimeObjectives>()!.CurrentObjective.OrNull() is { } call)
            Chase(bot, call);
        else if (!bot.IsRiding)
            GetIn(bot);
        else if (Missions.Target is not var (place, _))
            Stop(bot);
        else if (vehicle.Find<FiretruckDispatching>().Exists())
            PutOut(bot, place);
        else if (vehicle.TryFind(out GarbageTruckManager? truck))
            Collect(bot, truck, place);
        else
            wheels.DriveTo(bot, World.Find<TaxiSpots>()!.TargetSpot.OrNull()?.spotObject!.Transform.Position ?? place, Light);
    }

    void Stop(Bot bot)
    {
        if (Vector3.Dot(vehicle!.Find<Body>()!.Velocity, vehicle.Transform.Forward) > 1)
            bot.Hold(Key.S);
    }

    /// <summary>Whoever gets into what hems his own vehicle in drives it aside, and gets out.</summary>
    void ClearAway(Bot bot, VehicleComponents other)
    {
        const float Aside = 14, Pace = 5;
        if (bot.Away(vehicle!.Object) < Aside)
            pedals.Press(bot, other.Transform, other.Find<Body>()!, turn: 0, Pace);
        else
        {
            bot.Hold(Key.Space);
            bot.Press(Key.E, every: 2);
        }
    }

    void GetIn(Bot bot)
    {
        if (feet.GoTo(bot, vehicle!.Transform.Position, 8))
            Ride.GetInto(bot, vehicle.Object);
    }

    /// <summary>Drives there, and goes on on foot.</summary>
    void Chase(Bot bot, GameplayObjective call)
    {
        var place = ((INavigationItem)call).Position;
        if (bot.IsRiding)
        {
            if (wheels.DriveTo(bot, place, LastSteps))
                bot.Press(Key.E, every: 2);
        }
        else if (!feet.GoTo(bot, place, 6))
            return;
        else if (call is ObjectiveKillTarget)
        {
            var suspect = World.FindAll<AITransitions>().Find(mind => mind.Blackboard.AssignedObjective == call);
            duel.Opponent = suspect.OrNull()?.Object.Root.Find<Health>();
            duel.Play(bot);
        }
        else
        {
            bot.Look(bot.YawTo(place), pitch: 12);
            bot.Hold(Key.MouseRight);
        }
    }

    void PutOut(Bot bot, Vector3 fire)
    {
        if (!wheels.DriveTo(bot, fire, Hose))
            return;
        bot.Look(bot.YawTo(fire), pitch: 16);
        bot.Hold(Key.MouseLeft);
    }

    void Collect(Bot bot, GarbageTruckManager truck, Vector3 place)
    {
        // A box that is still up knocks the next dumpster off the fork.
        if (truck.CanDumpEnd && truck.actualMissionPiece == MissionPiece.Collecting)
            bot.Press(Key.G, every: 2);
        if (truck.actualMissionPiece == MissionPiece.Landfill)
            Tip(bot, truck, World.FindByTag(Tags.Dump)!.Transform);
        else if (World.FindAll<ContainerParameters>().Where(static one => one.InMission)
            .MinBy(one => Vector3.Distance(one.Transform.Position, place)).OrNull() is not { } dumpster)
            bot.Press(Key.X, every: 1);
        else if (truck.CanLift && bot.Away(dumpster.Object) < 9)
        {
            bot.Press(Key.R, every: 1);
            if (Vector3.Dot(truck.Find<Body>()!.Velocity, truck.Transform.Forward) > 0.5f)
                bot.Hold(Key.S);
        }
        else
            RollUp(bot, truck, dumpster.Transform);
    }

    /// <summary>With the fork down, straight at one of its long sides; whoever comes at a slant backs off and tries again.</summary>
    void RollUp(Bot bot, GarbageTruckManager truck, Transform dumpster)
    {
        var way = dumpster.InverseTransformPoint(truck.Transform.Position);
        var (away, side) = (MathF.Abs(way.X), MathF.CopySign(1, way.X));
        if (way.Length() > Run * 2)
        {
            if (!isAtGate || Leave(bot, truck, World.FindByTag(Tags.Dump)!.Transform))
                wheels.DriveTo(bot, dumpster.TransformPoint(new(-Run, 0, 0)), 3);
            return;
        }
        var slant = MathF.Abs(Maths.DeltaAngle(truck.Transform.EulerAngles.Y, dumpster.EulerAngles.Y - 90 * side));
        if (away < 7 && (slant > 60 || MathF.Abs(way.Z) > 1.6f) && bot.Elapsed > backsOffUntil + Try)
            backsOffUntil = bot.Elapsed + BackingOff;
        if (bot.Elapsed < backsOffUntil && !lookout.IsBoxedInBehind(truck.Transform, truck.Find<Body>()!))
        {
            Pedals.Reverse(bot, truck.Transform, dumpster.TransformPoint(new(side * Run * 1.6f, 0, 0)));
            return;
        }
        if (truck.CanPitchforkDown)
            bot.Press(Key.C, every: 1);
        var ahead = truck.Transform.InverseTransformPoint(dumpster.TransformPoint(new(side * MathF.Max(0, away - 6), 0, 0)));
        pedals.Press(bot, truck.Transform, truck.Find<Body>()!, MathF.Atan2(ahead.X, ahead.Z) * Maths.RadiansToDegrees, pace: 3);
    }

    /// <summary>Back out at the gate, as there is no room to turn between the skips. Answers whether he is in the street.</summary>
    bool Leave(Bot bot, GarbageTruckManager truck, Transform landfill)
    {
        isAtGate = landfill.InverseTransformPoint(truck.Transform.Position).Z < GateDistance - Light;
        if (isAtGate)
            Pedals.Reverse(bot, truck.Transform, landfill.TransformPoint(new(0, 0, GateDistance)));
        return !isAtGate;
    }

    /// <summary>In at the gate, through the light, back into it, and the box up.</summary>
    void Tip(Bot bot, GarbageTruckManager truck, Transform landfill)
    {
        var way = truck.Transform.InverseTransformPoint(landfill.Position);
        var distance = Maths.Flat(way).Length();
        isAtGate &= distance < GateDistance * 2;
        if (!isAtGate)
            isAtGate = distance < GateDistance / 2 || wheels.DriveTo(bot, landfill.TransformPoint(new(0, 0, GateDistance)), 6);
        else if (truck.InLandfill && !truck.InFront && distance < 5)
            bot.Press(Key.T, every: 2);
        else if (truck.InLandfill && truck.InFront || way.Z > 0)
            pedals.Press(bot, truck.Transform, truck.Find<Body>()!,
                way.Z > 0 ? MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees : 0, pace: way.Z > Run ? 9 : 4);
        else
            Pedals.Reverse(bot, truck.Transform, landfill.Position);
    }
}
