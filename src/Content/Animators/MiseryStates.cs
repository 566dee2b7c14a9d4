using Content.Clips;

namespace Content.Animators;

/// <summary>Choking, crawling, and those who care for them.</summary>
static class MiseryStates
{
    public static StateGroup Group => new(
        [
            new("Choke.Choking", Misery.Choke),
            new("Choke.Srv_Bees_Death", Misery.ChokeToDeath) { scripts = [static () => new ChokeDieBehaviour()] },
            new("CrawlMachine.Crawl", Misery.LieWounded), new("CrawlMachine.CrawlForward", Misery.CrawlAhead),
            new("Rescue", Misery.Rescue), new("Investigate", Misery.Investigate),
        ],
        [
            // Numbers above 100 are for those who will not recover; above 200 something else kills them.
            new("Grounded", "Choke.Srv_Bees_Death", "Choke > 100 & Choke < 200", 0.2f),
            new("Grounded", "Choke.Choking", "Choke > 0", 0.25f),
            new("Choke.Choking", "Choke.Srv_Bees_Death", "Choke > 100 & Choke < 200", 0.2f),
            new("Choke.*", "Grounded", "Choke = 0", 0.3f),
            new("Grounded", "CrawlMachine.Crawl", "Crawl", 0.3f),
            new("CrawlMachine.Crawl", "CrawlMachine.CrawlForward", "CrawlForward", 0.3f),
            new("CrawlMachine.CrawlForward", "CrawlMachine.Crawl", "!CrawlForward", 0.3f),
            new("CrawlMachine.*", "StandUpFromBelly", "!Crawl", 0.3f),
            new("Grounded", "Rescue", "Rescue", 0.3f), new("Rescue", "Grounded", "!Rescue", 0.3f),
            new("Grounded", "Investigate", "Investigate", 0.3f), new("Investigate", "Grounded", "!Investigate", 0.3f),
        ]);
}
