namespace Bots;

/// <summary>Takes off, flies down a long street, again and again as his strength returns, until he
/// is out of town, and keeps quiet there.</summary>
public sealed class Vanish : Pastime
{
    /// <summary>Metres, seconds, and the yaw of a street that leads out of the city from where the hero begins.</summary>
    const float Roofs = 45, Flight = 30, WayOut = 90;

    public override float Longest => 90;

    public override void Play(Bot bot)
    {
        bot.Look(WayOut, pitch: 0);
        var flies = bot.Mode == CharacterMode.Fly;
        if (bot.Elapsed > Flight)
        {
            if (flies)
                bot.Press(Key.F, every: 1);
            return;
        }
        if (flies && bot.Position.Y < Roofs)
            bot.Hold(Key.Space);
        else if (!flies && bot.Mode != CharacterMode.Glide)
            bot.Press(Key.F, every: 4);
        bot.Hold(Key.W);
        bot.Hold(Key.LeftShift);
    }
}
