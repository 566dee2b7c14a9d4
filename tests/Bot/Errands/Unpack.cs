/*
 * Strings taps, clicks and waits into one lazy sequence. Steps goes to the loot scene, has OpenBox
 * buy and open a box there, clicks about and returns. OpenBox paces its keys through Await, which
 * polls for the panel that the next key needs.
 */
namespace Bots;

/// <summary>Buys a box in the treasure room, opens it, clicks about there, and goes back to the city.</summary>
public sealed class Unpack : Errand
{
    const int Clicks = 12;

    /// <summary>Seconds that the show may take.</summary>
    const float LongestShow = 40;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        foreach (var wait in Go(bot, SceneNames.LootScene, () => Press(bot, Key.L, Key.Enter)).Concat(OpenBox(bot)))
            yield return wait;
        for (var click = 0; click < Clicks; click++)
        {
            // Keeps to 0 up to four fifths of the height: below 864 of 1080.
            bot.Click(new(bot.Random.Next(Screen.Width), bot.Random.Next(Screen.Height * 4 / 5)));
            yield return 0.4f;
        }
        foreach (var wait in Press(bot, Key.Escape).Concat(Arrive(bot, SceneNames.GameScene)))
            yield return wait;
    }

    /// <summary>He has saved up for one of any kind.</summary>
    static IEnumerable<float> OpenBox(Bot bot)
    {
        // The highest price covers whichever box the random taps below end on.
        Bot.SaveUp(SettingsManager.LootBoxSettings.items.Max(static box => box.price));
        foreach (var wait in Await(bot, static () => IsShown(PanelType.LootShop)))
            yield return wait;
        // Counts down to 0 inclusive, so a draw of 3 taps four times and 0 once.
        for (var box = bot.Random.Next(4); box >= 0; box--)
        {
            bot.Tap(Key.D);
            yield return 0.3f;
        }
        // Buys it and opens it.
        foreach (var wait in Press(bot, Key.Enter, Key.Enter).Concat(Await(bot, IsAllOut)).Concat(Press(bot, Key.Enter))
            .Concat(Await(bot, static () => IsShown(PanelType.LootShop))))
            yield return wait;
    }

    /// <summary>
    /// Giving up only complains and ends this wait; the caller's next steps still run.
    /// </summary>
    static IEnumerable<float> Await(Bot bot, Func<bool> condition)
    {
        for (var begin = bot.Elapsed; !condition();)
        {
            if (bot.Elapsed - begin > LongestShow)
            {
                bot.Complain("waits for a loot box in vain");
                yield break;
            }
            yield return 0.2f;
        }
    }

    /// <summary>
    /// The panel is tested first because the view is then used without a null check.
    /// </summary>
    static bool IsAllOut() => IsShown(PanelType.LootConfirm) && World.Find<LootConfirmView>()!.confirmButton.Object.Active;

    /// <summary>
    /// Without a manager the comparison is null, which counts as not shown.
    /// </summary>
    static bool IsShown(PanelType screen) => World.Find<ViewsManager>().OrNull()?.CompareActiveViewType(screen) == true;
}
