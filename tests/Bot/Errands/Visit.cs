namespace Bots;

/// <summary>Goes through one of the marked doors, tries all keys behind it, and comes out again.</summary>
public sealed class Visit : Errand
{
    const float Stay = 15;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var doors = World.FindAll<EnterMiniGameTriggerZone>().Where(static door => door.hasPlayerInteraction).ToArray();
        var door = doors[bot.Random.Next(doors.Length)];
        var goal = door.TeleportData.to.sceneType.GetSceneName()!;
        foreach (var wait in GoThrough(bot, door, goal))
            yield return wait;

        var dances = goal == SceneNames.DancingMinigameScene;
        Meanwhile = dances ? new Dance() : new Whims();
        yield return dances ? Dance.Whole : Stay;
        Meanwhile = null;
        // Out of the club leads a button, and first out of a song.
        foreach (var wait in dances ? Go(bot, SceneNames.GameScene, () => Press(bot, Key.Escape, Key.Escape))
            : GoThrough(bot, World.Find<ExitMiniGameTriggerZone>()!, SceneNames.GameScene))
            yield return wait;
    }

    static IEnumerable<float> GoThrough(Bot bot, MiniGameTriggerZoneBase door, string goal) => Go(bot, goal, () =>
    {
        bot.Travel(door.Transform.Position + door.Transform.Forward * 1.2f);
        return new[] { 0.8f }.Concat(Press(bot, Key.E));
    });
}
