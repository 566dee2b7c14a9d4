namespace Bots;

/// <summary>Runs down one street after the other.</summary>
public sealed class Promenade : Pastime
{
    /// <summary>Seconds until the next corner is tried.</summary>
    const float Street = 9;

    float turnsAt;
    int quarter;

    public override float Longest => 35;

    public override void Play(Bot bot)
    {
        if (bot.Elapsed >= turnsAt)
            (quarter, turnsAt) = ((quarter + bot.Random.Next(1, 4)) % 4, bot.Elapsed + Street);
        bot.Look(quarter * 90);
        bot.Hold(Key.W);
        bot.Hold(Key.LeftShift);
    }
}
