/*
 * Builds the animator states for cars, helicopter and tank, for saddles and for boards, with the
 * flags that lead from one to the next. Cars lists its ways one by one, while Saddles and Boards
 * take the common course of getting on, riding and getting off from Mount. Movements from the
 * other side or with the tail first are derived from existing clips by Changed, and a Blend
 * parameter chooses between the two. The ways also lead to Grounded and Swim, which these groups
 * name but do not make, so they must be joined with a group that does.
 */
using Content.Clips;

namespace Content.Animators;

/// <summary>Getting into, using and leaving every kind of vehicle. The drivers set the flags; these lines do the rest.</summary>
static class DrivingStates
{
    /// <summary>
    /// Tags the states made by Skating, but not those of getting on, getting off or being thrown
    /// off.
    /// </summary>
    const string RidingBoard = "ActiveSkateboard";

    /// <summary>
    /// Where two ways out of a state can hold at once, the narrower stands first, such as '!UseCar
    /// &amp; Underwater &gt; 0.5' before '!UseCar'; keep to that order when adding one. Clearing
    /// UseCar while the door opens leads back to Grounded. Once GetInCar has begun, it takes effect
    /// only in SittingInCar, as the states between have no way out for it.
    /// </summary>
    public static StateGroup Cars => new(
        [
            new("CarMachine.OpenCarDoor", FromEitherSide(Driving.OpenDoor)), new("CarMachine.GetInCar", FromEitherSide(Driving.GetIn)),
            new("CarMachine.CloseCarDoorFromInside", FromEitherSide(Driving.CloseFromInside)),
            new("CarMachine.SittingInCar", Driving.AtWheel), new("CarMachine.GetOutOffCar", FromEitherSide(Driving.GetOut)),
            new("CarMachine.GetOutOffCarUnderwater", FromEitherSide(Driving.GetOutUnderwater)),
            new("CarMachine.CloseCarDoor", FromEitherSide(Driving.CloseFromOutside)),
            new("CarMachine.ThrowOutDriver", Driving.ThrowOut) { scripts = [static () => new ThrowOutActorBehaviour()] },
            new("CarMachine.ThrownOut", Driving.ThrownOut) { scripts = [static () => new ThrowOutVictimBehavior()] },
            new("SittingInHelicopter", Driving.AtWheel), new("SittingInTank", Driving.AtWheel),
        ],
        [
            new("Grounded", "CarMachine.OpenCarDoor", "UseCar", 0.15f),
            new("CarMachine.OpenCarDoor", "CarMachine.ThrowOutDriver", "after 0.85 & ThrowOutDriver", 0.1f),
            new("CarMachine.OpenCarDoor", "CarMachine.GetInCar", "after 0.85", 0.1f),
            new("CarMachine.OpenCarDoor", "Grounded", "!UseCar", 0.2f),
            new("CarMachine.ThrowOutDriver", "CarMachine.GetInCar", "after 0.8 & UseCar", 0.15f),
            new("CarMachine.ThrowOutDriver", "Grounded", "end", 0.2f),
            new("CarMachine.GetInCar", "CarMachine.CloseCarDoorFromInside", "after 0.85", 0.08f),
            new("CarMachine.CloseCarDoorFromInside", "CarMachine.SittingInCar", "after 0.75", 0.15f),
            new("CarMachine.SittingInCar", "CarMachine.ThrownOut", "ThrowOutVictim", 0.1f),
            new("CarMachine.ThrownOut", "Grounded", "!ThrowOutVictim & !UseCar", 0.15f),
            new("CarMachine.ThrownOut", "CarMachine.SittingInCar", "!ThrowOutVictim", 0.3f),
            new("CarMachine.SittingInCar", "CarMachine.GetOutOffCarUnderwater", "!UseCar & Underwater > 0.5", 0.15f),
            new("CarMachine.SittingInCar", "CarMachine.GetOutOffCar", "!UseCar", 0.15f),
            new("CarMachine.GetOutOffCar", "CarMachine.CloseCarDoor", "end", 0.1f),
            new("CarMachine.GetOutOffCarUnderwater", "Swim", "end", 0.3f),
            new("CarMachine.CloseCarDoor", "Grounded", "after 0.85", 0.2f),
            new("Grounded", "SittingInHelicopter", "UseHelicopter", 0), new("SittingInHelicopter", "Grounded", "!UseHelicopter", 0.2f),
            new("Grounded", "SittingInTank", "UseTank", 0), new("SittingInTank", "Grounded", "!UseTank", 0.2f),
        ]);

