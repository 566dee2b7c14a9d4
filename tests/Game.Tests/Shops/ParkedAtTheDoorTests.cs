/*
 * Sets vehicles down right beside a garage, a shop or the loot boxes and checks that the one key
 * picks what the hero stands before and looks at. Park makes a vehicle from its prefab, while
 * StandBefore and Stand place the hero, turn the camera with him and let a second pass before a
 * key is tapped. The constructor loads the city and cancels the pending calls of FirstErrand.
 */
using App.Garages;
using App.Vehicles;
using Content.City.Plan;

namespace Game.Tests.Shops;

/// <summary>One key is for vehicles, for garages and for shops, and whoever comes by car leaves it at the door.</summary>
public sealed class ParkedAtTheDoorTests : GameTest
{
    public ParkedAtTheDoorTests()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
    }

    static SceneObject Hero => World.FindByTag(Tags.Player)!;

    [Fact]
    public void Whoever_comes_back_to_his_car_before_a_garage_that_keeps_another_one_gets_in_at_its_door_and_to_the_garage_before_it()
    {
        var garage = World.FindAll<GarageManager>().Find(garage => garage.garageNum == 0)!;
        // The garage must have something of its own to offer, or the key would have no second
        // meaning here. The saloon outside is not part of that save.
        World.Find<SaveEntities>()!.PlayerSave.GetGarageSave(0)!.AddVehicleID("taxi");
        garage.LoadStoredVehicles();
        var car = Park("saloon", garage.Transform.TransformPoint(new(0, 0.2f, -3.2f)), garage.Transform.Rotation);

        // Nearer to the garage than the car and a little to the side, so the first tap should open
        // the offer and not the car door.
        Stand(garage.Transform.TransformPoint(new(1.6f, 0.2f, -1)), garage.Transform.Rotation);
        Hands.Tap(Key.E);
        RunUntil(static () => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GarageOffer));
        Hands.Tap(Key.Escape);
        Run(1);

        StandBefore(car);
        Hands.Tap(Key.E);
        Run(5);
        Assert.Equal(Hero.Transform, car.Driver);
    }

    [Fact]
    public void Whoever_steps_out_of_a_shop_to_his_motorbike_at_the_door_gets_on()
    {
        var (shop, zone) = (CityLayout.Place(PlaceKind.ClothesShop), World.Find<App.Clothing.ClothesShoppingZone>()!);
        // The middle of the shop's own zone, so that both the shop and the motorbike lie within
        // reach of the key.
        var pavement = zone.Find<Collider>()!.Bounds.Center with { Y = 0.3f };
        var bike = Park("motorbike", pavement, Maths.Euler(0, shop.Yaw - 90));

        StandBefore(bike);
        // Makes sure that the shop really competes for the key; outside the zone, getting on would
        // prove nothing.
        Assert.True(zone.IsPlayerIn);
        Hands.Tap(Key.E);
        Run(5);
        Assert.Equal(Hero.Transform, bike.Driver);
    }

    [Fact]
    public void Whoever_has_parked_right_before_the_boxes_does_not_stand_in_his_car_when_he_looks_at_them()
    {
        var stall = World.Find<GameLootShopManager>()!.Transform;
        var car = Park("saloon", stall.TransformPoint(new(0, 0.2f, -2.1f)), stall.Rotation * Maths.Euler(0, 80));
        Stand(stall.TransformPoint(new(0.5f, 0.1f, -0.4f)), stall.Rotation);
        Hands.Tap(Key.E);
        RunUntil(static () => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.LootShop));
        Run(1);
        var touched = new Collider[8];
        // A small sphere one unit above his feet finds what he is standing in. Only the first
        // count entries of the array are filled, hence the Take below.
        var count = PhysicsQuery.OverlapSphere(Hero.Transform.Position + Vector3.UnitY, 0.1f, touched, triggers: Triggers.Ignore);
        Assert.DoesNotContain(touched.Take(count), part => part.Object.IsBelow(car.Object));
    }

    /// <summary>Past the mirror and through the clothes on their rails.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_drives_over_the_carpet_of_the_clothes_shop_gets_through_and_the_patterns_for_tattoos_still_hang(int side)
    {
        var shop = CityLayout.Place(PlaceKind.ClothesShop);
        // Side 1 starts 7 units to one side of the shop and drives towards the other; side -1
        // mirrors both the start and the heading.
        var (turn, along) = (Maths.Euler(0, shop.Yaw), Maths.Euler(0, shop.Yaw + 90 * side));
        var patterns = World.Find<App.Clothing.RenderTextureCombiner>()!;
        var car = Park("pickup", shop.Position + Vector3.Transform(new(-7 * side, 0.2f, 1.7f), turn), along);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        // Starts at speed, so that two seconds suffice to cross the shop.
        car.Find<Body>()!.Velocity = car.Transform.Forward * 11;
        Hands.Hold(Key.W);
        Run(2);
        // Measures how far the car has come past the shop's centre along its heading. It starts at
        // about -7, so reaching 3 means some 10 units driven through the shop.
        Assert.InRange(Vector3.Dot(car.Transform.Position - shop.Position, car.Transform.Forward), 3, 100);
        // An upward axis with Y above 0.99 allows a tilt of roughly 8 degrees, so patterns that
        // were knocked over would fail.
        Assert.True(patterns.IsActiveAndEnabled && patterns.Transform.Up.Y > 0.99f);
    }

    static VehicleComponents Park(string id, Vector3 at, Quaternion turn) =>
        World.Find<PrefabsManager>()!.GetVehicle(id)!.Instantiate(at, turn).Find<VehicleComponents>()!;

    /// <summary>At the side where one gets in, with his eyes on it.</summary>
    static void StandBefore(VehicleComponents vehicle)
    {
        var (body, door) = (vehicle.Transform, vehicle.handleTrigger!.Position);
        // The sign tells on which side of the body the handle lies. With a handle to the left it
        // is -1, so aside points left, and the hero stands half a unit beyond the door looking
        // right. The handle has to be off the middle line, as a sign of 0 gives no direction.
        var aside = body.Right * MathF.Sign(Vector3.Dot(door - body.Position, body.Right));
        Stand(door with { Y = body.Position.Y } + aside * 0.5f, Maths.LookRotation(-aside));
    }

    static void Stand(Vector3 at, Quaternion view)
    {
        Hero.Transform.SetPose(at, view);
        // Turning the hero alone would leave the camera looking elsewhere, so it is brought round
        // behind his new view.
        World.Find<CameraRigController>()!.LookAhead(Hero.Transform);
        Run(1);
    }
}
