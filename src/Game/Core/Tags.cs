namespace App;

/// <summary>Tags of scene objects. Weapons, powers and sensors tell by them what they touch.</summary>
public static class Tags
{
    public const string Untagged = "Untagged";

    // people and what they carry
    public const string Player = "Player";

    /// <summary>Everybody but the hero, however peaceful.</summary>
    public const string Enemy = "Enemy";
    public const string Boss = "Boss";
    public const string Dog = "Dog";

    /// <summary>What fire leaves of somebody.</summary>
    public const string Skeleton = "Skeleton";

    /// <summary>A bone of somebody who has fallen or flies.</summary>
    public const string RagdollPart = "RagdollPart";

    /// <summary>What a hand holds hangs here, and belongs to no body.</summary>
    public const string SkeletonWeaponHolder = "SkeletonWeaponHolder";

    // cameras, aiming and sound
    public const string MainCamera = "MainCamera";
    public const string CrossHair = "CrossHair";

    /// <summary>The point in the world under the crosshair.</summary>
    public const string VirtualTarget = "VirtualTarget";
    public const string GUI = "gui";

    /// <summary>Stays through all scenes. The bay's advertisements hang on it, too.</summary>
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

    /// <summary>Where one gets in. Each vehicle has one, so gates and zones tell by it that a vehicle has come.</summary>
    public const string HandleTrigger = "HandleTrigger";
    public const string PassengerHandleTrigger = "PassengerHandleTrigger";

    /// <summary>The floor in the air that keeps helicopters above the roofs.</summary>
    public const string HeliGroundCollider = "HeliGroundCollider";

    // things to pick up

    /// <summary>Ammunition.</summary>
    public const string GunLoad = "GunLoad";
    public const string Money = "Money";
    public const string HealBox = "HealBox";
    public const string Armor = "Armor";
    public const string Coin = "coin";

    /// <summary>What an errand asks for.</summary>
    public const string CollectableItem = "CollectableItem";

    /// <summary>From a loot box.</summary>
    public const string CollectableLootItem = "CollectableLootItem";

    // places
    public const string HospitalSpawnPosition = "HospitalSpawnPosition";
    public const string PoliceSpawnPosition = "PoliceSpawnPosition";
    public const string PlayerInitPosition = "PlayerInitPosition";
    public const string Dumpster = "Dumpster";

    /// <summary>Where garbage trucks empty themselves.</summary>
    public const string Dump = "Dump";
    public const string RoadSegment = "RoadSegment";

    /// <summary>Whoever jumps off its edge on a skateboard comes back onto it.</summary>
    public const string VertRamp = "VertRamp";

    /// <summary>A skateboard rolls on it upside down, too.</summary>
    public const string LoopRamp = "LoopRamp";

    /// <summary>Doors, people with an errand: what a key uses when the hero is near.</summary>
    public const string Interaction = "Interaction";

    /// <summary>Nobody climbs here, whatever the walls are.</summary>
    public const string NotClimb = "notClimb";

    /// <summary>
    /// Hangs above a street, or holds that up. The camera goes through it, as it opens before whoever drives there.
    /// </summary>
    public const string Overhead = "Overhead";
    public const string ImpactSquashArea = "ImpactSquashArea";

    // things that break, burn, splash or fly
    public const string Breakable = "Breakable";

    /// <summary>Breaks so easily that it dents no car.</summary>
    public const string FragmentableObject = "FragmentableObject";
    public const string DestroyableVegetation = "DestroyableVegetation";
    public const string Foliage = "Foliage";
    public const string Grass = "Grass";

    /// <summary>Dents vehicles without pushing them, like a fist.</summary>
    public const string Impactor = "Impactor";

    /// <summary>Whatever is shot or thrown.</summary>
    public const string Bullet = "Bullet";

    /// <summary>The volume that lifts bodies; the surface that splashes is <see cref="WaterSplash"/>.</summary>
    public const string Water = "Water";
    public const string WaterSplash = "WaterSplash";
    public const string UnderwaterBlocker = "UnderwaterBlocker";
}
