namespace App.Core;

/// <summary>Where everybody reads the running edition.</summary>
public sealed class GameConfigProvider
{
    public static GameConfigProvider Instance { get; } = new();

    public IGameConfig GameConfig => GameDataCache.Instance.GameConfig
        ?? throw new InvalidOperationException(
            $"No edition is chosen yet: a scene with a {nameof(ConfigContainer)} has to come first.");

    public bool IsInitialized => GameDataCache.Instance.GameConfig is not null;

    public void Initialize(GameConfigAsset config) => GameDataCache.Instance.Save(config);
}
