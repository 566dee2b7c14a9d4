/*
 * Takes the first garage through storing, choosing, withdrawing and driving, and checks that no
 * vehicle gets lost or doubled on the way. Save holds the IDs of the vehicles and
 * Garage.StoredVehicles their settings, so a test that writes IDs calls LoadStoredVehicles before
 * using the garage. PrepareVehicleWithdraw names what is to come out, and SpawnVehicles puts it
 * inside. Distances are measured along the garage's own Z axis: At counts metres behind the door,
 * while Stand and Away count metres before it.
 */
using App.AI;
using App.Garages;
using App.Vehicles;
using Content.City.Plan;

namespace Game.Tests.Shops;

/// <summary>The first garage of the city, without anybody around.</summary>
public sealed class GarageTests : GameTest
{
    public GarageTests() => LoadQuietCity();

    /// <summary>
    /// Looked up anew at each use, because LoadQuietCity builds the city again and a reference from
    /// before would point at the old one.
    /// </summary>
    static GarageManager Garage => World.FindAll<GarageManager>().Find(garage => garage.garageNum == 0)!;

    static GarageDoors Door => Garage.FindBelow<GarageDoors>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    [Fact]
    public void What_is_left_inside_is_kept_when_the_hero_has_gone_and_comes_out_again_after_a_restart()
    {
        Stand(5);
        Garage.StartDeposit();
        RunUntil(() => Door.State == GarageDoorsState.Opened);
        var car = Park("saloon", inside: 5);
        // Only 0.2 m behind the door line, yet it must be stored like the saloon, which stands 5 m
        // inside.
        var half = Park("motorbike", inside: 0.2f);
        var kept = new List<VehicleComponents>();
        Garage.VehicleGaraged += kept.Add;
        // At 15 m the hero is still near enough for the door to stay open; only at 30 m does it
        // close.
        Stand(15);
        Run(1);
        Assert.Equal(GarageDoorsState.Opened, Door.State);
        Stand(30);
        RunUntil(() => Door.State == GarageDoorsState.Closed);
        Run(0.1f);
        // Closing announces each vehicle once through VehicleGaraged and removes its object from
        // the city.
        Assert.Equal(2, kept.Count);
        Assert.False(car.Exists() || half.Exists());

        // Loading the city again stands for a restart: only what was saved comes back.
        LoadQuietCity();
        // Sorted, because the order in which the two were stored does not matter.
        Assert.Equal(["motorbike", "saloon"], Save.GetGarageSave(0)!.Vehicles.Order());
        var cars = Garage.StoredVehicles.Find(vehicle => vehicle.ID == "saloon")!;
        Garage.PrepareVehicleWithdraw(cars);
        Garage.SpawnVehicles();
        Run(0.5f);
        // Exactly one vehicle inside may have these settings, and it must wear the first of its
        // paints.
        var paint = Assert.Single(Inside(), vehicle => vehicle.Settings == cars).Find<VehiclePaint>()!;
        Assert.Equal(paint.paints[0], paint.painted[0].materials[0]);
        // What has been spawned leaves the list in Save at once, even while it still stands
        // inside.
        Assert.Equal(["motorbike"], Save.GetGarageSave(0)!.Vehicles);

        // The player leaves before the door has closed.
        Stand(5);
        Run(1);
        LoadQuietCity();
        // The saloon was still inside when the city was left, so it counts as stored again.
        Assert.Equal(["motorbike", "saloon"], Save.GetGarageSave(0)!.Vehicles.Order());
        Assert.Empty(Log.Errors);
    }

    /// <summary>The program may end at any moment without a last word.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_vehicle_stays_the_players_once_until_it_has_left_its_garage(bool cameOutOfABox)
    {
        Stand(4);
        if (cameOutOfABox)
            OwnedItemsManager.Instance.AddSharedVehicleID("saloon");
        else
            Save.GetGarageSave(0)!.AddVehicleID("saloon");
        Garage.LoadStoredVehicles();
        Garage.PrepareVehicleWithdraw(Garage.StoredVehicles[0]);
        Garage.SpawnVehicles();
        // Kept reads a new SaveEntities, which is what a restart would find. Unlike the list in
        // Save, it must still name the car while this stands in the garage.
        Assert.Equal(["saloon"], Kept());
        Run(1);
        Assert.Equal(["saloon"], Kept());

        // Sets the car 12 m before the door. Only now has it left the garage, and the record must
        // let it go.
        Inside().Single().Transform.Position = At(-12);
        Run(1);
        Assert.Empty(Kept());

        static IEnumerable<string> Kept()
        {
            var kept = new SaveEntities().PlayerSave;
            // Joins the vehicles of all garages with the shared ones and removes no doubles, so a
            // saloon noted in both places would appear twice and fail the test.
            return kept.garages.SelectMany(static garage => garage.Vehicles)
                .Concat(kept.ownedItemsSaveEntity.Record.vehiclesSaveData.sharedVehicleIDs);
        }
    }

