namespace Bots;

/// <summary>Takes a vehicle out of a garage, drives it out, or only half, and goes elsewhere. It is still his, and only once.</summary>
public sealed class Valet : Errand
{
    /// <summary>Seconds at the wheel at most, and until a door has closed behind him.</summary>
    const float LongestDrive = 4, Closing = 12;

    /// <summary>Metres before the door within which a vehicle is left, from where on it closes, and over all hills there.</summary>
    const float Forecourt = 30, FarAway = 40, Hill = 12;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var garages = World.FindAll<GarageManager>().Where(static garage => !garage.isDisabled).ToArray();
        var garage = garages[bot.Random.Next(garages.Length)];
        var (number, door) = (garage.garageNum, garage.Transform.Position);
        var kind = bot.AnyKind(garage.CanWithdrawVehicle);
        bot.Travel(garage.Transform.TransformPoint(new(0, 0.2f, -3)));
        yield return 1;
        Save.GetGarageSave(number)!.AddVehicleID(kind.ID);
        garage.LoadStoredVehicles();
        garage.PrepareVehicleWithdraw(kind);
        garage.SpawnVehicles();
        bot.Travel(bot.Position);
        var kept = CountKept(kind.ID);
        yield return 2;
        var vehicle = garage.FindBelow<GarageInterior>()!.FindVehicles().FirstOrDefault(one => one.Settings == kind);
        if (!vehicle.Exists() || bot.IsDead)
            yield break;
        bot.Mount(vehicle.Object);
        for (var until = bot.Elapsed + bot.Random.NextSingle() * LongestDrive; bot.Elapsed < until;)
        {
            bot.Hold(Key.W);
            yield return Time.PhysicsStep;
        }
        if (bot.Random.Next(2) == 0)
        {
            bot.Tap(Key.E);
            yield return 2;
        }
        var deaths = bot.Deaths + bot.Arrests;
        if (bot.Random.Next(2) == 0)
            foreach (var wait in Go(bot, SceneNames.LootScene, () => Press(bot, Key.L, Key.Enter)).Concat(Press(bot, Key.Escape))
                .Concat(Arrive(bot, SceneNames.GameScene)))
                yield return wait;
        else if (!bot.IsRiding)
        {
            bot.Travel(garage.Transform.TransformPoint(new(0, Hill, -FarAway)));
            yield return Closing;
        }
        var isOut = World.FindAll<VehicleComponents>().Exists(one =>
            one.Settings?.ID == kind.ID && Vector3.Distance(one.Transform.Position, door) < Forecourt);
        if (CountKept(kind.ID) > kept == isOut && bot.Deaths + bot.Arrests == deaths)
            bot.Complain($"took a {kind.ID} out of garage {number} at {door:0} and {(isOut ? "has it twice" : "has lost it")}");
    }

    static int CountKept(string id) => Save.garages.Sum(garage => garage.Vehicles.Count(one => one == id))
        + Save.ownedItemsSaveEntity.Record.vehiclesSaveData.sharedVehicleIDs.Count(one => one == id);
}
