using Xunit.Abstractions;

namespace Game.Tests.Running;

/// <summary>Begins with the classes in which a test takes long, the longest first: begun last, it would hold up all others.</summary>
sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly Type[] longest =
    [
        typeof(Journeys.SteadyLifeTests), typeof(Boot.FirstMinuteTests), typeof(City.StreetCornerTests), typeof(Quests.EveryQuestTests),
        typeof(Meetings.EveryStopTests), typeof(Journeys.BotTests), typeof(Meetings.IndispensableTests), typeof(Casino.TableBooksTests),
        typeof(Law.BusyCityTests), typeof(Player.Cameras.CameraTourTests), typeof(Traffic.CrossingTests), typeof(Traffic.RoundTripTests),
        typeof(Traffic.PassingTests), typeof(Traffic.VehicleStockTests),
    ];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) => collections.OrderBy(Place);

    static int Place(ITestCollection collection) =>
        Array.FindIndex(longest, type => collection.DisplayName.EndsWith(type.FullName!)) is >= 0 and var place ? place : longest.Length;
}
