/*
 * Checks that a vehicle left in the city is found again after a visit to the loot scene. The steps
 * break a random item, put a car or bike in its place, mount it and note how it stands, then go
 * away, return and compare. His death, or the loss of the vehicle before the trip, ends the errand
 * early.
 */
namespace Bots;

/// <summary>Drives something down, parks where it stood, looks at his treasures, and wants his car back as he left it.</summary>
public sealed class Parking : Errand
{
    /// <summary>Metres, and of a vehicle's upright, that nobody notices.</summary>
    const float Nudge = 0.5f, Tilt = 0.1f;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var things = World.FindAll<BreakableItem>();
        var thing = things[bot.Random.Next(things.Count)];
        // Read before the item is destroyed: place and yaw serve the vehicle, the name only the
        // complaint.
        var (name, place, yaw) = (thing.Object.Name, thing.Transform.Position, thing.Transform.EulerAngles.Y);
        bot.Travel(place + new Vector3(2, 0.5f, 0));
        thing.DestroyByForce(Vector3.UnitY * 300, 0);
        yield return 0.5f;
        var kind = bot.AnyKind(static kind => kind.type is VehicleType.Car or VehicleType.Bike);
        if (bot.IsDead)
            yield break;
        var car = bot.Bring(kind, place, yaw);
        bot.Mount(car);
        yield return 2;
        if (bot.Random.Next(2) == 0)
        {
            bot.Tap(Key.E);
            yield return 2;
        }
        if (!car.Exists() || car.Find<Health>()!.Dead())
            yield break;
        var (stood, upright, deaths) = (car.Transform.Position, car.Transform.Up.Y, bot.Deaths + bot.Arrests);
        foreach (var wait in Go(bot, SceneNames.LootScene, () => Press(bot, Key.L, Key.Enter)).Concat(Press(bot, Key.Escape))
            .Concat(Arrive(bot, SceneNames.GameScene)))
            yield return wait;
        // The trip loads other scenes, so the vehicle is looked up again by its kind and the
        // nearest one taken, instead of relying on car.
        var found = World.FindAll<VehicleComponents>().Where(one => one.Settings?.ID == kind.ID)
            .MinBy(one => Vector3.Distance(one.Transform.Position, stood)).OrNull()?.Transform;
        // A death or arrest since the note voids the comparison. Otherwise a shift of 0.4 m
        // passes, while 0.6 m, or no such vehicle at all, is reported.
        if (bot.Deaths + bot.Arrests == deaths
            && (!found.Exists() || Vector3.Distance(found.Position, stood) > Nudge || MathF.Abs(found.Up.Y - upright) > Tilt))
            bot.Complain($"left his {kind.ID} at {stood:0.0}, {upright:0.00} upright, where a {name} had stood, and finds it at "
                + $"{(found.Exists() ? $"{found.Position:0.0}, {found.Up.Y:0.00} upright" : "no place")}");
    }
}
