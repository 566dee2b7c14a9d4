namespace Bots;

/// <summary>Takes off, circles between the roofs, lets himself fall and steers his glide.</summary>
public sealed class Flight : Pastime
{
    const float Roofs = 40;

    public override float Longest => 14;

    public override void Play(Bot bot)
    {
        bot.Look(bot.Elapsed * 20, pitch: 5);
        if (bot.Elapsed < 9)
            bot.Fly(Roofs);
        else if (bot.Mode == CharacterMode.Fly)
            bot.Press(Key.F, every: 1);
        else
            bot.Hold(bot.Elapsed < 12 ? Key.W : Key.D);
    }
}
