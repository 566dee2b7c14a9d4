/*
 * Fights for the first twenty seconds, preferring a living policeman to the nearest person, then
 * boards a waiting car with Ride's helpers and presses nothing more once inside.
 */
namespace Bots;

/// <summary>Picks a fight with the police, then sits in a car and lets them come.</summary>
public sealed class Outlaw : Pastime
{
    const float Fight = 20;

    /// <summary>
    /// Minus one until the first Play stores the bot's count, so IsOver holds only after that count
    /// has grown during this pastime.
    /// </summary>
    int returns = -1;

    public override bool IsOnWheels => true;

    public override float Longest => 50;

    public override bool IsOver(Bot bot) => returns >= 0 && bot.Returns > returns;

    public override void Play(Bot bot)
    {
        if (returns < 0)
            returns = bot.Returns;
        if (bot.Elapsed < Fight)
            bot.Fight((bot.Nearest(Tags.Enemy, IsOfficer).OrNull() ?? bot.NearestPerson()).OrNull());
        else if (!bot.IsRiding)
            Ride.GetInto(bot, bot.Nearest(Tags.Vehicle, Ride.IsWaiting));
    }

    static bool IsOfficer(SceneObject person) => !person.Parent.Exists() && person.TryFind(out Resetor? resetor)
        && ServiceLocator.Get<EnemyPooler>().OrNull()?.TryGetHumanType(resetor, out var type) == true && type == EnemyType.Police
        && person.Find<Health>().OrNull()?.Dead() == false;
}
