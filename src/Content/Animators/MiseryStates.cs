using Content.Clips;

namespace Content.Animators;

/// <summary>Choking, crawling, and those who care for them.</summary>
static class MiseryStates
{
    /// <summary>Numbers above 100 are for those who will not recover; above 200 something else kills them.</summary>
    const string dying = "Choke > 100 & Choke < 200";

    /// <summary>For those who stay where they are.</summary>
    public static StateGroup InPlace => new(
        [
            new("Choke.Choking", Misery.Choke),
            new("Choke.Srv_Bees_Death", Misery.ChokeToDeath) { scripts = [static () => new ChokeDieBehaviour()] },
            new("CrawlMachine.Crawl", Misery.LieWounded),
        ],
        [
            .. From("Grounded"),
            new("StandUpFromBack", "CrawlMachine.Crawl", "Crawl", 0.3f), new("StandUpFromBelly", "CrawlMachine.Crawl", "Crawl", 0.3f),
            new("Choke.*", "CrawlMachine.Crawl", "Crawl", 0.3f),
            new("Choke.Choking", "Choke.Srv_Bees_Death", dying, 0.2f),
            new("Choke.*", "Grounded", "Choke = 0", 0.3f),
            new("CrawlMachine.*", "StandUpFromBelly", "!Crawl", 0.3f),
        ]);

    public static StateGroup Group => new(
        [
            .. InPlace.States, new("CrawlMachine.CrawlForward", Misery.CrawlAhead),
            new("Rescue", Misery.Rescue),
            new("Investigate", new Blend("InvestigateBlend") { { 0, Misery.Investigate }, { 1, Misery.InvestigateClosely } }),
        ],
        [
            .. InPlace.Transitions,
            new("CrawlMachine.Crawl", "CrawlMachine.CrawlForward", "CrawlForward", 0.3f),
            new("CrawlMachine.CrawlForward", "CrawlMachine.Crawl", "!CrawlForward", 0.3f),
            new("Grounded", "Rescue", "Rescue", 0.3f), new("Rescue", "Grounded", "!Rescue", 0.3f),
            new("Grounded", "Investigate", "Investigate", 0.3f), new("Investigate", "Grounded", "!Investigate", 0.3f),
            .. From("Rescue"), .. From("Investigate"),
        ]);

    /// <summary>Nobody goes on with what he does on one leg or without air.</summary>
    /// <param name="pastime">A state, or a group of them.</param>
    public static AnimatorTransition[] From(string pastime) =>
    [
        new(pastime, "CrawlMachine.Crawl", "Crawl", 0.3f), new(pastime, "Choke.Srv_Bees_Death", dying, 0.2f),
        new(pastime, "Choke.Choking", "Choke > 0", 0.25f),
    ];
}
