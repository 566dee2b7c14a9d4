using App.Spawn;

namespace Bots;

/// <summary>
/// Takes what stands about for whoever finds it: a tank, a mech, a helicopter, an aeroplane or the clown car, and tries all its keys.
/// A tank finds motorbikes, bicycles and boards in its way.
/// </summary>
public sealed class Machinery : Pastime
{
    /// <summary>Metres around its place within which a machine belongs there, and to its door.</summary>
    const float PlaceRadius = 15, AtDoor = 1;

    /// <summary>Seconds until he gives up waiting for one, for which he tries a key, and that he has to land and get out.</summary>
    const float Patience = 20, Try = 1.5f, Landing = 8;

    /// <summary>Seconds between two things in a tank's way, and metres before it and above the ground at which they appear.</summary>
    const float Pause = 4, Ahead = 9, Drop = 2;

    static readonly Key[] keys =
        [Key.MouseLeft, Key.Space, Key.D, Key.MouseRight, Key.A, Key.R, Key.C, Key.Tab, Key.S, Key.Space, Key.MouseLeft];

    Vector3? place;
    SceneObject? machine;
    float nextVictim;

    public override float Longest => 45;

    public override bool IsOnWheels => place is not null;

    public override bool IsOver(Bot bot) => !machine.Exists() && bot.Elapsed > Patience;

    public override void Play(Bot bot)
    {
        if (bot.IsRiding && machine.Exists())
            Drive(bot);
        else if (machine.Exists())
            Board(bot, machine.Find<VehicleComponents>()!.handleTrigger!.Position);
        else if (place is not { } home)
            bot.Travel((place = Choose(bot.Random)).Value + Vector3.UnitY * 6);
        else if ((machine = bot.Nearest(Tags.Vehicle, vehicle => IsAt(vehicle, home))).Exists())
            bot.Travel(machine.Find<VehicleComponents>()!.handleTrigger!.Position);
    }

    static bool IsAt(SceneObject vehicle, Vector3 home) => Vector3.Distance(vehicle.Transform.Position, home) < PlaceRadius;

    static void Board(Bot bot, Vector3 door)
    {
        if (Vector3.Distance(bot.Position, door) > AtDoor)
            bot.GoTo(door);
        else
            bot.Press(Key.E, every: 1);
    }

    static Vector3 Choose(Random random)
    {
        Component[] all = [.. World.FindAll<RandomVehicleSpawnPoint>(), .. World.FindAll<AirplaneSpawner>()];
        return all[random.Next(all.Length)].Transform.Position;
    }

    void Drive(Bot bot)
    {
        if (bot.Elapsed > Longest - Landing)
        {
            bot.Hold(Key.C);
            bot.Press(Key.E, every: 1.5f);
            return;
        }
        if (bot.Elapsed > nextVictim && machine!.Find<VehicleComponents>()!.type == VehicleType.Tank)
        {
            nextVictim = bot.Elapsed + Pause;
            // From above, for the ground may rise there.
            var place = machine.Transform.TransformPoint(new(0, Drop, Ahead));
            bot.Bring(bot.AnyKind(Bot.IsOpen), place, bot.Random.Next(360)).BelongsToTraffic = true;
        }
        bot.Hold(Key.W);
        bot.Hold(keys[(int)(bot.Elapsed / Try) % keys.Length]);
        bot.Look(bot.Elapsed * 12, pitch: 4);
    }
}
