namespace App.Core;

/// <summary>Keeps what must outlive scenes: the edition that runs and the hero's attributes.</summary>
public sealed class GameDataCache : IGameConfigProvider
{
    public static GameDataCache Instance { get; private set; } = new();

    /// <summary>Set once: the first edition saved stays until the game ends.</summary>
    public IGameConfig? GameConfig { get; private set; }

    /// <summary>Those of the latest hero; null until there is one.</summary>
    public IAttributesManager? PlayerAttributesManager { get; private set; }

    public void Save(GameConfigAsset config) => GameConfig ??= new GameConfigData(config);

    public void InitializePlayerAttributesManager(IAttributesManager attributes) => PlayerAttributesManager = attributes;

    /// <summary>As if the game had just been started; for tests.</summary>
    internal static void Reset() => Instance = new();

    /// <summary>A copy, so that a designer's later change does not reach a running game.</summary>
    sealed class GameConfigData(IGameConfig config) : IGameConfig
    {
        public GameTitle GameTitle { get; } = config.GameTitle;
        public string TitleName { get; } = config.TitleName;
        public int KillMoneyPercentage { get; } = config.KillMoneyPercentage;
        public int MinKillMoney { get; } = config.MinKillMoney;
        public int MaxKillMoney { get; } = config.MaxKillMoney;
        public bool HasDog { get; } = config.HasDog;
        public SceneType[] AllowedMiniGameScenes { get; } = config.AllowedMiniGameScenes;
        public bool IsAllowedLoots { get; } = config.IsAllowedLoots;
        public SkillsPreset Skills { get; } = config.Skills;
        public WeaponsPreset Weapons { get; } = config.Weapons;
        public int NumberOfGarages { get; } = config.NumberOfGarages;
        public AdsSettings AdsSettings { get; } = config.AdsSettings;
    }
}
