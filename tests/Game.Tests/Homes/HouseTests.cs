/*
 * Plays through owning a house in the loaded city: buying, furnishing, walking in, resting, being
 * arrested and looking around inside. House, Save and Player look their objects up on each use, so
 * they stay valid when LoadQuietCity loads the city a second time. Furniture exists only while the
 * hero is near, so tests call ComeHome after buying and before they touch it. Positions are given
 * in the space of the house, room or sign, which keeps them independent of where the city puts it.
 */
using App.Houses;
using Content.City.Buildings.Homes;
using Content.City.Plan;

namespace Game.Tests.Homes;

/// <summary>The houses of the city, without anybody around.</summary>
public sealed class HouseTests : GameTest
{
    public HouseTests() => LoadQuietCity();

    static House House => World.FindAll<House>().Find(house => house.HouseID == "harbourLoft")!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static PlayerModel Player => ServiceLocator.GetPlayerModel();

    [Fact]
    public void A_house_is_bought_entered_furnished_and_left()
    {
        // One short of the price: the purchase is refused and the money stays untouched.
        Save.score = House.Settings.price - 1;
        Assert.False(House.BuyHouse());
        Assert.Equal(House.Settings.price - 1, Save.score);
        var kitchen = House.FindAllBelow<HouseRoom>().Find(room => room.type == RoomType.Kitchen)!;
        var door = House.FindBelow<HouseDoors>()!.Transform;
        var shut = door.LocalRotation;

        // Enough for the house and the kitchen, with 100000 over for the single piece bought
        // later.
        Save.score = House.Settings.price + kitchen.RoomData.Price + 100000;
        Assert.True(House.BuyHouse());
        // Buying opens the door, which shows as a changed rotation; it shuts again when the hero
        // has gone.
        Assert.NotEqual(shut, door.LocalRotation);
        ComeHome();
        Assert.Single(House.FindAllBelow<RestPlaceInteractiveObject>());
        Assert.True(kitchen.BuyRoom());
        // The house came with one rest place and the kitchen adds the second.
        Assert.Equal(2, House.FindAllBelow<RestPlaceInteractiveObject>().Count);

        // One piece by itself: paid once, and its offer goes.
        var offers = House.FindAllBelow<App.Shop.FurnitureShoppingZone>();
        var offer = offers.Find(zone => zone.SpawnPoint!.itemID == "wardrobe")!;
        var (point, before, price) = (offer.SpawnPoint!, Save.score, offer.GetPrice());
        Assert.True(offer.BuyFurniture());
        // The same point can't be bought twice, and the balance below proves that the refusal
        // costs nothing.
        Assert.False(House.BuyFurniture(point));
        Assert.Equal(before - price, Save.score);
        Assert.True(House.FindBelow<WardrobeInteractiveObject>()!.DressStand.Exists());

        // Far from the house its furniture is taken out of the world.
        Player.Transform!.Position = CityLayout.Place(PlaceKind.HeroStart).Position + new Vector3(0, 0.3f, 0);
        RunUntil(() => House.FindAllBelow<FurnitureInteractiveObject>().Count == 0);
        Assert.Equal(shut, door.LocalRotation);
        Assert.Empty(Log.Errors);

        LoadQuietCity();
        ComeHome();
        // Two rest places and the wardrobe: what was bought has to come back from the save after
        // the city is loaded anew.
        Assert.Equal(3, House.FindAllBelow<FurnitureInteractiveObject>().Count);
        Assert.Equal(offers.Count - 1, House.FindAllBelow<App.Shop.FurnitureShoppingZone>().Count);
    }

    [Fact]
    public void A_house_is_marked_from_afar_until_it_is_sold()
    {
        var offer = House.FindBelow<App.Shop.HouseShoppingZone>()!.Transform;
        Player.Transform!.Position = offer.TransformPoint(new(0, 0.2f, -12));
        Run(0.5f);
        Assert.True(IsMarked());

        Save.score = House.Settings.price;
        House.BuyHouse();
        Run(0.5f);
        Assert.False(IsMarked());

        // The mark is recognised by its place alone, as an effect less than one unit from the
        // sign.
        bool IsMarked() =>
            World.FindAll<GameplayEffect>().Exists(effect => Vector3.Distance(effect.Transform.Position, offer.Position) < 1);
    }

