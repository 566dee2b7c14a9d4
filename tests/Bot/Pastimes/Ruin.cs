namespace Bots;

/// <summary>Drops grenades at his own feet until he is dead, and waits until he is back.</summary>
public sealed class Ruin : Pastime
{
    /// <summary>Seconds after which fate helps, for he may have no grenade left.</summary>
    const float Mercy = 6;

    int returns = -1;

    public override float Longest => 40;

    public override bool IsOver(Bot bot) => returns >= 0 && bot.Returns > returns;

    public override void Play(Bot bot)
    {
        if (returns < 0)
            returns = bot.Returns;
        bot.Look(bot.Elapsed * 10, pitch: 70);
        bot.Press(Key.G, every: 1.5f);
        if (bot.Elapsed > Mercy)
            bot.Hero.Health!.Kill(DamageTypes.Explosion, killer: null);
    }
}
