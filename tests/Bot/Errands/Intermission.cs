namespace Bots;

/// <summary>Leaves for the main menu, and comes back to play on.</summary>
public sealed class Intermission : Errand
{
    protected override IEnumerable<float> Steps(Bot bot) =>
        Go(bot, SceneNames.MenuScene, () => Press(bot, Key.Escape, Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter))
            .Concat(Press(bot, Key.Enter)).Concat(Arrive(bot, SceneNames.GameScene));
}
