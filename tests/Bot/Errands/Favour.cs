namespace Bots;

/// <summary>Asks somebody for work, reads what he is told or doesn't, and tries his hand at it until he has had enough.</summary>
public sealed class Favour : Errand
{
    const int Moments = 120;

    /// <summary>Metres from which he looks for what to do himself.</summary>
    const float Near = 8;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var manager = World.Find<QuestManager>()!;
        var giver = manager.questProviders[bot.Random.Next(manager.questProviders.Length)].Transform;
        bot.Travel(giver.Position + giver.Forward * 1.5f);
        yield return 0.8f;
        foreach (var wait in Press(bot, Key.E, Key.Down, Key.Enter, Key.Enter))
            yield return wait;
        for (var moment = 0; moment < Moments && !bot.IsDead && !bot.IsAway; moment++)
        {
            if (InputUtils.GetIsGamePaused())
                bot.Tap(Key.E);
            else if (manager.CurrentQuest.OrNull()?.CurrentObjective.Exists() == true
                && Vector3.Distance(QuestPlayer.Place, bot.Position) > Near && !bot.IsRiding)
                bot.Travel(QuestPlayer.Place + Vector3.UnitY * 0.3f);
            else
                bot.Tap(bot.Random.Next(3) == 0 ? Key.E : Key.MouseLeft);
            yield return 0.4f;
        }
        while (!bot.IsAway && InputUtils.GetIsGamePaused())
        {
            bot.LeaveScreens();
            yield return Time.PhysicsStep;
        }
    }
}
