namespace Content.Places.Casino.Gaming;

/// <summary>Lets the reels of slot machines turn and come to rest again.</summary>
sealed class Reels : Component
{
    /// <summary>Seconds.</summary>
    public float turnsFor = 2.2f, restsFor = 2.8f, startsAfter;

    /// <summary>Parts of the strip that one game moves it on: a whole number of symbols.</summary>
    static readonly float way = 19f / ReelStrip.Symbols;

    readonly MaterialOverrides shift = new();

    protected override void OnCreated() => Find<MeshRenderer>()!.Overrides = shift;

    protected override void OnFrame()
    {
        var games = (Time.Now + startsAfter) / (turnsFor + restsFor);
        var done = MathF.Floor(games);
        var turned = MathF.Min(1, (games - done) * (turnsFor + restsFor) / turnsFor);
        shift.textureOffset = new(0, (done + Maths.SmoothStep(turned)) * way % 1);
    }
}
