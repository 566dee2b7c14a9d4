namespace Content.Quests;

/// <summary>Evening comes over the city with one step of a quest, and morning a few minutes later.</summary>
sealed class Nightfall : Component
{
    public GameplayObjective since = null!;

    /// <summary>Seconds: of dusk and dawn, and of the night between them.</summary>
    const float Dusk = 7, Night = 200;

    /// <summary>What is left of the daylight, of the sun, and of the light in the shade.</summary>
    const float Exposure = 0.32f, Moon = 0.75f, Shade = 0.95f;

    static readonly Color zenith = Palette.Zenith.Darker(0.35f), horizon = Palette.Violet.Lighter(0.35f), moonlight = new(0.7f, 0.8f, 1);

    (Color Zenith, Color Horizon, float Exposure, float Ambient, Color Sun, float Intensity) day;
    Sky sky = null!;
    Light sun = null!;
    float begin = float.MinValue, darkness;

    protected override void OnFirstFrame()
    {
        (sky, sun) = (Sky.Current, World.FindAll<Light>().Find(static light => light.isSun)!);
        day = (sky.zenith, sky.horizon, sky.exposure, sky.ambient, sun.color, sun.intensity);
        World.Find<QuestManager>()!.QuestChanged += _ =>
        {
            if (since.IsActive)
                begin = Time.Now;
        };
    }

    protected override void OnFrame()
    {
        var passed = Time.Now - begin;
        var wanted = Maths.SmoothStep(Math.Clamp(MathF.Min(passed, Dusk + Night - passed) / Dusk, 0, 1));
        if (wanted == darkness)
            return;
        darkness = wanted;
        (sky.zenith, sky.horizon) = (Color.Lerp(day.Zenith, zenith, darkness), Color.Lerp(day.Horizon, horizon, darkness));
        (sky.exposure, sky.ambient) = (Maths.Lerp(day.Exposure, Exposure, darkness), Maths.Lerp(day.Ambient, Shade, darkness));
        (sun.color, sun.intensity) = (Color.Lerp(day.Sun, moonlight, darkness), Maths.Lerp(day.Intensity, Moon, darkness));
    }
}
