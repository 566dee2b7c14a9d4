using Content.City.Plan;

namespace Bots;

/// <summary>Stands in the middle of a lane and lets them honk, then walks along it.</summary>
public sealed class Jaywalk : Pastime
{
    StreetPiece? street;

    public override float Longest => 25;

    public override void Play(Bot bot)
    {
        if (street is null)
        {
            street = CityLayout.Streets[bot.Random.Next(CityLayout.Streets.Length)];
            bot.Travel((street.Start + street.End) / 2 + street.Right * (street.Kind.Median + 2.5f) + Vector3.UnitY * 0.3f);
        }
        bot.Look(bot.YawTo(bot.Position - street.Forward));
        if (bot.Elapsed > 18)
            bot.Hold(Key.W);
    }
}
