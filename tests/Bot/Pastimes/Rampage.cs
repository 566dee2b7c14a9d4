namespace Bots;

/// <summary>Fires at everybody until tanks come for him, and then at them.</summary>
public sealed class Rampage : Pastime
{
    /// <summary>Metres to whom it is worth running.</summary>
    const float Range = 25;

    readonly Arsenal guns = new();

    public override float Longest => 60;

    public override void Play(Bot bot)
    {
        guns.Play(bot);
        var prey = bot.Nearest(Tags.Vehicle, IsTank).OrNull() ?? bot.NearestPerson().OrNull();
        if (!prey.Exists())
            return;
        bot.Look(bot.YawTo(prey.Transform.Position), pitch: 4);
        if (bot.Away(prey) > Range)
            bot.Hold(Key.LeftShift);
    }

    static bool IsTank(SceneObject vehicle) => vehicle.Find<VehicleComponents>().OrNull()?.type == VehicleType.Tank
        && vehicle.Find<Health>().OrNull()?.Dead() == false;
}
