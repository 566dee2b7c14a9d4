using Content.Clips;
using Content.Clips.Fighting;

namespace Content.Animators;

/// <summary>
/// The states of every human. A new ability brings its own group and, where it has parameters of its own, adds them to
/// <see cref="HumanParameters"/>; nothing else here has to change.
/// </summary>
static class HumanController
{
    [Asset("Animators/Human")]
    static AnimatorController Human() => Build("Human", Gait.Relaxed, StreetStates.Group);

    [Asset("Animators/Hero")]
    static AnimatorController Hero()
    {
        var hero = ForTheRing("Hero", Gait.Heroic);
        hero.Layers.Add(FootworkLayer.Build());
        return hero;
    }

    /// <summary>Those who fight for money.</summary>
    [Asset("Animators/Fighter")]
    static AnimatorController Fighter() => ForTheRing("Fighter", Gait.Relaxed);

    static AnimatorController ForTheRing(string name, Gait gait)
    {
        var fighter = Build(name, gait, EntranceStates.Group);
        fighter.starts = EntranceStates.Counts;
        return fighter;
    }

    [Asset("Animators/Dancer")]
    static AnimatorController Dancer()
    {
        var dancer = Build("Dancer", Gait.Relaxed, DanceStates.Group);
        // Nobody else has these parameters.
        (dancer.ints, dancer.starts) = ([.. dancer.ints, .. DanceStates.Counts.Keys], DanceStates.Counts);
        return dancer;
    }

    static AnimatorController Build(string name, Gait gait, params StateGroup[] more)
    {
        var body = new AnimatorLayer("Base Layer");
        foreach (var group in (StateGroup[])
            [
                OnFoot(gait), FightStates.Basic(gait), FightStates.Advanced, WeaponStates.Melee(gait), WeaponStates.KnockOut,
                RestStates.Group, MovementStates.Climb, MovementStates.Rope, MovementStates.Air, MovementStates.Water,
                DrivingStates.Cars, DrivingStates.Saddles, DrivingStates.Boards, CastingStates.Group, MiseryStates.Group,
                UnusedStates.Group, .. more,
            ])
            group.AddTo(body);
        return new(name)
        {
            floats = HumanParameters.Floats, ints = HumanParameters.Ints,
            bools = HumanParameters.Bools, triggers = HumanParameters.Triggers,
            // Rules reach the layers by these places.
            Layers =
            {
                body, WeaponStates.Gun, Held("LaserHandLayer", BodyMask.RightArm, Casting.PalmAhead), WeaponStates.Grenade,
                Held("HoldObjectLayer", BodyMask.UpperBody, Casting.Carry),
            },
        };
    }

    static StateGroup OnFoot(Gait gait) => new(
        [
            new("Grounded", new Blend("WalkTree")
            {
                { 0, new Blend("IdleSubBlend") { { 0, gait.Moving(Armed(gait.Stand)) }, { 1, gait.Moving(Blows.Guard) } } },
                { 1, Gait.Strafing },
            }) { setOff = 0.22f },
            new("Airborne", Jumping.InTheAir),
            new("FrontFlip", Jumping.FrontFlip),
            new("Land", Jumping.LandAsDeepAsFallen),
            new("Crouch", Idling.Crouch),
            new("StandUpFromBack", Rising.FromBack) { speed = gait.Vigour },
            new("StandUpFromBelly", Rising.FromBelly) { speed = gait.Vigour },
            new("Die", Suffering.Die),
            new("NullState"),
        ],
        [
            new("Grounded", "FrontFlip", "FrontFlip", 0.08f),
            // Jump is the speed up or down, which is told in the air only: a person whom no rule moves just stands.
            new("Grounded", "Airborne", "!OnGround & Jump != 0", 0.12f),
            new("Grounded", "Crouch", "Crouch", 0.25f),
            new("FrontFlip", "Grounded", "after 0.3 & OnGround & Forward > 0.3", 0.12f),
            new("FrontFlip", "Land", "after 0.3 & OnGround", 0.08f),
            new("FrontFlip", "Airborne", "end", 0.15f),
            new("Airborne", "Grounded", "OnGround & Forward > 0.3", 0.12f),
            new("Airborne", "Land", "OnGround", 0.06f),
            new("Land", "Airborne", "!OnGround", 0.12f),
            new("Land", "Grounded", "Forward > 0.3", 0.15f),
            new("Land", "Grounded", "after 0.6", 0.2f),
            new("Crouch", "Grounded", "!Crouch", 0.25f),
            new("StandUpFromBack", "Grounded", "after 0.94", 0.15f),
            new("StandUpFromBelly", "Grounded", "after 0.94", 0.15f),
        ]);

    /// <summary>By the number of the gun in hand.</summary>
    static Blend Armed(Motion stand) => new("Gun") { { 0, stand }, { 1, Aiming.Stand } };

    /// <summary>Counts as soon as its weight is raised.</summary>
    static AnimatorLayer Held(string name, BodyMask mask, Motion motion) =>
        new(name) { weight = 0, mask = mask, States = { new("Hold", motion) } };
}
