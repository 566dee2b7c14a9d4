namespace Bots;

/// <summary>Stops any vehicle that somebody drives, be it a bus, a police car or a motorbike,
/// throws him out and drives on without care.</summary>
public class Joyride : Ride
{
    /// <summary>Metres before it at which he steps into its way.</summary>
    const float Ahead = 7;

    SceneObject? wish;

    public override float Longest => 35;

    protected override SceneObject? Choose(Bot bot)
    {
        if (wish.Exists() && Suits(wish))
            return wish;
        wish = bot.Any(Tags.Vehicle, Suits);
        if (wish.Exists())
            bot.Travel(wish.Transform.Position + wish.Transform.Forward * Ahead + Vector3.UnitY * 0.5f);
        return wish;
    }

    protected virtual bool Suits(SceneObject vehicle) =>
        vehicle.TryFind(out VehicleComponents? hub) && hub.type is VehicleType.Car or VehicleType.Bike
        && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player;
}
