/*
 * Stores the settings of one edition in public fields and offers them to the game through the
 * properties of IGameConfig. GameDataCache calls Copy on the first edition it is given and keeps
 * the result for the whole run.
 */
namespace App.Core;

/// <summary>One edition, as its designer set it.</summary>
public sealed class GameConfigAsset : Asset, IGameConfig
{
    public GameTitle title;
    public string titleName = "";
    public int killMoneyPercentage;
    public int minKillMoney;
    public int maxKillMoney;
    public bool hasDog;
    /// <summary>
    /// Empty means that only the scenes open in every edition are available.
    /// </summary>
    public SceneType[] allowedMiniGameScenes = [];
    public bool isAllowedLoots;
    public SkillsPreset skills = new();
    public WeaponsPreset weapons = new();
    public int numberOfGarages;
    public AdsSettings adsSettings = new();

    /// <summary>
    /// Each property returns its field as it is at that moment. A new setting needs a field, a
    /// property and a member in IGameConfig.
    /// </summary>
    public GameTitle GameTitle => title;
    public string TitleName => titleName;
    public int KillMoneyPercentage => killMoneyPercentage;
    public int MinKillMoney => minKillMoney;
    public int MaxKillMoney => maxKillMoney;
    public bool HasDog => hasDog;
    public SceneType[] AllowedMiniGameScenes => allowedMiniGameScenes;
    public bool IsAllowedLoots => isAllowedLoots;
    public SkillsPreset Skills => skills;
    public WeaponsPreset Weapons => weapons;
    public int NumberOfGarages => numberOfGarages;
    public AdsSettings AdsSettings => adsSettings;

    /// <summary>What a designer changes later does not reach a running game.</summary>
    internal GameConfigAsset Copy() => (GameConfigAsset)MemberwiseClone();
}
