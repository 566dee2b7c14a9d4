/*
 * Travels to a random cash machine and spends up to 40 turns of 0.4 s there, fewer if he dies or
 * ends up away. Afterwards it leaves whatever screens still pause the game, trying once per
 * physics step.
 */
using App.Interaction;

namespace Bots;

/// <summary>Walks up to a cash machine and clicks about in its screens: savings, shares, the lock.</summary>
public sealed class Bank : Errand
{
    const int Clicks = 40;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var machines = World.Find<ATMManager>()!.Terminals;
        bot.Travel(machines[bot.Random.Next(machines.Length)].Transform.Position);
        yield return 0.8f;
        for (var click = 0; click < Clicks && !bot.IsAway && !bot.IsDead; click++)
        {
            // A paused game is taken to mean that a screen is open: without one E is tapped, with
            // one a click falls at 30 to 70 % of the width.
            if (!InputUtils.GetIsGamePaused())
                bot.Tap(Key.E);
            else
                bot.Click(new(
                    Screen.Width * (0.3f + 0.4f * bot.Random.NextSingle()), Screen.Height * (0.15f + 0.7f * bot.Random.NextSingle())));
            yield return 0.4f;
        }
        while (!bot.IsAway && InputUtils.GetIsGamePaused())
        {
            bot.LeaveScreens();
            yield return Time.PhysicsStep;
        }
    }
}
