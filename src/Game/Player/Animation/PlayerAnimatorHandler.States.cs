/*
 * Hands out the animation states that rules run or ask about, and bundles some of them into
 * groups. State builds a state from its path when the property is first read, and the property
 * keeps it, so later reads get the same object. The movements table finds these properties by
 * their type and OnCreated reads them all, so they are normally built along with the component and
 * not in the middle of play. A getter therefore has to work at that moment and should do no more
 * than build.
 */
namespace App.Player;

/// <summary>
/// The states that rules ask for or begin. Those with a setter can be exchanged for others; those that may be null have no clip yet.
/// </summary>
public sealed partial class PlayerAnimatorHandler
{
    // On foot
    public AnimatorState NullState => field ??= State("NullState");
    /// <summary>
    /// ResetStates ends by running this one, after it has enabled the animator and cleared what is
    /// left of choking and blows.
    /// </summary>
    public AnimatorState GroundedState => field ??= State("Grounded");
    public AnimatorState AirborneState => field ??= State("Airborne");
    public AnimatorState LandState => field ??= State("Land");
    public AnimatorState FrontFlipState => field ??= State("FrontFlip");
    public AnimatorState StandUpFromBackState => field ??= State("StandUpFromBack");
    public AnimatorState StandUpFromBellyState => field ??= State("StandUpFromBelly");
    /// <summary>
    /// The part before the dot belongs to the path: this becomes Base Layer.Choke.Srv_Bees_Death,
    /// whereas Airborne lies directly in the layer as Base Layer.Airborne.
    /// </summary>
    public AnimatorState BeesDeathState => field ??= State("Choke.Srv_Bees_Death");

    // Fighting
    public AnimatorState FightIdleState => field ??= State("FightMachine.FightIdle");
    public AnimatorState PunchState => field ??= State("FightMachine.Punch");
    /// <summary>
    /// The five melee states are in none of the groups below; FightMachine holds only
    /// FightIdleState and PunchState. Whoever wants to know about melee has to ask for these one by
    /// one.
    /// </summary>
    public AnimatorState MeleeAttackIdleState => field ??= State("MeleeMachine.Idle");
    public AnimatorState MeleeAttackBaseState => field ??= State("MeleeMachine.BaseAttack");
    public AnimatorState MeleeAttackExtraState => field ??= State("MeleeMachine.ExtraAttack");
    public AnimatorState MeleeAttackGroundState => field ??= State("MeleeMachine.GroundAttack");
    public AnimatorState MeleeAttackRemoteState => field ??= State("MeleeMachine.RemoteAttack");

    // In the air, in the water, on the wall
    public AnimatorState ClimbIdleState => field ??= State("ClimbMachine.ClimbIdle");
    public AnimatorState ClimbMoveState => field ??= State("ClimbMachine.ClimbMove");
    public AnimatorState PullToRopeState => field ??= State("RopeMachine.PullToRope");
    public AnimatorState PullRopeState => field ??= State("RopeMachine.PullRope");
    /// <summary>
    /// The setter overwrites what the getter keeps: once another state is assigned, reads return
    /// that one and the path here no longer counts. Were null assigned, the next read would build
    /// the default again.
    /// </summary>
    public AnimatorState GlideState { get => field ??= State("GlideMachine.Glide"); set; }
    public AnimatorState RollFromGlideState { get => field ??= State("GlideMachine.RollFromGlide"); set; }
    public AnimatorState FlyState { get => field ??= State("Fly"); set; }
    public AnimatorState SwimState { get => field ??= State("Swim"); set; }

