namespace App;

/// <summary>Tags of scene objects. Weapons, powers and sensors tell by them what they touch.</summary>
public static class Tags
{
    public const string Untagged = "Untagged";

    // people and what they carry
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string Boss = "Boss";
    public const string Dog = "Dog";
    public const string Skeleton = "Skeleton";
    public const string RagdollPart = "RagdollPart";
    public const string SkeletonWeaponHolder = "SkeletonWeaponHolder";

    // cameras, aiming and sound
    public const string MainCamera = "MainCamera";
    public const string CrossHair = "CrossHair";
    public const string VirtualTarget = "VirtualTarget";
    public const string GUI = "gui";
    public const string MusicPlayer = "MusicPlayer";

    // vehicles
    public const string Vehicle = "Vehicle";
    public const string VehicleCollider = "VehicleCollider";
    public const string FallenVehiclePart = "FallenVehiclePart";
    public const string Bicycle = "Bicycle";
    public const string BicycleCollider = "BicycleCollider";
    public const string Gyroboard = "Gyroboard";
    public const string GyroboardCollider = "GyroboardCollider";
    public const string Skateboard = "Skateboard";
    public const string SkateboardCollider = "SkateboardCollider";
    public const string HandleTrigger = "HandleTrigger";
    public const string PassengerHandleTrigger = "PassengerHandleTrigger";
    public const string HeliGroundCollider = "HeliGroundCollider";

    // things to pick up
    public const string GunLoad = "GunLoad";
    public const string Money = "Money";
    public const string HealBox = "HealBox";
    public const string Armor = "Armor";
    public const string Coin = "coin";
    public const string CollectableItem = "CollectableItem";
    public const string CollectableLootItem = "CollectableLootItem";

    // places
    public const string HospitalSpawnPosition = "HospitalSpawnPosition";
    public const string PoliceSpawnPosition = "PoliceSpawnPosition";
    public const string PlayerInitPosition = "PlayerInitPosition";
    public const string Dumpster = "Dumpster";
    public const string Dump = "Dump";
    public const string RoadSegment = "RoadSegment";
    public const string VertRamp = "VertRamp";
    public const string LoopRamp = "LoopRamp";
    public const string Interaction = "Interaction";
    public const string NotClimb = "notClimb";
    public const string ImpactSquashArea = "ImpactSquashArea";

    // things that break, burn, splash or fly
    public const string Breakable = "Breakable";
    public const string FragmentableObject = "FragmentableObject";
    public const string DestroyableVegetation = "DestroyableVegetation";
    public const string Foliage = "Foliage";
    public const string Grass = "Grass";
    public const string Impactor = "Impactor";
    public const string Bullet = "Bullet";

    /// <summary>The volume that lifts bodies; the surface that splashes is <see cref="WaterSplash"/>.</summary>
    public const string Water = "Water";
    public const string WaterSplash = "WaterSplash";
    public const string UnderwaterBlocker = "UnderwaterBlocker";
}
