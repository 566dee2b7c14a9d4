namespace App.Core;

/// <summary>Where everybody reads the running edition.</summary>
public sealed class GameConfigProvider
{
    static readonly Kept<bool> asksScene = new(() => false);

    public static GameConfigProvider Instance { get; } = new();

    /// <summary>A scene's own edition counts in it. Nobody wants that yet: that of the first scene holds for the whole run.</summary>
    public static bool useServiceLocator
    {
        get => asksScene.Value;
        set => asksScene.Value = value;
    }

    public IGameConfig GameConfig => (useServiceLocator ? ServiceLocator.Get<ConfigContainer>().OrNull()?.gameConfig : null)
        ?? GameDataCache.Instance.GameConfig
        ?? throw new InvalidOperationException(
            $"No edition is chosen yet: a scene with a {nameof(ConfigContainer)} has to come first.");

    public bool IsInitialized => GameDataCache.Instance.GameConfig is not null;

    public void Initialize(GameConfigAsset config) => GameDataCache.Instance.Save(config);
}