    // Cars
    public AnimatorState OpenCarDoorState => field ??= State("CarMachine.OpenCarDoor");
    public AnimatorState GetInCarState => field ??= State("CarMachine.GetInCar");
    public AnimatorState CloseCarDoorFromInsideState => field ??= State("CarMachine.CloseCarDoorFromInside");
    public AnimatorState SittingInCarState => field ??= State("CarMachine.SittingInCar");
    public AnimatorState GetOutOffCarState => field ??= State("CarMachine.GetOutOffCar");
    public AnimatorState GetOutOffCarUnderwaterState => field ??= State("CarMachine.GetOutOffCarUnderwater");
    public AnimatorState CloseCarDoorState => field ??= State("CarMachine.CloseCarDoor");
    public AnimatorState ThrowOutDriverState => field ??= State("CarMachine.ThrowOutDriver");
    /// <summary>
    /// Lies directly in the base layer, like SittingInTankState, and CarMachine below contains
    /// neither. A question to that group says nothing about somebody who sits here.
    /// </summary>
    public AnimatorState SittingInHelicopterState => field ??= State("SittingInHelicopter");
    public AnimatorState SittingInTankState => field ??= State("SittingInTank");

    // Motorbikes and bicycles
    public AnimatorState GetOnBikeState => field ??= State("BikeMachine.GetOnBike");
    public AnimatorState SittingOnBikeState => field ??= State("BikeMachine.SittingOnBike");
    public AnimatorState GetOffBikeState => field ??= State("BikeMachine.GetOffBike");
    /// <summary>
    /// Several vehicles have a state called ThrowOutDriver, so only the part before the dot tells
    /// them apart: here BikeMachine, for bicycles BicycleMachine.
    /// </summary>
    public AnimatorState ThrowOutBikeDriverState => field ??= State("BikeMachine.ThrowOutDriver");
    /// <summary>
    /// Bicycles have their own path and are not members of BikeMachine below, so a rule that is to
    /// cover both has to ask for these states too.
    /// </summary>
    public AnimatorState GetOnBicycleState => field ??= State("BicycleMachine.GetOnBicycle");
    public AnimatorState SittingOnBicycleState => field ??= State("BicycleMachine.SittingOnBicycle");
    public AnimatorState GetOffBicycleState => field ??= State("BicycleMachine.GetOffBicycle");
    public AnimatorState ThrowOutBicycleDriverState => field ??= State("BicycleMachine.ThrowOutDriver");

    // Boards
    public AnimatorState GetOnGyroboardState { get => field ??= State("GyroboardMachine.GetOnGyroboard"); set; }
    public AnimatorState StandingOnGyroboardState { get => field ??= State("GyroboardMachine.StandingOnGyroboard"); set; }
    public AnimatorState GetOffGyroboardState { get => field ??= State("GyroboardMachine.GetOffGyroboard"); set; }
    public AnimatorState ThrowOutGyroboardDriverState { get => field ??= State("GyroboardMachine.ThrowOutDriver"); set; }
    public AnimatorState GetOnSkateboardState { get => field ??= State("SkateboardMachine.GetOnSkateboard"); set; }
    public AnimatorState SkateboardGroundedState { get => field ??= State("SkateboardMachine.SkateboardGrounded"); set; }
    public AnimatorState SkateboardPushState { get => field ??= State("SkateboardMachine.SkateboardPush"); set; }
    public AnimatorState SkateboardJumpState { get => field ??= State("SkateboardMachine.SkateboardJump"); set; }
    public AnimatorState SkateboardFallState { get => field ??= State("SkateboardMachine.SkateboardFall"); set; }
    public AnimatorState SkateboardLandState { get => field ??= State("SkateboardMachine.SkateboardLand"); set; }
    public AnimatorState GetOffSkateboardState { get => field ??= State("SkateboardMachine.GetOffSkateboard"); set; }
    public AnimatorState ThrowOutSkateboardDriverState { get => field ??= State("SkateboardMachine.ThrowOutDriver"); set; }

