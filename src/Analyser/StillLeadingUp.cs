/*
 * Lists the arrows from a lower floor to a higher one that FloorAnalyser lets pass, each as the
 * start of a file name, " > " and the outermost type it names.
 */
namespace Analyser;

/// <summary>Who still knows a class above him. Take lines out whenever you can; none comes in.</summary>
static class StillLeadingUp
{
    /// <summary>
    /// Entries are compared as whole strings, so case and blanks must match exactly. An entry that
    /// a compilation of the game no longer meets becomes an error itself.
    /// </summary>
    public static readonly string[] Arrows =
    [
        "CameraAnchor > PlayerRespawner",
        "CameraManager > GunSliderControl",
        "CutChances > LimbController",
        "DoubleKatana > CrimeManager",
        "EnemyBlackboard > GameplayObjective",
        "ExperienceManager > QuestReward",
        "ExperienceManager > QuestSettingsItem",
        "GameDataCache > IAttributesManager",
        "GunShopCamera > GunSliderControl",
        "ItemsCollector > CollectServices",
        "MeleeWeaponController > CrawlController",
        "PlayerNavigator > NavmeshWalker",
        "PlayerNavigator > NavmeshWalkerSpeed",
        "PlayerRespawner > RewardManager",
        "PrefabsManager > FurnitureSettingsItem",
        "VehicleExplosion > CrimeManager",
        "VehicleModesHandler > AIVehicleModesHandler",
        "WeaponCollectService > CommonHud",
        "WeaponInventory > CollectServices",
    ];
}
