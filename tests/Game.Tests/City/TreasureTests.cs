/*
 * Checks in the shared, already loaded city that money lies at the right height in three places.
 */
namespace Game.Tests.City;

[Collection("city")]
public sealed class TreasureTests(LoadedCity city)
{
    [Fact]
    public void Money_lies_on_the_end_of_the_pier_and_on_the_roofs_of_the_casino_and_the_control_tower()
    {
        Assert.Empty(city.Errors);
        Assert.InRange(HeightOfMoney(655, 153), 0.3f, 0.7f);
        Assert.InRange(HeightOfMoney(586, 348.5f), 41, 41.3f);
        Assert.InRange(HeightOfMoney(661, 999), 24.3f, 24.6f);
    }

    /// <summary>
    /// Single throws if there is no money within three metres on the map, or more than one.
    /// </summary>
    static float HeightOfMoney(float x, float z) => World.FindAll<CollectableMoney>().Select(static money => money.Transform.Position)
        .Single(at => Vector2.Distance(new(at.X, at.Z), new(x, z)) < 3).Y;
}
