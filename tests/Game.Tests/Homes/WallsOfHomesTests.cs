/*
 * Tests that the walls of homes separate what is inside from what is outside, for the hero's body
 * as well as for the furniture on offer. Most tests go through ComeHome, which loads the quiet
 * city, buys the house and puts the hero at its spawn point. They then work in the local axes of
 * the house or of a piece's place, so the same numbers hold wherever the building stands and
 * however it is turned.
 */
using Content.City.Buildings.Homes;

namespace Game.Tests.Homes;

public sealed class WallsOfHomesTests : GameTest
{
    /// <summary>
    /// Looked up at each use, so it follows the player of the scene that ComeHome or LoadQuietCity
    /// has just loaded.
    /// </summary>
    static Transform Hero => ServiceLocator.GetPlayerModel().Transform!;

    [Theory]
    [InlineData("harbourLoft", "wardrobe")]
    [InlineData("parkFlat", "arcade")]
    public void Whoever_buys_a_piece_with_his_back_to_its_wall_stands_before_it_afterwards(string home, string piece)
    {
        var house = ComeHome(home);
        var offer = house.FindAllBelow<FurnitureShoppingZone>().Find(offer => offer.SpawnPoint!.itemID == piece)!;
        var place = offer.SpawnPoint!.Transform;
        // He stands 0.05 behind the origin of the place and looks the way the piece will look, so
        // the piece appears right where he is.
        Hero.SetPose(place.TransformPoint(new(0, 0.1f, -0.05f)), place.Rotation);
        Run(1);

        Assert.True(offer.BuyFurniture());
        Run(1);
        // Measured along the place's own forward axis: at least 0.2 means that he was moved out in
        // front of the piece, and at most 3 that he was not thrown across the room.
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
        // The offer inside has to be found first. Without it the next check would also pass if
        // nothing were offered anywhere.
        Assert.NotNull(OfferAt(inside: 0.9f));
        Assert.Null(OfferAt(inside: -0.65f));

        InteractiveObject? OfferAt(float inside)
        {
            // The two spots differ only in depth, 0.9 on one side of the house's local zero and
            // 0.65 on the other, with the same facing, so only the wall between them can make the
            // difference.
            Hero.SetPose(house.Transform.TransformPoint(new(0.2f, 0.1f, inside)), house.Transform.Rotation);
            Run(1);
            return ServiceLocator.GetPlayerModel().PlayerMonitor!.InteractiveObjectSensor.InteractiveObject;
        }
    }

    [Fact]
    public void Nobody_walks_from_the_terrace_into_a_house_that_he_has_not_bought()
    {
        LoadQuietCity();
        foreach (var (id, plan) in (ReadOnlySpan<(string, StairHome)>)[("parkFlat", ShopFlat.Plan), ("seaVilla", SeaVilla.Plan)])
        {
            var house = World.FindAll<House>().Find(house => house.HouseID == id)!;
            Hero.Position = house.Transform.TransformPoint(new(0, 0.2f, -4));
            Run(0.5f);
            // Checked before the purchase, so that the later answer shows a change and not an
            // opening that was there from the start.
            Assert.False(IsOpen());
            World.Find<SaveEntities>()!.PlayerSave.score = 50_000_000;
            house.BuyHouse();
            Run(0.1f);
            Assert.True(IsOpen());

            bool IsOpen()
            {
                // The ray starts 1 to the right of the terrace's left edge, 1 above the floor and
                // 0.65 short of Back, and runs 2 to the left. It therefore ends 1 beyond that
                // edge, and the way counts as open if it hits no solid collider.
                var outside = house.Transform.TransformPoint(new(plan.TerraceLeft + 1, plan.Floor + 1, plan.Back - 0.65f));
                return !PhysicsQuery.Ray(outside, -house.Transform.Right, out _, 2, triggers: Triggers.Ignore);
            }
        }
    }

    /// <param name="x">Metres from where it is offered, along the front and away from the street.</param>
    [Theory]
    [InlineData("harbourLoft", "arcade", 0.35f, -1.9f, false)]
    [InlineData("harbourLoft", "bookcase", -0.35f, 1.9f, false)]
    [InlineData("harbourLoft", "bookcase", -0.35f, -1.6f, true)]
    [InlineData("seaVilla", "telescope", 0.5f, 0.5f, true)]
    public void Furniture_is_on_offer_in_the_house_or_on_its_terrace_but_not_through_the_wall(
        string home, string piece, float x, float z, bool isOffered)
    {
        var house = ComeHome(home);
        var offer = house.FindAllBelow<FurnitureShoppingZone>().Find(offer => offer.SpawnPoint!.itemID == piece)!;
        // The offset is turned with the house but starts at the offer and keeps its height. For
        // the bookcase, z = -1.6 is within reach and z = 1.9 is not, although the distances are
        // nearly alike: the wall decides, not the range.
        var hero = offer.Transform.Position + house.Transform.TransformDirection(new(x, 0, z));
        Assert.Equal(isOffered, offer.IsInReach(hero));
    }

    /// <summary>
    /// Fills the purse before BuyHouse so that the price is no obstacle, and gives the world a
    /// second after the hero's move before a test looks at anything.
    /// </summary>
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
