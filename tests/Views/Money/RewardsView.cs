/*
 * Kills the hero with 1200 to lose, then works the respawn screen, the reward card and the offer
 * for missing funds by keys alone. The clock is moved on before each round of videos, and Watched
 * holds the keys back until the advertisement card has gone.
 */
using App.Ads;
using App.Core;
using App.GUI;
using App.Save;

namespace Views.Money;

/// <summary>The hero dies, sees what it cost him, gets it back for a video, and earns some money with another one.</summary>
public class RewardsView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(AwaitVideos), Wait(1), Do(Die), Await(() => Shows(PanelType.Respawn), 10), Wait(0.6f), Picture("lost"),
        Press(Key.Left), Press(Key.Enter), Wait(0.6f),
        Press(Key.Up), Press(Key.Enter), Wait(2), Picture("card"), .. Watched(),
        Press(Key.Up), Press(Key.Enter), .. Watched(), Press(Key.Up), Press(Key.Enter), .. Watched(), Picture("all"),
        Press(Key.Escape), Wait(0.5f), Picture("got"), Press(Key.Escape), Wait(2), Picture("street"),
        Do(AwaitVideos), Do(() => ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, null)), Wait(0.6f), Picture("offer"),
        Press(Key.Enter), .. Watched(), Picture("paid"),
        Do(() => World.Find<timeRekl>()!.ShowAdsWithCountDown()), Wait(1.5f), Picture("countdown"),
    ];

    /// <summary>
    /// The first wait gives the card time to appear; without it the condition could hold at once,
    /// before any video had begun.
    /// </summary>
    static Step[] Watched() => [Wait(0.2f), Await(() => !World.Find<AdCard>().Exists(), 10), Wait(0.5f)];

    static bool Shows(PanelType screen) => World.Find<ViewsManager>()!.CompareActiveViewType(screen);

    /// <summary>
    /// Counted from the clock's present reading, far enough for the full number of videos at one
    /// interval each.
    /// </summary>
    static void AwaitVideos() => Clock.Source = new DayClock(Clock.UtcNow + VideoSupply.Next * VideoSupply.Most);

    static void Die()
    {
        World.Find<SaveEntities>()!.PlayerSave.score = 1200;
        World.FindByTag(Tags.Player)!.Find<Health>()!.Kill(0, null);
    }
}
