namespace Bots;

/// <summary>Throws his rope at people and cars, and seizes whoever he gets hold of.</summary>
public sealed class Lasso : Pastime
{
    const float Grip = 3, Throw = 2.5f;

    public override float Longest => 15;

    public override void Play(Bot bot)
    {
        var tag = bot.Elapsed % (Throw * 4) < Throw * 2 ? Tags.Enemy : Tags.Vehicle;
        if (bot.Nearest(tag, static thing => !thing.Parent.Exists()).OrNull() is not { } prey)
            return;
        bot.Look(bot.YawTo(prey.Transform.Position), pitch: 2);
        if (bot.Away(prey) > Grip)
            bot.Press(Key.Q, every: Throw);
        else
            bot.Press(Key.MouseLeft, every: 1.2f);
        if (bot.Elapsed % Throw > 1)
            bot.Hold(Key.W);
    }
}
