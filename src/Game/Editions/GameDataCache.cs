namespace App.Core;

/// <summary>Keeps what must outlive scenes: the edition that runs and the hero's attributes.</summary>
public sealed class GameDataCache
{
    static readonly Kept<GameDataCache> instance = new(() => new());

    public static GameDataCache Instance => instance.Value;

    /// <summary>Set once: the first edition saved stays until the game ends.</summary>
    public IGameConfig? GameConfig { get; private set; }

    /// <summary>Those of the latest hero; null until there is one.</summary>
    public IAttributesManager? PlayerAttributesManager { get; private set; }

    public void Save(GameConfigAsset config) => GameConfig ??= config.Copy();

    public void InitializePlayerAttributesManager(IAttributesManager attributes) => PlayerAttributesManager = attributes;
}