    public static StateGroup Saddles
    {
        get
        {
            // One blend serves both kinds, so a change to it shows on bikes and bicycles alike.
            // SitOnBicycleBlend leads from upright at 0 to bent at 1.
            var saddle = new Blend("SitOnBicycleBlend") { { 0, Riding.Upright }, { 1, Riding.Bent } };
            var (bike, bicycle) = (Saddle("Bike", saddle), Saddle("Bicycle", saddle));
            return new([.. bike.States, .. bicycle.States], [.. bike.Transitions, .. bicycle.Transitions]);
        }
    }

    /// <summary>
    /// The gyroboard is ridden as soon as the clip of getting on ends, whereas the skateboard waits
    /// for StartSkateboard. The names given to Mount must be those of the states above without
    /// their machine; Skating puts "Skateboard" before its own, so "Grounded" becomes
    /// "SkateboardGrounded".
    /// </summary>
    public static StateGroup Boards => new(
        [
            new("GyroboardMachine.GetOnGyroboard", Riding.StepOn), new("GyroboardMachine.StandingOnGyroboard", Riding.Balance),
            new("GyroboardMachine.GetOffGyroboard", Riding.StepOff), new("GyroboardMachine.ThrowOutDriver", Driving.ThrowOut),
            new("GyroboardMachine.ThrownOff", Riding.PulledOffBoard), new("SkateboardMachine.ThrownOff", Riding.PulledOffBoard),
            new("SkateboardMachine.GetOnSkateboard", Riding.JumpOn) { length = 0.55f },
            Skating("Grounded", Riding.Skate), Skating("Push", Riding.Push), Skating("Jump", Riding.SkateJump),
            Skating("Fall", Riding.SkateFall), Skating("Land", Riding.SkateLand),
            new("SkateboardMachine.GetOffSkateboard", Riding.StepOff), new("SkateboardMachine.ThrowOutDriver", Driving.ThrowOut),
        ],
        [
            .. Mount("Gyroboard", "GetOnGyroboard", "StandingOnGyroboard", "GetOffGyroboard"),
            .. Mount("Skateboard", "GetOnSkateboard", "SkateboardGrounded", "GetOffSkateboard", "StartSkateboard"),
            new("SkateboardMachine.SkateboardGrounded", "SkateboardMachine.SkateboardPush", "SkaterPush", 0.15f),
            new("SkateboardMachine.SkateboardPush", "SkateboardMachine.SkateboardGrounded", "end", 0.15f),
            new("SkateboardMachine.SkateboardJump", "SkateboardMachine.SkateboardFall", "end", 0.15f),
            new("SkateboardMachine.SkateboardFall", "SkateboardMachine.SkateboardLand", "!SkaterInAir", 0.06f),
            new("SkateboardMachine.SkateboardLand", "SkateboardMachine.SkateboardGrounded", "end", 0.15f),
        ]);

    /// <summary>
    /// The kind goes into all names: "Bike" gives the state "BikeMachine.GetOnBike" and, through
    /// Mount, the flag "UseBike". Getting on and being pulled off have a mirrored form, getting off
    /// has only one.
    /// </summary>
    static StateGroup Saddle(string kind, Motion sitting) => new(
        [
            new($"{kind}Machine.GetOn{kind}", FromEitherSide(Riding.GetOn)), new($"{kind}Machine.SittingOn{kind}", sitting),
            new($"{kind}Machine.GetOff{kind}", Riding.GetOff), new($"{kind}Machine.ThrowOutDriver", Driving.ThrowOut),
            new($"{kind}Machine.ThrownOff", FromEitherSide(Riding.PulledOff)),
        ], Mount(kind, $"GetOn{kind}", $"SittingOn{kind}", $"GetOff{kind}"));

