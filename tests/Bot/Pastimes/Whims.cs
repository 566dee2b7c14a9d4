namespace Bots;

/// <summary>Tries all keys, as a child would.</summary>
public sealed class Whims : Pastime
{
    /// <summary>Held together for a while. Moving on has to win, or nobody gets anywhere.</summary>
    static readonly Key[][] moods =
    [
        [Key.W], [Key.W, Key.LeftShift], [Key.W, Key.A], [Key.W, Key.D], [Key.S], [Key.W, Key.Space], [Key.W, Key.C],
        [Key.MouseLeft], [Key.W, Key.MouseLeft], [Key.MouseRight],
    ];

    /// <summary>Pressed once in passing.</summary>
    static readonly Key[] whims = [Key.Q, Key.F, Key.G, Key.H, Key.Tab, Key.Z, Key.V, Key.R, Key.T, Key.Space];

    Key[] mood = [];
    float until, yaw;

    public override float Longest => 10;

    public override void Play(Bot bot)
    {
        if (bot.Elapsed >= until)
            (mood, yaw, until) = (moods[bot.Random.Next(moods.Length)], bot.Random.Next(360), bot.Elapsed + 3 * bot.Random.NextSingle());
        bot.Look(yaw);
        foreach (var key in mood)
            bot.Hold(key);
        if (bot.Random.Next(40) == 0)
            bot.Hold(whims[bot.Random.Next(whims.Length)]);
    }
}
