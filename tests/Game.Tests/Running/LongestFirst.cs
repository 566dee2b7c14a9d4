using Xunit.Abstractions;

namespace Game.Tests.Running;

/// <summary>Begins with the classes whose tests take more than ten seconds each: begun last, one would hold up all others.</summary>
sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly Type[] longest =
    [
        typeof(Journeys.SteadyLifeTests), typeof(Quests.EveryQuestTests), typeof(Traffic.TurnedRoundTests),
        typeof(Traffic.VehicleStockTests), typeof(City.StreetCornerTests), typeof(Player.Cameras.CameraTourTests),
        typeof(Law.BusyCityTests), typeof(Player.WanderingTests), typeof(Shops.GarageTests), typeof(Traffic.UnseenTests),
    ];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        collections.OrderByDescending(static collection => longest.Any(type => collection.DisplayName.EndsWith(type.FullName!)));
}