    /// <summary>
    /// Whoever calls this must also have the states ThrowOutDriver and ThrownOff in the same
    /// machine, since the ways name them. The last parameter is the condition that turns getting on
    /// into riding.
    /// </summary>
    static AnimatorTransition[] Mount(string kind, string on, string ride, string off, string isOn = "end")
    {
        // With "Bike", UseBike leads from Grounded to getting on, or first to ThrowOutDriver if
        // that flag is set as well. If UseBike is gone when the throw ends, the way is back to
        // Grounded. After ThrownOff, a rider whose UseBike still holds sits up again, and
        // otherwise he ends on the ground.
        var (machine, use) = ($"{kind}Machine", $"Use{kind}");
        return
        [
            new("Grounded", $"{machine}.ThrowOutDriver", $"{use} & ThrowOutDriver", 0.15f), new("Grounded", $"{machine}.{on}", use, 0.15f),
            new($"{machine}.ThrowOutDriver", $"{machine}.{on}", $"end & {use}", 0.15f),
            new($"{machine}.ThrowOutDriver", "Grounded", "end", 0.2f),
            new($"{machine}.{on}", $"{machine}.{ride}", isOn, 0.15f), new($"{machine}.{ride}", $"{machine}.{off}", $"!{use}", 0.12f),
            new($"{machine}.{off}", "Grounded", "after 0.9", 0.15f),
            new($"{machine}.{ride}", $"{machine}.ThrownOff", "ThrowOutVictim", 0.1f),
            new($"{machine}.ThrownOff", "Grounded", $"!ThrowOutVictim & !{use}", 0.15f),
            new($"{machine}.ThrownOff", $"{machine}.{ride}", "!ThrowOutVictim", 0.3f),
        ];
    }

    /// <summary>Tail first, the other foot leads, and he looks over the other shoulder.</summary>
    static AnimatedState Skating(string name, PoseClip clip) => new($"SkateboardMachine.Skateboard{name}",
        new Blend("SkaterDirection") { { -1, Changed(clip, "TailFirst", TailFirst) }, { 0, clip } }) { tag = RidingBoard };

    /// <summary>
    /// Move and Hips are worked out from the pose as it was, not from the mirrored one, and replace
    /// what mirroring made of them. A hip turn of 30 becomes 150, a lean of 10 becomes -10, and
    /// Forward stays.
    /// </summary>
    static Pose TailFirst(Pose pose) => pose.Mirrored() with
    {
        Move = pose.Move with { Z = -pose.Move.Z }, Hips = new(pose.Hips.Forward, 180 - pose.Hips.Turn, -pose.Hips.Lean),
    };

    /// <summary>From the right the same movement is played with left and right exchanged.</summary>
    static Blend FromEitherSide(PoseClip left) => new("MirrorGetInVehicle")
    {
        { 0, left }, { 1, Changed(left, "FromRight", static pose => pose.Mirrored()) },
    };

    /// <summary>
    /// Makes a new clip instead of changing the one given, because callers put both into the same
    /// blend. The suffix keeps their names apart.
    /// </summary>
    static PoseClip Changed(PoseClip clip, string how, Func<Pose, Pose> change)
    {
        // Settings are carried over one by one, so any that is not named here keeps its default in
        // the new clip.
        var changed = new PoseClip(clip.Name + how, clip.Length) { loop = clip.loop, feetFree = clip.feetFree };
        foreach (var (at, pose, ease) in clip.Keys)
            changed.Keys.Add(at, change(pose), ease);
        // Events keep their times and methods, so the game is told the same things at the same
        // moments whichever form is played.
        foreach (var told in clip.Events)
            changed.Events.Add(told.At, told.Method);
        // Curves belong to parameters, not to limbs, and go over without the change.
        foreach (var (parameter, curve) in clip.Curves)
            changed.Curves.Add(parameter, curve);
        return changed;
    }
}