    [Fact]
    public void Whoever_goes_on_pressing_keys_before_the_sign_pays_once_and_walks_into_a_furnished_house()
    {
        // Money for three houses, so that a second payment would go through and show: exactly two
        // prices must be left.
        Save.score = House.Settings.price * 3;
        var sign = House.FindBelow<App.Shop.HouseShoppingZone>()!.Transform;
        Player.Transform!.SetPose(sign.TransformPoint(new(0, 0.2f, -1.5f)), sign.Rotation);
        Run(1);
        // The second E and Enter come right after the purchase, when the sign must no longer sell.
        foreach (var key in (Key[])[Key.E, Key.Enter, Key.E, Key.Enter])
        {
            Hands.Tap(key);
            Run(0.1f);
        }
        Assert.Equal((true, House.Settings.price * 2), (House.IsOwned, Save.score));
        Assert.NotEmpty(House.FindAllBelow<RestPlaceInteractiveObject>());
    }

    [Fact]
    public void Whoever_runs_at_his_door_a_step_too_far_to_the_side_comes_in_all_the_same()
    {
        Save.score = House.Settings.price;
        House.BuyHouse();
        var (rig, house) = (World.Find<CameraRigController>()!, House.Transform);
        // The hero starts 5 units before the front, up to 1.6 to either side of the middle of the
        // door, and counts as inside at 1 unit behind it.
        foreach (var aside in (float[])[-1.6f, 0, 1.6f])
        {
            Player.Transform!.SetPose(house.TransformPoint(new(TownHouse.DoorX + aside, 0.2f, -5)), house.Rotation);
            Run(0.4f);
            // W moves him where the camera looks, so the camera has to be turned to the house
            // first.
            rig.Yaw = house.EulerAngles.Y;
            Hands.Hold(Key.W);
            RunUntil(() => house.InverseTransformPoint(Player.Transform.Position).Z > 1);
            Hands.Release(Key.W);
            // He must have come in at floor level and not over something.
            Assert.InRange(Player.Transform.Position.Y - house.Position.Y, -0.5f, 0.5f);
        }
    }

