/*
 * Keeps one hash for each animator parameter, so that the names are written down in a single place
 * and hashed only when the class is first initialised. PlayerAnimatorHandler passes these fields
 * to the animator's Get, Set and SetTrigger calls, and hands the Value of some to its AutoBlend
 * objects. The class holds no state that changes and needs no call before its use.
 */
namespace App.Player;

/// <summary>The names of everything that rules write to a human's animator or read from it, looked up once.</summary>
static class HumanParameter
{
    /// <summary>
    /// A field takes its parameter's name from its own: OnGround becomes the string "OnGround",
    /// which is converted to a NameHash. Renaming a field therefore changes what is looked up in
    /// the animator, and the parameter there has to be renamed with it. The hash doesn't tell
    /// whether a parameter is a bool, a float, an int or a trigger; the accessor in
    /// PlayerAnimatorHandler decides that, such as GetFloat for Forward and SetTrigger for Shot. A
    /// new parameter needs an entry here and an accessor of the fitting kind there.
    /// </summary>
    public static readonly NameHash
        OnGround = nameof(OnGround), LieDown = nameof(LieDown), SitDown = nameof(SitDown), EatSitting = nameof(EatSitting),
        Rescue = nameof(Rescue), Investigate = nameof(Investigate), Crawl = nameof(Crawl),
        CrawlForward = nameof(CrawlForward), Forward = nameof(Forward), IdleBlend = nameof(IdleBlend),
        JumpHeight = nameof(JumpHeight), Choke = nameof(Choke), Fight = nameof(Fight), Punch = nameof(Punch),
        Kick = nameof(Kick), MeleeWeapon = nameof(MeleeWeapon), ContinueFightCombo = nameof(ContinueFightCombo),
        LoopGunFire = nameof(LoopGunFire), RightHandThrow = nameof(RightHandThrow), KOPhase = nameof(KOPhase),
        MeleeWeaponID = nameof(MeleeWeaponID), MeleeAnimationID = nameof(MeleeAnimationID),
        KOAnimationID = nameof(KOAnimationID), MeleeAttackType = nameof(MeleeAttackType), MagicShield = nameof(MagicShield),
        FightClubEntranceID = nameof(FightClubEntranceID), FightClubEntranceCount = nameof(FightClubEntranceCount),
        Glide = nameof(Glide), Fly = nameof(Fly), Climb = nameof(Climb), ClimbMove = nameof(ClimbMove),
        FastClimbExit = nameof(FastClimbExit), PullToRope = nameof(PullToRope), PullRope = nameof(PullRope),
        Roll = nameof(Roll), Swim = nameof(Swim), FlyType = nameof(FlyType), FlyX = nameof(FlyX), FlyY = nameof(FlyY),
        FlyZ = nameof(FlyZ), ClimbExitBlend = nameof(ClimbExitBlend), SwimX = nameof(SwimX), SwimY = nameof(SwimY),
        SwimZ = nameof(SwimZ), Underwater = nameof(Underwater), UseCar = nameof(UseCar), UseBike = nameof(UseBike),
        UseBicycle = nameof(UseBicycle), UseGyroboard = nameof(UseGyroboard), UseUnicycle = nameof(UseUnicycle),
        UseSkateboard = nameof(UseSkateboard), UseHelicopter = nameof(UseHelicopter), UseTank = nameof(UseTank),
        UseMount = nameof(UseMount), UseGlider = nameof(UseGlider), UseLockpick = nameof(UseLockpick),
        SkaterInAir = nameof(SkaterInAir), MirrorGetInVehicle = nameof(MirrorGetInVehicle),
        ThrowOutDriver = nameof(ThrowOutDriver), ThrowOutVictim = nameof(ThrowOutVictim),
        SkaterYOffset = nameof(SkaterYOffset), GliderMovementsForce = nameof(GliderMovementsForce),
        SitOnBicycleBlend = nameof(SitOnBicycleBlend), UnicycleState = nameof(UnicycleState),
        GliderState = nameof(GliderState), ThrowOutAnimID = nameof(ThrowOutAnimID), ObjectGripType = nameof(ObjectGripType),
        ObjectPhase = nameof(ObjectPhase), Turn = nameof(Turn), Jump = nameof(Jump), JumpLeg = nameof(JumpLeg),
        Crouch = nameof(Crouch), Gun = nameof(Gun), WalkTree = nameof(WalkTree), StrafeX = nameof(StrafeX),
        StrafeY = nameof(StrafeY), IdleSubBlend = nameof(IdleSubBlend), InvestigateBlend = nameof(InvestigateBlend),
        GlideX = nameof(GlideX), GlideY = nameof(GlideY), SkaterDirection = nameof(SkaterDirection),
        FrontFlip = nameof(FrontFlip), StandUp = nameof(StandUp), Shot = nameof(Shot), Reload = nameof(Reload),
        ThrowGrenade = nameof(ThrowGrenade), StartSkateboard = nameof(StartSkateboard), SkaterPush = nameof(SkaterPush),
        CrawlHit = nameof(CrawlHit), KOHit = nameof(KOHit);
}
