using App.Bosses;

namespace Bots;

/// <summary>Walks up to whoever is after him, fires straight ahead and never dodges, as most people do in their first fights.</summary>
public sealed class Stubborn : Pastime
{
    /// <summary>Metres: from which he fires, and from which he steps no nearer, to people and to giants.</summary>
    const float Sight = 30, Near = 6, NearGiant = 14;

    /// <summary>Seconds between two pulls of a trigger, and for which somebody stays angry.</summary>
    const float Finger = 0.3f, Memory = 30;

    readonly Traveller feet = new();
    bool hasRounds = true;

    public GunType Gun { get; init; } = GunType.Pistol;

    /// <summary>Where he goes as long as nobody is there.</summary>
    public Vector3 Goal { get; set; }

    public override float Longest => 900;

    public override void Play(Bot bot)
    {
        if (!hasRounds)
            Box(bot);
        else if (bot.Hero.ShotController!.GetWeapon().OrNull()?.GetGunType() != Gun)
            bot.Press(Key.Tab, every: 0.5f);
        else if ((World.Find<BossManager>().OrNull()?.Boss).OrNull() is { IsAlive: true, Object.Active: true } giant)
            WalkUp(bot, giant.TargetPosition, NearGiant);
        else if (NearestEnemy(bot).OrNull() is not { } enemy)
            feet.GoTo(bot, Goal, 2);
        else if (enemy.Object.Whereabouts + Vector3.UnitY is var chest && IsBehindWall(bot, chest))
            feet.GoTo(bot, enemy.Transform.Position, Near);
        else
            WalkUp(bot, chest, Near);
    }

    /// <summary>Nobody shoots at a house.</summary>
    static bool IsBehindWall(Bot bot, Vector3 chest) => PhysicsQuery.Line(
        bot.Position + Vector3.UnitY * 1.5f, chest, out _, Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground), Triggers.Ignore);

    /// <summary>When the last round is gone: forward, and the attack held.</summary>
    void Box(Bot bot)
    {
        var enemy = (World.Find<BossManager>().OrNull()?.Boss).OrNull() is { IsAlive: true, Object.Active: true } giant
            ? giant.Object : NearestEnemy(bot).OrNull()?.Object;
        if (bot.Hero.ShotController!.GunType != GunType.Unknown)
            bot.Press(Key.Tab, every: 0.5f);
        else if (!enemy.Exists())
            feet.GoTo(bot, Goal, 2);
        else
        {
            var way = enemy.Transform.Position - bot.Position;
            bot.Look(MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees);
            bot.Hold(Key.W);
            bot.Hold(Key.MouseLeft);
        }
    }

    /// <summary>Whoever is sent by an errand, or angry.</summary>
    public static IEnumerable<Health?> Enemies => World.FindAll<AITransitions>()
        .Where(static mind => mind.Blackboard.AssignedObjective.Exists() || mind.AggressionTracker.AttackedRecently(Memory))
        .Select(static mind => mind.ComponentsRoot.Find<Health>()).Where(static enemy => enemy.Exists() && !enemy.Dead());

    static Health? NearestEnemy(Bot bot) =>
        Enemies.Where(enemy => bot.Away(enemy!.Object) < Sight).MinBy(enemy => bot.Away(enemy!.Object));

    void WalkUp(Bot bot, Vector3 at, float near)
    {
        // What the middle of the picture shows is hit.
        var way = at - World.FindByTag(Tags.MainCamera)!.Transform.Position;
        bot.Look(MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees,
            MathF.Atan2(-way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees);
        if (Vector3.Distance(at, bot.Position) > near)
            bot.Hold(Key.W);
        var weapon = bot.Hero.ShotController!.GetWeapon()!;
        hasRounds = weapon.GetAmmo() + weapon.GetAmmoReserve() > 0;
        if (weapon.IsAutomat())
            bot.Hold(Key.MouseLeft);
        else
            bot.Press(Key.MouseLeft, Finger);
    }
}
