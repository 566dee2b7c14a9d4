namespace Content.Places.RingHall.Crowd;

/// <summary>
/// What the crowd feels, for all to hear and see: it murmurs, and now and then, or when something happens, it roars.
/// </summary>
sealed class Mood : Component
{
    /// <summary>Murmur, which swells with the excitement. Cheers come from the same throats.</summary>
    public AudioSource voices = null!;
    public AudioClip[] cheers = [];

    /// <summary>Seconds between cheers that nobody gave a reason for.</summary>
    public float shortestPause = 7, longestPause = 17;

    /// <summary>Between cheers so many are on their feet, 0 to 1.</summary>
    public float unrest = 0.22f;

    /// <summary>The nearer the player comes to the ring, the more of them get up. In metres from its middle.</summary>
    public float noticed = 17, expected = 7;

    /// <summary>Share of the excitement that is left after a second.</summary>
    const float Lasting = 0.72f;

    /// <summary>The most that hope alone can do.</summary>
    const float Hope = 0.45f;

    float excitement, nextCheer, calmVolume;
    Transform? player;

    /// <summary>The share of people who are beside themselves.</summary>
    public float Level { get; private set; }

    public void Cheer(float loudness = 1)
    {
        excitement = MathF.Max(excitement, loudness);
        nextCheer = Time.Now + Chance.Range(shortestPause, longestPause);
        voices.PlayOneShot(Chance.Of(cheers), loudness);
    }

    protected override void OnFirstFrame()
    {
        (nextCheer, calmVolume) = (Time.Now + shortestPause / 2, voices.volume);
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
    }

    protected override void OnFrame()
    {
        excitement *= MathF.Pow(Lasting, Time.Delta);
        if (Time.Now > nextCheer)
            Cheer(Chance.Range(0.5f, 0.9f));
        var hope = player.Exists()
            ? Hope * Maths.SmoothStep(Maths.InverseLerp(noticed, expected,
                Vector3.Distance(player.Position, Transform.Position))) : 0;
        Level = MathF.Max(unrest + hope, MathF.Min(1, excitement * 1.4f));
        voices.volume = calmVolume * (1 + Level);
    }
}
