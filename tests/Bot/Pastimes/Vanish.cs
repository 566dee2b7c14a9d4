namespace Bots;

/// <summary>Takes off, flies over the roofs to another part of the city, lands and keeps quiet.</summary>
public sealed class Vanish : Pastime
{
    const float Roofs = 45, Flight = 14;

    public override float Longest => 90;

    public override void Play(Bot bot)
    {
        bot.Look(30, pitch: 0);
        if (bot.Elapsed < Flight)
            bot.Fly(Roofs);
        else if (bot.Mode == CharacterMode.Fly)
            bot.Press(Key.F, every: 1);
    }
}
