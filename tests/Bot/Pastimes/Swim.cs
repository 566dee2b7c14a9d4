using Content.City.Plan;

namespace Bots;

/// <summary>Takes the bus to the beach, runs into the sea, swims and dives.</summary>
public sealed class Swim : Pastime
{
    const float South = 180;

    static readonly Vector3 beach = new(CityLayout.Place(PlaceKind.HeroStart).Position.X, 1, 215);

    bool hasArrived;

    public override float Longest => 16;

    public override void Play(Bot bot)
    {
        if (!hasArrived)
            bot.Travel(beach);
        hasArrived = true;
        var isWet = bot.Mode == CharacterMode.Swim;
        bot.Look(isWet ? South + 60 * MathF.Sin(bot.Elapsed / 2) : South, isWet ? 30 * MathF.Sin(bot.Elapsed) : 5);
        bot.Hold(Key.W);
    }
}
