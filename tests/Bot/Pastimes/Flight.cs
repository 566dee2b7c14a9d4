namespace Bots;

/// <summary>Takes off, circles between the roofs and lets himself fall.</summary>
public sealed class Flight : Pastime
{
    const float Roofs = 40;

    public override float Longest => 12;

    public override void Play(Bot bot)
    {
        bot.Look(bot.Elapsed * 20, pitch: 5);
        if (bot.Elapsed < 9)
            bot.Fly(Roofs);
        else if (bot.Mode == CharacterMode.Fly)
            bot.Press(Key.F, every: 1);
    }
}