    // Unicycles, gliders and mounts
    public AnimatorState UniCycleMountOnState { get => field ??= State("UnicycleMachine.UniCycleMountOn"); set; }
    /// <summary>
    /// The string decides which state is meant, and its spelling differs from the property's.
    /// Renaming the property changes nothing in the animator; the string has to follow the
    /// animator's own name.
    /// </summary>
    public AnimatorState UniCycleIdleState { get => field ??= State("UnicycleMachine.UniCycleIDLE"); set; }
    public AnimatorState UniCycleMountOffState { get => field ??= State("UnicycleMachine.UniCycleMountOFF"); set; }
    /// <summary>
    /// The missing ending does no harm to the early building, since movements chooses properties by
    /// type and not by name.
    /// </summary>
    public AnimatorState UniCycleForward { get => field ??= State("UnicycleMachine.UniCycleFORWARD"); set; }
    public AnimatorState UnicycleThrowOutDriverState { get => field ??= State("UnicycleMachine.ThrowOutDriver"); set; }
    public AnimatorState GliderMountOnState { get => field ??= State("GliderMachine.Humanoid-Glider-MountOn"); set; }
    public AnimatorState GliderMountOffState { get => field ??= State("GliderMachine.Humanoid-Glider-MountOff"); set; }
    public AnimatorState GliderIdleState { get => field ??= State("GliderMachine.Humanoid-Glider-Idle"); set; }
    public AnimatorState GliderForward { get => field ??= State("GliderMachine.Humanoid-Glider-Forward"); set; }
    public AnimatorState GliderStopState { get => field ??= State("GliderMachine.Humanoid-Glider-Stop"); set; }
    public AnimatorState MountingState { get => field ??= State("RiderMachine.RiderMount"); set; }
    public AnimatorState SittingOnMountState { get => field ??= State("RiderMachine.RiderLocomotion"); set; }
    public AnimatorState DismountingState { get => field ??= State("RiderMachine.RiderDismount"); set; }

    // Throwing and carrying
    public AnimatorState GrenadeIdleState { get => field ??= new("GrenadeTorsoLayer.GrenadeIdle", Animator, layerIndex: 3); set; }
    /// <summary>
    /// Built without State, which would put Base Layer before the path. Index 3 is the layer whose
    /// weight GrenadeLayerWeight sets, so path, index and weight have to be changed together.
    /// </summary>
    public AnimatorState GrenadeThrowState { get => field ??= new("GrenadeTorsoLayer.GrenadeThrow", Animator, layerIndex: 3); set; }
    /// <summary>
    /// With no default to fall back on, this and the three below stay null until somebody assigns
    /// them, so readers have to check. OnCreated reads them as well, and merely gets null.
    /// </summary>
    public AnimatorState? GliderThrowOutDriverState { get; set; }
    public AnimatorState? ObjectPickUpState { get; set; }
    public AnimatorState? ObjectHoldState { get; set; }
    public AnimatorState? ObjectThrowState { get; set; }

    // Groups
    public AnimatorMachine StandUpMachine => field ??= new(StandUpFromBackState, StandUpFromBellyState);
    /// <summary>
    /// Fall and Lie have no properties of their own; they are made here and handed only to the
    /// group. MagicMachine does the same with its two.
    /// </summary>
    public AnimatorMachine KOMachine => field ??= new(State("KOMachine.Fall"), State("KOMachine.Lie"));
    /// <summary>
    /// Reading the members through their properties builds them if need be, so it does not matter
    /// which is read first: the group and FightIdleState share one object. The named members of the
    /// groups have no setter; if one got it, a state exchanged later would not reach a group
    /// already built.
    /// </summary>
    public AnimatorMachine FightMachine => field ??= new(FightIdleState, PunchState);
    public AnimatorMachine MagicMachine => field ??= new(State("Magic.Magic1"), State("Magic.Magic2"));
    public AnimatorMachine ClimbMachine => field ??= new(ClimbIdleState, ClimbMoveState);
    public AnimatorMachine BikeMachine => field ??=
        new(GetOnBikeState, SittingOnBikeState, GetOffBikeState, ThrowOutBikeDriverState);
    /// <summary>
    /// Getting out underwater is a member too, so the group covers both ways out of a car.
    /// </summary>
    public AnimatorMachine CarMachine => field ??= new(OpenCarDoorState, GetInCarState, CloseCarDoorFromInsideState,
        SittingInCarState, GetOutOffCarState, CloseCarDoorState, ThrowOutDriverState, GetOutOffCarUnderwaterState);

    /// <summary>
    /// Takes the path below the base layer, without the layer's name: "Fly" becomes Base Layer.Fly.
    /// It suits no other layer. Reading Animator may be what first looks for it among the children,
    /// inactive ones included.
    /// </summary>
    AnimatorState State(string name) => new($"Base Layer.{name}", Animator);
}
