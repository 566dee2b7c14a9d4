namespace Game.Tests.Homes;

public sealed class WallsOfHomesTests : GameTest
{
    static Transform Hero => ServiceLocator.GetPlayerModel().Transform!;

    [Theory]
    [InlineData("harbourLoft", "wardrobe")]
    [InlineData("parkFlat", "arcade")]
    public void Whoever_buys_a_piece_with_his_back_to_its_wall_stands_before_it_afterwards(string home, string piece)
    {
        var house = ComeHome(home);
        var offer = house.FindAllBelow<FurnitureShoppingZone>().Find(offer => offer.SpawnPoint!.itemID == piece)!;
        var place = offer.SpawnPoint!.Transform;
        Hero.SetPose(place.TransformPoint(new(0, 0.1f, -0.05f)), place.Rotation);
        Run(1);

        Assert.True(offer.BuyFurniture());
        Run(1);
        Assert.InRange(place.InverseTransformPoint(Hero.Position).Z, 0.2f, 3);
    }

    [Fact]
    public void Nobody_in_the_street_is_offered_the_table_behind_the_wall()
    {
        var house = ComeHome("harbourLoft");
        house.FindAllBelow<HouseRoom>().ForEach(static room => room.BuyRoom());
        // He is shown what one does with furniture.
        Run(0.5f);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Assert.NotNull(OfferAt(inside: 0.9f));
        Assert.Null(OfferAt(inside: -0.65f));

        InteractiveObject? OfferAt(float inside)
        {
            Hero.SetPose(house.Transform.TransformPoint(new(0.2f, 0.1f, inside)), house.Transform.Rotation);
            Run(1);
            return ServiceLocator.GetPlayerModel().PlayerMonitor!.InteractiveObjectSensor.InteractiveObject;
        }
    }

    static House ComeHome(string home)
    {
        LoadQuietCity();
        var house = World.FindAll<House>().Find(house => house.HouseID == home)!;
        World.Find<SaveEntities>()!.PlayerSave.score = 50_000_000;
        house.BuyHouse();
        Hero.Position = house.playerSpawnPoint!.Transform.Position;
        Run(1);
        return house;
    }
}
