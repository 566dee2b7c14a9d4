namespace App.Minigames;

/// <summary>Tells the screens of a casino game what is played there.</summary>
public sealed class MiniGameService : Component
{
    public MiniGameConfig miniGameConfig = new();

    public MiniGameConfig Config => miniGameConfig;
}
