using Content.City.Plan;

namespace Bots;

/// <summary>Gets to a place as a player does: on foot when it is near, else through the air for as long as his strength lasts.</summary>
public sealed class Traveller
{
    /// <summary>Metres that he walks, that he may climb on foot, and that he keeps above the houses.</summary>
    const float Walk = 45, Step = 3, Clearance = 8;

    /// <summary>Metres from the surface down to the feet of one who can take off.</summary>
    const float Afloat = 1.8f;

    /// <summary>Metres up to the highest ceiling of a shop.</summary>
    const float Ceiling = 12;

    /// <summary>Metres before the goal at which he comes down.</summary>
    const float Approach = 3, Far = 30;

    /// <summary>Seconds without getting nearer after which he tries the air, and metres that count as nearer on a long way.</summary>
    const float Patience = 5, Progress = 20;

    /// <summary>Seconds for which he then flies back and up.</summary>
    const float BackingOut = 1.5f;

    static readonly int buildings = Layers.Mask(Layers.Climbable);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    readonly Footpath path = new();
    float nearest, since, fliesUntil, backsUntil;
    Vector3 goal;

    static float Strength => ServiceLocator.GetPlayerModel().HeroObject!.Find<EnergyScript>()!.GetCurrentEnergy();

    /// <summary>One frame of the way; answers whether he is there.</summary>
    /// <param name="near">Metres from which he has arrived.</param>
    public bool GoTo(Bot bot, Vector3 place, float near = 1)
    {
        var way = place - bot.Position;
        var distance = Maths.Flat(way).Length();
        if (distance < near && MathF.Abs(way.Y) < Step && bot.Mode != CharacterMode.Fly)
            return true;
        Watch(bot, place, way.Length());
        if (bot.Mode == CharacterMode.Fly && bot.Elapsed < backsUntil)
        {
            // Something juts out above him.
            bot.Look(bot.YawTo(place), pitch: 0);
            bot.Hold(Key.S);
            bot.Hold(Key.Space);
        }
        else if (bot.Mode == CharacterMode.Fly)
            Fly(bot, place, distance);
        else if (bot.Mode == CharacterMode.Swim && bot.Position.Y < CityPlan.SeaLevel - Afloat)
            bot.Hold(Key.Space);
        else if (bot.Mode == CharacterMode.Climb && (way.Y < Step || Strength > 0.5f))
            // Off the wall, out from under whatever juts out there.
            bot.Press(Key.Space, every: 1);
        else if (Strength > 0.5f && (distance > Walk || way.Y > Step || bot.Elapsed < fliesUntil || bot.Mode == CharacterMode.Swim)
            && !IsIndoors(bot))
            bot.Press(Key.F, every: 1);
        else
            Go(bot, place, distance);
        return false;
    }

    /// <summary>Out through the door first.</summary>
    static bool IsIndoors(Bot bot) =>
        PhysicsQuery.Ray(bot.Position + Vector3.UnitY * 2, Vector3.UnitY, out _, Ceiling, buildings, Triggers.Ignore);

    void Watch(Bot bot, Vector3 place, float away)
    {
        if (Vector3.Distance(place, goal) > Walk || away < MathF.Max(nearest * 0.8f, nearest - Progress))
            (goal, nearest, since) = (place, away, bot.Elapsed);
        if (bot.Elapsed - since <= Patience)
            return;
        (nearest, since, fliesUntil) = (away, bot.Elapsed, bot.Elapsed + Patience);
        if (away < Walk || bot.Hero.Rigidbody!.Velocity.Length() < 1)
            backsUntil = bot.Elapsed + BackingOut;
    }

    void Go(Bot bot, Vector3 place, float distance)
    {
        // From a roof he simply walks off.
        var corner = bot.Position.Y > place.Y + Step ? place : path.NextCorner(bot.Position, place);
        bot.Look(bot.YawTo(corner));
        // Whoever runs in circles round a thing never gets it.
        if (MathF.Abs(Maths.DeltaAngle(World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles.Y, bot.YawTo(corner))) < 40)
            bot.Hold(Key.W);
        // For the way up he saves his strength.
        if (distance > 8 && (Strength > 0.6f || distance < Walk && place.Y < bot.Position.Y + Step))
            bot.Hold(Key.LeftShift);
    }

    /// <summary>Over whatever stands in between, and down where nothing does any more.</summary>
    static void Fly(Bot bot, Vector3 place, float distance)
    {
        var (here, height) = (bot.Position, bot.Position.Y - place.Y);
        // Above cars and benches.
        if (distance > Far && height < Clearance)
            bot.Hold(Key.Space);
        if (distance < Approach)
        {
            bot.Look(bot.YawTo(place), pitch: 60);
            bot.Hold(Key.C);
            return;
        }
        var sight = here + Vector3.UnitY;
        var isFree = !PhysicsQuery.SphereCast(sight, 1, Vector3.Normalize(place + Vector3.UnitY * 2 - sight), out _,
            MathF.Max(0, Vector3.Distance(sight, place) - 4), walls, Triggers.Ignore);
        if (isFree)
        {
            bot.Look(bot.YawTo(place), MathF.Atan2(height - 1, distance) * Maths.RadiansToDegrees);
            bot.Hold(Key.W);
            return;
        }
        var ahead = Maths.SafeNormalize(Maths.Flat(place - here));
        var isBlocked = PhysicsQuery.SphereCast(sight - Vector3.UnitY * Clearance / 2, 1, ahead, out var wall, MathF.Min(distance, 40),
            walls, Triggers.Ignore);
        bot.Look(bot.YawTo(place), pitch: isBlocked ? -50 : 0);
        if (isBlocked)
            bot.Hold(Key.Space);
        // Whoever touches a wall clings to it.
        if (!isBlocked || wall.Distance > Clearance)
            bot.Hold(Key.W);
    }
}