    [Fact]
    public void Whoever_rests_gets_better_is_forgotten_and_begins_there_the_next_time()
    {
        Save.score = House.Settings.price;
        House.BuyHouse();
        ComeHome();
        // Where he stood is kept before he lies down, to compare with it when he gets up.
        var (bed, crime, stood) = (House.FindBelow<RestPlaceInteractiveObject>()!, World.Find<CrimeManager>()!, Player.Transform!.Position);
        Player.Health!.ResetHealth(0.5f);
        crime.SetCrime(500);

        // This place is not one for eating, so the call must leave it unused.
        bed.Rest(RestType.Eat);
        Assert.False(bed.IsResting);
        bed.Rest(RestType.LieDown);
        Run(3.3f);
        // In 3.3 seconds of lying, health rises from 0.5 by about 0.14 to 0.2, and the crime value
        // falls from 500 by 140 to 200.
        Assert.InRange(Player.Health.GetCurrentHealth(), 0.64f, 0.7f);
        Assert.InRange(crime.CriminalityValue, 300, 360);
        Assert.True(Player.PlayerController!.IsLyingDown);

        bed.SetSpawnPosition();
        Assert.True(bed.IsSpawnPositionSet);
        bed.StopRest();
        Assert.True(Player.PlayerController.Controlled && Vector3.Distance(stood, Player.Transform.Position) < 0.1f);

        // Read before the city is loaded again, for it is compared with where the hero begins
        // afterwards.
        var home = House.playerSpawnPoint!.Transform.Position;
        LoadQuietCity();
        Assert.True(Vector3.Distance(home, Player.Transform!.Position) < 1);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_arrested_in_his_bed_isnt_drawn_back_to_it_and_reads_what_it_cost(bool isStruckDown)
    {
        Save.score = House.Settings.price;
        House.BuyHouse();
        ComeHome();
        House.FindBelow<RestPlaceInteractiveObject>()!.Rest(RestType.LieDown);
        Run(0.5f);

        // Runs once with the hero lying as a ragdoll and once without, since both must end the
        // rest.
        Player.RagdollHelper!.Ragdolled = isStruckDown;
        Run(0.5f);
        World.Find<CrimeManager>()!.SetBusted(true);
        RunUntil(IsAway);
        // One more second, in which a bed that still held him would pull him back.
        Run(1);

        Assert.True(IsAway() && Player.PlayerController!.Controlled);
        Assert.Equal(PanelType.Respawn, World.Find<ViewsManager>()!.GetActiveView()!.GetViewType());

        static bool IsAway() => Vector3.Distance(Player.Transform!.Position, House.Transform.Position) > House.DESPAWN_DISTANCE;
    }

    [Theory]
    [InlineData(-0.9f)]
    [InlineData(0.9f)]
    public void Whoever_runs_almost_straight_at_his_door_comes_in(float aside)
    {
        Save.score = House.Settings.price;
        House.BuyHouse();
        Run(1);
        var front = House.Transform;
        Player.Transform!.SetPose(front.TransformPoint(new(TownHouse.DoorX + aside, 0.3f, -3)), front.Rotation);
        World.Find<CameraRigController>()!.LookAhead(Player.Transform);
        Hands.Hold(Key.W);
        // Height counts as well: being past the front but up on something isn't coming in.
        RunUntil(() => front.InverseTransformPoint(Player.Transform.Position) is { Y: < 0.5f, Z: > 1 });
    }

    [Fact]
    public void With_his_back_to_a_wall_the_hero_is_seen_through_it()
    {
        var (room, rig) = (House.FindBelow<OpenRoom>()!, World.Find<CameraRigController>()!);
        // He looks into the room from its front wall.
        Player.Transform!.SetPose(room.Transform.TransformPoint(new(0, 0.1f, 0.6f - room.size.Z / 2)), room.Transform.Rotation);
        rig.LookAhead(Player.Transform);
        Run(2);
        // The wall is only 0.6 units behind him, so a camera stopped by it couldn't get 2 units
        // away.
        Assert.InRange(rig.FreeDistance, 2, 5);
        Assert.Equal(room.Seen, Camera.Main!.Room);
        // And he aims into the room, not at the wall behind him.
        var aim = World.Find<VirtualTarget>()!.Transform.Position - Player.Transform.Position;
        Assert.True(Vector3.Dot(aim, Player.Transform.Forward) > 1, $"He aims at {aim}.");

        // Nine units from the middle of the room he is outside, and the camera must let go of the
        // room.
        Player.Transform.Position = room.Transform.TransformPoint(new(0, 0.1f, -9));
        Run(0.5f);
        Assert.Null(Camera.Main.Room);
    }

    [Fact]
    public void Whoever_looks_along_a_wall_sees_the_room_and_not_the_dark_beside_it()
    {
        var room = House.FindBelow<OpenRoom>()!;
        // He stands 0.6 units from the side wall, turned 30 degrees, which would put a camera
        // behind him close to or beyond that wall.
        Player.Transform!.SetPose(room.Transform.TransformPoint(new(room.size.X / 2 - 0.6f, 0.1f, 0)),
            room.Transform.Rotation * Maths.Euler(0, -30));
        World.Find<CameraRigController>()!.LookAhead(Player.Transform);
        Run(2);
        Assert.True(room.Seen.Contains(Camera.Main!.Transform.Position));
    }

    [Fact]
    public void Every_room_and_every_piece_of_furniture_can_be_reached_on_foot()
    {
        var path = new NavigationPath();
        foreach (var house in World.FindAll<House>())
        {
            // The way starts at the nearest walkable point to 7 units before the front, so it has
            // to pass the door.
            Assert.True(NavigationMesh.SamplePosition(house.Transform.TransformPoint(new(0, 0, -7)), 2, out var street));
            var rooms = house.FindAllBelow<OpenRoom>().Select(room => room.Transform.Position);
            // For furniture the goal is 1.3 units before its point, where somebody would stand to
            // use it, and not the spot it fills itself.
            foreach (var place in house.FindAllBelow<FurnitureSpawnPoint>().Select(point =>
                point.Transform.TransformPoint(new(0, 0, 1.3f))).Concat(rooms))
            {
                Assert.True(NavigationMesh.SamplePosition(place, 2, out var there), $"{house.Object.Name}: no floor at {place}");
                NavigationMesh.CalculatePath(street.Position, there.Position, NavigationAreas.All, path);
                // A path that gets only part of the way has another status, so this also finds
                // rooms that are cut off.
                Assert.True(path.Status == NavigationPathStatus.Complete, $"{house.Object.Name}: no way to {place}");
            }
        }
    }

    /// <summary>
    /// Needs a house that is already bought. The rest place appears some frames after the hero
    /// does, so the wait is what makes the furniture usable for the caller.
    /// </summary>
    static void ComeHome()
    {
        Player.Transform!.Position = House.playerSpawnPoint!.Transform.Position;
        RunUntil(() => House.FindBelow<RestPlaceInteractiveObject>().Exists());
    }
}
