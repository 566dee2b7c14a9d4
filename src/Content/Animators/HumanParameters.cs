namespace Content.Animators;

/// <summary>Everything that rules write to a human's animator, or read from it.</summary>
static class HumanParameters
{
    public static readonly string[] Floats =
    [
        // On foot. Forward is 0 for who stands, 0.5 for a walk, 1 for a run; Turn the radians still to turn; Jump the speed upwards;
        // JumpLeg above 0 while the left foot is ahead. With WalkTree at 1 he keeps looking ahead, and Strafe tells where he steps.
        "Forward", "Turn", "Jump", "JumpLeg", "JumpHeight", "WalkTree", "StrafeX", "StrafeY", "IdleBlend", "IdleSubBlend",
        "InvestigateBlend",
        // Fighting
        "MeleeWeaponID", "MeleeAnimationID", "Gun", "KOAnimationID",
        // In the air, in the water, on the wall
        "FlyType", "FlyX", "FlyY", "FlyZ", "GlideX", "GlideY", "SwimX", "SwimY", "SwimZ", "Underwater", "ClimbExitBlend",
        // Riding
        "SkaterYOffset", "SkaterDirection", "GliderMovementsForce", "SitOnBicycleBlend",
    ];

    public static readonly string[] Ints =
    [
        "MeleeAttackType", "UnicycleState", "GliderState", "MagicShield", "ThrowOutAnimID", "FightClubEntranceID",
        "FightClubEntranceCount", "ObjectGripType", "ObjectPhase", "Choke",
        // Dancing
        "CurrentRhytm", "CurrentDanceID",
    ];

    public static readonly string[] Bools =
    [
        // On foot
        "OnGround", "Crouch", "LieDown", "SitDown", "EatSitting", "Rescue", "Investigate", "Crawl", "CrawlForward",
        // Fighting
        "Fight", "Punch", "Kick", "ContinueFightCombo", "MeleeWeapon", "LoopGunFire", "RightHandThrow", "KOPhase",
        // In the air, in the water, on the wall
        "Fly", "Glide", "Roll", "Swim", "Climb", "ClimbMove", "FastClimbExit", "PullToRope", "PullRope",
        // Riding
        "UseCar", "UseBike", "UseBicycle", "UseGyroboard", "UseUnicycle", "UseSkateboard", "UseHelicopter", "UseTank",
        "UseMount", "UseGlider",
        "UseLockpick", "SkaterInAir", "MirrorGetInVehicle", "ThrowOutDriver", "ThrowOutVictim",
    ];

    public static readonly string[] Triggers =
        ["FrontFlip", "StandUp", "Shot", "Reload", "ThrowGrenade", "StartSkateboard", "SkaterPush", "CrawlHit", "KOHit"];
}
