namespace App.Core;

/// <summary>Everything in which the editions of the game differ.</summary>
public interface IGameConfig
{
    GameTitle GameTitle { get; }

    /// <summary>The title that players read.</summary>
    string TitleName { get; }

    /// <summary>Chance in percent that a killed armed pedestrian drops money.</summary>
    int KillMoneyPercentage { get; }
    int MinKillMoney { get; }
    int MaxKillMoney { get; }

    bool HasDog { get; }

    /// <summary>Scenes that are open in every edition need not be listed.</summary>
    SceneType[] AllowedMiniGameScenes { get; }

    /// <summary>Whether there are loot boxes.</summary>
    bool IsAllowedLoots { get; }

    SkillsPreset Skills { get; }

    WeaponsPreset Weapons { get; }

    /// <summary>0 or less means the usual number.</summary>
    int NumberOfGarages { get; }

    AdsSettings AdsSettings { get; }
}
