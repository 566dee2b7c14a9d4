using App.Vehicles;

namespace Bots;

/// <summary>Rides on the roof of the train and tries to break it with all weapons and burning eyes, and in the end it breaks.</summary>
public sealed class Derailment : Pastime
{
    /// <summary>Metres: to its roof, and from where on he climbs up again.</summary>
    const float Roof = 4.2f, FarAway = 30;

    /// <summary>Seconds after which fate helps, and for which his eyes burn or his guns fire.</summary>
    const float Mercy = 20, Turn = 4;

    readonly Arsenal guns = new();

    public override float Longest => 25;

    public override void Play(Bot bot)
    {
        var car = World.Find<SplineTrainManager>()!.Cars[1];
        if (bot.Away(car.WagonObject) > FarAway)
            bot.Travel(car.WagonObject.Transform.Position + Vector3.UnitY * Roof);
        if (bot.Elapsed % (Turn * 2) < Turn)
            bot.Hold(Key.MouseRight);
        else
            guns.Play(bot);
        bot.Look(bot.Elapsed * 30, pitch: 50);
        if (bot.Elapsed > Mercy)
            car.Health.Kill(DamageTypes.Explosion, killer: null);
    }
}
