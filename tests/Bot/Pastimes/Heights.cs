using Content.City.Plan;

namespace Bots;

/// <summary>Climbs a building, crosses its roof and drops down on the other side.</summary>
public sealed class Heights : Pastime
{
    Frontage? front;

    public override float Longest => 35;

    public override void Play(Bot bot)
    {
        if (front is null)
        {
            var lot = CityLayout.Lots[bot.Random.Next(CityLayout.Lots.Length)];
            front = lot.Ground;
            bot.Travel(lot.Ground.Point(0, lot.Forecourt - 1.2f, 0.5f));
        }
        bot.Look(front.Value.Yaw, pitch: -10);
        bot.Hold(Key.W);
        if (bot.Elapsed > 3)
            bot.Hold(Key.LeftShift);
    }
}
