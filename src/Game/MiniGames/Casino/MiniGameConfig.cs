namespace App.Minigames;

public sealed class MiniGameConfig
{
    /// <summary>The chips that are played with.</summary>
    public CurrencyType currencyType = CurrencyType.RouletteMoney;
    public SceneType sceneType = SceneType.RouletteMiniGame;

    public CurrencyType CurrencyType => currencyType;

    public SceneType SceneType => sceneType;
}
