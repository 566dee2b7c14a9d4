namespace Content.Animators;

/// <summary>Everything that rules write to a human's animator, or read from it.</summary>
static class HumanParameters
{
    public static readonly string[] Floats =
    [
        // On foot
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
