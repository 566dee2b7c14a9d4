namespace Benchmarks;

/// <summary>
/// Of so many vans with the deeds, how many stand before the casino when their time is up. VANS names others than the first twenty.
/// </summary>
static class VansParked
{
    const float Longest = 200, Near = 9;

    /// <summary>The pavement beside the avenue, from which somebody watches a little behind the van.</summary>
    const float Pavement = 643, Behind = 15;

    static readonly int[] seeds =
        [.. Environment.GetEnvironmentVariable("VANS")?.Split(' ').Select(int.Parse) ?? Enumerable.Range(1, 20)];

    [Benchmark("vans_parked_of_hundred")]
    static double Value() => seeds.Count(Parks) * 100.0 / seeds.Length;

    static bool Parks(int seed)
    {
        CityPlay.Begin(seed);
        var (manager, hero) = (World.Find<QuestManager>()!, ServiceLocator.GetPlayerModel());
        manager.StartQuest("vanWithoutNumber");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        var quest = manager.CurrentQuest!;
        // The traffic has been there for a while.
        hero.Transform!.Position = new(Pavement, 0.2f, 620);
        for (var frame = 0; frame < (10 + seed % 7) / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);
        quest.CurrentObjective!.Finish();
        var chase = (ObjectiveFollowVehicle)quest.CurrentObjective!;
        var (begin, place) = (Time.Now, Vector3.Zero);
        while (Time.Now < begin + Longest && chase.IsActive)
        {
            if (quest.ObjectiveData.Vehicle.OrNull() is { } van)
            {
                place = van.Transform.Position;
                hero.Transform.Position = new(Pavement, 0.2f, place.Z + Behind);
            }
            Loop.Frame(Time.PhysicsStep);
        }
        var isParked = !quest.IsFailed && Vector3.Distance(place, chase.destination!.Position) < Near;
        Console.WriteLine($"  {seed}: {(isParked ? "parked" : "not there")} after {Time.Now - begin:0} s at {place:0}");
        return isParked;
    }
}
