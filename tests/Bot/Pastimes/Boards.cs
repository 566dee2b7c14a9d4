using Content.City.Plan;

namespace Bots;

/// <summary>Takes one of the rides that stand about at the park gate: a motorbike, a bicycle, a gyroboard or a skateboard.</summary>
public sealed class Boards : Pastime
{
    static readonly string[] tags = [Tags.Vehicle, Tags.Bicycle, Tags.Gyroboard, Tags.Skateboard];

    string? tag;

    /// <summary>He first gets off what he already rides, or wants to: on the way to its door nobody is suddenly at the gate.</summary>
    public override bool IsOnWheels => tag is not null;

    public override float Longest => 25;

    public override void Play(Bot bot)
    {
        if (tag is null)
        {
            tag = tags[bot.Random.Next(tags.Length)];
            bot.Travel(CityLayout.Place(PlaceKind.HeroStart).Position + Vector3.UnitY * 0.5f);
        }
        if (!bot.IsRiding)
        {
            Ride.GetInto(bot,
                bot.Nearest(tag, static ride => ride.Find<VehicleComponents>().OrNull() is { type: not VehicleType.Car, Driver: null }));
            return;
        }
        bot.Hold(Key.W);
        if (bot.Elapsed % 5 > 3.5f)
            bot.Hold(Key.A);
        bot.Press(Key.Space, every: 3);
        if (bot.Elapsed > Longest - 4)
            bot.Press(Key.E, every: 1.5f);
    }
}
