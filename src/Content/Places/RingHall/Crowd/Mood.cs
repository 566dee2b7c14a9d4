namespace Content.Places.RingHall.Crowd;

/// <summary>
/// What the crowd feels, for all to hear and see: it murmurs, and now and then, or when something happens, it roars.
/// </summary>
sealed class Mood : Component
{
    public AudioSource voices = null!;

    /// <summary>Swells with the excitement.</summary>
    public RandomAudioBlender murmur = null!;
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

    /// <summary>Of the murmur, as long as nothing happens.</summary>
    const float CalmVolume = 0.5f;

    float excitement, nextCheer;
    Transform? player;
    AudioSource? announcer;
    bool isListening;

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
        nextCheer = Time.Now + shortestPause / 2;
        player = ServiceLocator.GetPlayerModel().Transform;
        announcer = ServiceLocator.Get<Announcer>().OrNull()?.Find<AudioSource>();
    }

    protected override void OnFrame()
    {
        excitement *= MathF.Pow(Lasting, Time.Delta);
        // What he calls out is worth it.
        var isSpeaking = announcer.OrNull()?.IsPlaying == true;
        if (Time.Now > nextCheer || isSpeaking && !isListening)
            Cheer(Chance.Range(0.5f, 0.9f));
        isListening = isSpeaking;
        var hope = player.Exists()
            ? Hope * Maths.SmoothStep(Maths.InverseLerp(noticed, expected,
                Vector3.Distance(player.Position, Transform.Position))) : 0;
        Level = MathF.Max(unrest + hope, MathF.Min(1, excitement * 1.4f));
        murmur.Volume = CalmVolume * (1 + Level);
    }
}