    [Fact]
    public void The_key_opens_an_empty_garage_and_asks_before_a_full_one_and_nothing_comes_out_twice()
    {
        Stand(3);
        Run(0.3f);
        // With nothing stored, E opens the door without a question, and a second E closes it.
        Hands.Tap(Key.E);
        RunUntil(() => Door.State == GarageDoorsState.Opened);
        Hands.Tap(Key.E);
        RunUntil(() => Door.State == GarageDoorsState.Closed);

        // With a taxi stored, the same key must bring the offer instead.
        Save.GetGarageSave(0)!.AddVehicleID("taxi");
        Garage.LoadStoredVehicles();
        Hands.Tap(Key.E);
        Run(0.1f);
        var views = World.Find<ViewsManager>()!;
        Assert.Equal(PanelType.GarageOffer, views.GetActiveView()!.GetViewType());
        // Looked at twice, and taken out once.
        for (var visit = 0; visit < 2; visit++)
        {
            // Calls what the view's button would call. The second visit must again find one row,
            // already chosen, and not a second taxi.
            World.Find<GarageOfferView>()!.Withdraw!();
            Run(0.1f);
            Assert.True(Assert.Single(World.Find<GarageWithdrawView>()!.Data).IsSelected);
            if (visit == 0)
                World.Find<GarageWithdrawView>()!.Close!();
            Run(0.1f);
        }
        // It is chosen already, and so are the keys to it.
        Hands.Tap(Key.Enter);
        Run(1);
        Assert.Equal(PanelType.Game, views.GetActiveView()!.GetViewType());
        // One taxi inside and none left in the list: looking twice has not taken it out twice.
        Assert.Single(Inside());
        Assert.Empty(Save.GetGarageSave(0)!.Vehicles);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_chooses_one_of_several_vehicles_takes_it_out_with_the_same_key()
    {
        Save.GetGarageSave(0)!.Vehicles.AddRange(["saloon", "taxi"]);
        Garage.LoadStoredVehicles();
        World.Find<ViewsManager>()!.ShowView(PanelType.GarageWithdraw, Garage);
        Run(0.5f);
        // The first Enter chooses the row and the second takes it out; the other vehicle stays
        // stored.
        Press(0.3f, Key.Enter, Key.Enter);
        Assert.Single(Inside());
    }

    [Fact]
    public void Only_as_many_can_be_chosen_as_find_a_place_and_large_ones_need_the_large_one()
    {
        Save.GetGarageSave(0)!.Vehicles.AddRange(["saloon", "taxi", "van", "bus", "hatchback"]);
        Garage.LoadStoredVehicles();
        World.Find<ViewsManager>()!.ShowView(PanelType.GarageWithdraw, Garage);
        Run(0.1f);
        var view = World.Find<GarageWithdrawView>()!;
        // Searches view.Data at each call, so the checks see the rows as they are after the latest
        // choice.
        GarageWithdrawViewController.ItemData Row(string id) => view.Data.Find(item => item.Settings.ID == id)!;

        Assert.DoesNotContain(view.Data, item => item.IsDisabled || item.IsSelected);
        view.ItemSelected!(Row("van"));
        // The van takes the one place for large vehicles, so the bus can no longer be chosen.
        Assert.True(Row("bus").IsDisabled);
        view.ItemSelected!(Row("saloon"));
        view.ItemSelected!(Row("taxi"));
        // Van, saloon and taxi fill three places, so nothing is left for the hatchback either.
        Assert.True(Row("hatchback").IsDisabled);
        // Choosing a chosen row again gives it up. With only the saloon and the taxi left, there
        // is room for another vehicle, large or not.
        view.ItemSelected!(Row("van"));
        Assert.False(Row("hatchback").IsDisabled || Row("bus").IsDisabled);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("bus")]
    public void Whoever_holds_the_key_drives_out_and_back_in_through_a_door_that_makes_way(string id)
    {
        Stand(3);
        Save.GetGarageSave(0)!.AddVehicleID(id);
        Garage.LoadStoredVehicles();
        Garage.PrepareVehicleWithdraw(Garage.StoredVehicles[0]);
        Garage.SpawnVehicles();
        Run(2);
        var car = Assert.Single(Inside());
        ServiceLocator.GetPlayerModel().HeroObject!.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        Hands.Hold(Key.W);
        // Away grows before the door and is negative behind it: the car must get 7 m out, and then
        // 4 m back in.
        RunUntil(() => Away(car) > 7);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        RunUntil(() => Away(car) < -4);
        Hands.Release(Key.S);
        // The door must still be open with the car inside, since the hero is sitting in it.
        Assert.Equal(GarageDoorsState.Opened, Door.State);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_door_opens_for_a_car_that_stood_before_it_as_soon_as_the_hero_sits_at_its_wheel()
    {
        var car = Park("saloon", inside: -4).Find<VehicleComponents>()!;
        Run(1);
        // An empty car before the door does not open it; the driver makes the difference.
        Assert.Equal(GarageDoorsState.Closed, Door.State);
        ServiceLocator.GetPlayerModel().HeroObject!.Find<CarDriver>()!.RunDirectlySitting(car);
        RunUntil(() => Door.State == GarageDoorsState.Opened);
    }

    [Fact]
    public void While_the_hero_gets_into_a_car_it_is_neither_stored_nor_towed_away()
    {
        // The door's position is noted while it is closed, so that the test can tell later when it
        // is nearly shut.
        var (shut, hero) = (Door.Transform.Position, ServiceLocator.GetPlayerModel().HeroObject!);
        Stand(5);
        Garage.StartDeposit();
        RunUntil(() => Door.State == GarageDoorsState.Opened);
        var car = Park("saloon", inside: -1.5f).Find<VehicleComponents>()!;
        Run(1);
        // Right at the handle, so that he begins to get in without a walk.
        hero.Transform.Position = car.handleTrigger!.Position;
        Run(0.5f);
        Door.Close();
        // He starts only when the door is within 0.3 m of its closed position, so that it shuts
        // while he is still getting in, which is when the garage could store the car.
        RunUntil(() => Vector3.Distance(Door.Transform.Position, shut) < 0.3f);
        hero.Find<CarDriver>()!.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        RunUntil(() => Door.State == GarageDoorsState.Closed);
        car.Find<DestroyGameObject>()!.Remove();
        // Shows that the removal above came while the car had no driver yet, so it could not be
        // spared on his account.
        Assert.False(car.Driver.Exists());
        Run(0.1f);
        Assert.True(hero.Exists());
        // He can only become the driver if the car was neither stored nor removed in the meantime.
        RunUntil(() => car.Driver == hero.Transform);
    }

    [Theory]
    [InlineData("van")]
    [InlineData("bus")]
    [InlineData("bicycle")]
    public void Every_garage_gives_back_what_fits_through_its_door(string id)
    {
        var vehicle = SettingsManager.VehicleSettings[id]!;
        // Asks all garages of the city, not only the first.
        Assert.All(World.FindAll<GarageManager>(), garage => Assert.True(garage.CanWithdrawVehicle(vehicle)));
    }

    [Fact]
    public void Every_vehicle_that_can_be_driven_stands_in_the_catalogue()
    {
        // A vehicle counts as one that can be driven if it has a handle trigger. Garages keep
        // vehicles by ID, so one without settings could not be brought back.
        foreach (var template in Resources.LoadAll<SceneObject>("Vehicles"))
            if (template.TryFind(out VehicleComponents? vehicle) && vehicle.handleTrigger.Exists())
                Assert.True(vehicle.GetSettings() is not null, $"A garage would lose '{template.Name}'.");
    }

    [Fact]
    public void Whoever_runs_at_a_wall_inside_stays_on_the_floor()
    {
        var hero = World.FindByTag(Tags.Player)!;
        // Five metres inside and turned by 90 degrees, so that he runs at a side wall and not at
        // the door.
        hero.Transform.SetPose(At(5), Garage.Transform.Rotation * Maths.Euler(0, 90));
        World.Find<CameraRigController>()!.LookAhead(hero.Transform);
        Run(0.4f);
        Hands.Hold(Key.W);
        Run(3);
        // Measured from the garage's own height. He starts 0.2 m above it, so climbing the wall or
        // sinking through the floor would leave this range.
        Assert.InRange(hero.Transform.Position.Y - Garage.Transform.Position.Y, -0.1f, 0.3f);
    }

    static IEnumerable<VehicleComponents> Inside() => Garage.FindBelow<GarageInterior>()!.FindVehicles();

    /// <summary>In metres behind the door, or before it.</summary>
    static Vector3 At(float inside) => Garage.Transform.TransformPoint(new(0, 0.2f, inside));

    /// <summary>
    /// Turns the sign: Stand(5) is At(-5), five metres before the door.
    /// </summary>
    static void Stand(float away) => ServiceLocator.GetPlayerModel().Transform!.Position = At(-away);

    /// <summary>
    /// The inverse of At: a car at Z -7 in the garage's own coordinates is 7 m away.
    /// </summary>
    static float Away(VehicleComponents car) => -Garage.Transform.InverseTransformPoint(car.Transform.Position).Z;

    static SceneObject Park(string id, float inside) =>
        World.Find<PrefabsManager>()!.GetVehicle(id)!.Instantiate(At(inside), Garage.Transform.Rotation);
}
