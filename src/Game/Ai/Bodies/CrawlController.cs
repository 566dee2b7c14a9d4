namespace App.AI;

/// <summary>A wounded person drops, crawls for a few seconds and dies.</summary>
public sealed class CrawlController : Component, ICharacterModule, IResetable
{
    /// <summary>Seconds.</summary>
    public float minCrawlDuration = 7;
    public float maxCrawlDuration = 10;
    public float waitMaxCrawlForwardStart = 4;

    public void Run() { } // open

    public bool Running() => false; // open

    /// <summary>Ends the crawl without killing.</summary>
    public void Stop() { } // open

    public void Death() => Stop();

    /// <summary>Gets up again and fights back.</summary>
    public void Fight() => Stop(); // open

    public void ResetStates() => Stop();
}
