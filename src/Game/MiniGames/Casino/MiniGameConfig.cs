namespace App.Minigames;

/// <summary>A table in the casino: where it leads, and with which chips one plays there.</summary>
public sealed class MiniGameConfig
{
    /// <summary>The chips that are played with.</summary>
    public CurrencyType currencyType = CurrencyType.RouletteMoney;
    public SceneType sceneType = SceneType.RouletteMiniGame;

    public CurrencyType CurrencyType => currencyType;

    public SceneType SceneType => sceneType;
}
