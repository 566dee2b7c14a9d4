namespace Content.Jobs;

/// <summary>What there is to do at the wheel of a vehicle that serves the city.</summary>
static class CityJobs
{
    public static SceneObject Build() => new("Jobs")
    {
        Components = { new MissionManager() }, Children = { TaxiRanks.Build(), PoliceCalls.Build(), Dumpsters.Build() },
    };
}
