namespace Bots;

/// <summary>Leaves for the main menu, asks for a second dog there, and comes back to play on.</summary>
public sealed class Intermission : Errand
{
    protected override IEnumerable<float> Steps(Bot bot) =>
        Go(bot, SceneNames.MenuScene, () => Press(bot, Key.Escape, Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter))
            .Concat(Press(bot, Key.Down, Key.Down, Key.Down, Key.Enter))
            .Concat(Press(bot, Key.Right, Key.Enter, Key.Enter, Key.Down, Key.Enter, Key.Escape))
            .Concat(Press(bot, Key.Up, Key.Up, Key.Up, Key.Enter)).Concat(Arrive(bot, SceneNames.GameScene));
}
