namespace Content.Places.RingHall.Crowd;

/// <summary>
/// What the crowd feels, for all to hear and see: it murmurs, and now and then, or when something happens, it roars.
/// </summary>
sealed class Mood : Component
{
    /// <summary>Two murmurs of different length, so that their mixture never repeats.</summary>
    public AudioSource voices = null!;
    public AudioClip[] cheers = [];

    /// <summary>Seconds between cheers that nobody gave a reason for.</summary>
    public float shortestPause = 7, longestPause = 17;

    /// <summary>Between cheers so many are on their feet, 0 to 1.</summary>
    public float unrest = 0.22f;

    /// <summary>Share of the excitement that is left after a second.</summary>
    const float Lasting = 0.72f;

    float excitement, nextCheer;

    /// <summary>The share of people who are beside themselves.</summary>
    public float Level => unrest + (1 - unrest) * MathF.Min(1, excitement * 1.4f);

    public void Cheer(float loudness = 1)
    {
        excitement = MathF.Max(excitement, loudness);
        nextCheer = Time.Now + Chance.Range(shortestPause, longestPause);
        voices.PlayOneShot(Chance.Of(cheers), loudness);
    }

    protected override void OnFirstFrame() => nextCheer = Time.Now + shortestPause / 2;

    protected override void OnFrame()
    {
        excitement *= MathF.Pow(Lasting, Time.Delta);
        if (Time.Now > nextCheer)
            Cheer(Chance.Range(0.5f, 0.9f));
    }
}
