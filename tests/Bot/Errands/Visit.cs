using App.Dancing;
using BlackJackMiniGame;
using RouletteGame;

namespace Bots;

/// <summary>Goes through one of the marked doors, tries all keys behind it, and comes out again.</summary>
public sealed class Visit : Errand
{
    const float Stay = 15;

    /// <summary>Seconds after which he goes home from the ring, and what he takes along there and to the casino.</summary>
    const float FightNight = 90;
    const int Purse = 1000;

    /// <summary>Any door, if he has no place in mind.</summary>
    public string? Place { get; init; }

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var doors = World.FindAll<EnterMiniGameTriggerZone>().Where(door => door.hasPlayerInteraction
            && (Place is null || door.TeleportData.to.sceneType.GetSceneName() == Place)).ToArray();
        var door = doors[bot.Random.Next(doors.Length)];
        var goal = door.TeleportData.to.sceneType.GetSceneName()!;
        foreach (var wait in GoThrough(bot, door, goal))
            yield return wait;
        if (goal == SceneNames.PrisonFightClubScene)
        {
            foreach (var wait in Fight(bot).Concat(Arrive(bot, SceneNames.GameScene)))
                yield return wait;
            yield break;
        }

        if (goal == SceneNames.Casino)
            foreach (var wait in Change(bot).Concat(SitDown(bot, SceneType.BlackJackMiniGame))
                .Concat(SitDown(bot, SceneType.RouletteMiniGame)))
                yield return wait;

        (Meanwhile, var stay) = goal switch
        {
            SceneNames.DancingMinigameScene => (new Dance(), Dance.Whole),
            SceneNames.HairdressingSaloonScene => (new Haircuts(), Haircuts.Some),
            SceneNames.AirTracksMinigameScene => (new Race(), Race.Whole),
            _ => ((Pastime)new Whims(), Stay),
        };
        yield return stay;
        // Nobody is left with half a haircut.
        while (World.Find<ViewsManager>().OrNull()?.CompareActiveViewType(PanelType.HairDressingShop) == true)
            yield return 0.1f;
        // Nor is a song, which is recorded at a speed of its own.
        while (World.Find<DropboxMusicManager>().OrNull()?.songs.Exists(static song => song.isDownloading) == true)
            yield return 0.1f;
        // Some places are left by buttons: first out of a song or a race, then out of the door.
        Key[] buttons = Meanwhile switch
        {
            Dance => [Key.Escape, Key.Escape],
            Race => [Key.Backspace, Key.Enter, Key.Backspace],
            _ => [],
        };
        Meanwhile = null;
        foreach (var wait in buttons.Length > 0 ? Go(bot, SceneNames.GameScene, () => Press(bot, buttons))
            : GoThrough(bot, World.Find<ExitMiniGameTriggerZone>()!, SceneNames.GameScene))
            yield return wait;
    }

    /// <summary>Buys chips in the hall, or gives some back.</summary>
    static IEnumerable<float> Change(Bot bot)
    {
        Bot.SaveUp(Purse);
        var windows = World.FindAll<ExchangeCounter>();
        var window = windows[bot.Random.Next(windows.Count)].Transform;
        bot.Travel(window.TransformPoint(new(0, 0.02f, -0.4f)));
        for (var (begin, clicks) = (bot.Elapsed, new Gamble()); bot.Elapsed - begin < clicks.Longest;)
        {
            if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.CurrencyExchange))
                clicks.Play(bot);
            else
            {
                bot.Look(window.EulerAngles.Y);
                bot.Press(Key.E, every: 1);
            }
            yield return Time.PhysicsStep;
        }
        World.Find<ViewsManager>()!.ShowView(PanelType.CasinoGame);
    }

    static IEnumerable<float> SitDown(Bot bot, SceneType table)
    {
        var way = World.FindAll<EnterMiniGameTriggerZone>().Find(way => way.TeleportData.to.sceneType == table)!;
        foreach (var wait in GoThrough(bot, way, table.GetSceneName()!))
            yield return wait;
        var game = new Gamble();
        // Nobody gets up while his bet is played for.
        for (var begin = bot.Elapsed;
            bot.Elapsed - begin < game.Longest || World.Find<QvPlayer>().OrNull()?.IsPlaying == true || ResultManager.Instance.spinning;)
        {
            game.Play(bot);
            yield return Time.PhysicsStep;
        }
        // He may stand at the exchange.
        World.Find<ViewsManager>()!.ShowView(PanelTypeHelper.GetDefaultView(table));
        foreach (var wait in Press(bot, Key.E).Concat(Arrive(bot, SceneNames.Casino)))
            yield return wait;
    }

    /// <summary>Bouts, bets and tournaments as they come. Then he reads how the last one went, and leaves.</summary>
    IEnumerable<float> Fight(Bot bot)
    {
        Bot.SaveUp(Purse);
        for (var begin = bot.Elapsed; World.Find<PrisonFightManager>().Exists(); )
        {
            var screen = World.Find<ViewsManager>()!.GetActiveView().OrNull()?.GetViewType();
            Meanwhile = screen == PanelType.Game ? new Brawl() : null;
            if (screen == PanelType.PrisonFightMainMenu)
            {
                Key[] choices = bot.Elapsed - begin > FightNight ? [Key.Escape] : [Key.Up, Key.Down, Key.Enter];
                bot.Tap(choices[bot.Random.Next(choices.Length)]);
            }
            else if (screen == PanelType.PrisonFightEntrance && !World.Find<PrisonFightManager>()!.IsMenu)
                bot.Tap(Key.E);
            else if (Meanwhile is null)
                bot.Tap(bot.Random.Next(4) == 0 ? Key.Down : Key.Enter);
            yield return 1;
        }
        Meanwhile = null;
    }

    static IEnumerable<float> GoThrough(Bot bot, MiniGameTriggerZoneBase door, string goal) => Go(bot, goal, () =>
    {
        bot.Travel(door.Transform.Position + door.Transform.Forward * 1.2f);
        return new[] { 0.8f }.Concat(Press(bot, Key.E));
    });
}
