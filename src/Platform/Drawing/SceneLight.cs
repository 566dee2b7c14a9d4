using Platform.Graphics;

namespace Platform.Drawing;

/// <summary>Sun, sky, haze and the nearest lamps, as the shaders take them.</summary>
internal sealed class SceneLight
{
    const int MostLamps = 8;

    /// <summary>What a sun of intensity 1 adds to a white wall that faces it.</summary>
    const float Noon = 1.1f;

    /// <summary>What is left of the light from the sky in the darkest night.</summary>
    const float Starlight = 0.3f;

    static readonly Color moonlight = new(0.42f, 0.52f, 0.85f), nightShade = new(0.45f, 0.58f, 1), nightZenith = new(0.01f, 0.02f, 0.08f),
        nightHorizon = new(0.02f, 0.06f, 0.2f);

    static readonly Vector3 defaultSun = Vector3.Transform(Vector3.UnitZ, Maths.Euler(48, -35));

    readonly Vector4[] lampPlaces = new Vector4[MostLamps];
    readonly Vector4[] lampColors = new Vector4[MostLamps];
    readonly float[] lampRanks = new float[MostLamps];

    /// <summary>The way the light goes.</summary>
    public Vector3 SunForward { get; private set; }

    public Vector4 Sunlight { get; private set; }

    public bool HasLamps { get; private set; }

    /// <summary>Colour and strength of the lamps behind windows.</summary>
    public Vector4 WindowLight { get; private set; }

    public void Update(Vector3 eye)
    {
        (SunForward, Sunlight) = (defaultSun, Strength(Palette.Sunlight, Noon));
        Array.Clear(lampPlaces);
        Array.Clear(lampColors);
        Array.Clear(lampRanks);
        HasLamps = false;
        var day = MathF.Min(1, Sky.Current.Daylight);
        // The lamps behind windows are lit as it gets dark.
        WindowLight = ((Vector4)Palette.Butter) with { W = Math.Clamp(1.6f - day * 2, 0, 1) / Material.LampShare };
        foreach (var light in RenderWorld.Lights)
            if (light.isSun)
                (SunForward, Sunlight) =
                    (light.Transform.Forward, Strength(Color.Lerp(moonlight, light.color, day), light.intensity * Noon * day));
            else if (light.intensity > 0 && light.range > 0)
                Consider(light, eye);
    }

    public void WriteTo(ShaderProgram program)
    {
        var sky = Sky.Current;
        var day = MathF.Min(1, sky.Daylight);
        var ambient = sky.ambient * float.Lerp(Starlight, 1, day);
        program.Set("sunDirection", new Vector4(-SunForward, 0));
        program.Set("sunlight", Sunlight);
        program.Set("skylight", Strength(Color.Lerp(nightShade, sky.shade, day), 0.6f * ambient));
        program.Set("groundlight", Strength(Color.Lerp(nightShade, sky.ground, day), 0.5f * ambient));
        var (zenith, horizon) = (Color.Lerp(nightZenith, sky.zenith, day), Color.Lerp(nightHorizon, sky.horizon, day));
        program.Set("zenith", (Vector4)zenith);
        program.Set("horizon", (Vector4)horizon);
        program.Set("haze", (Vector4)Color.Lerp(horizon, zenith, 0.12f) with { W = sky.haze * 1.2f });
        if (!HasLamps)
            return;
        program.Set("lampPlaces", lampPlaces);
        program.Set("lampColors", lampColors);
    }

    /// <summary>One of the lamps shines there.</summary>
    public bool Reaches(in Bounds bounds)
    {
        if (HasLamps)
            foreach (var lamp in lampPlaces)
                if (lamp.W > 0 && bounds.Distance(lamp.AsVector3()) * lamp.W < 1)
                    return true;
        return false;
    }

    /// <summary>Light is added up on the squares of the colours.</summary>
    static Vector4 Strength(Color color, float intensity) => ((Vector4)(color * color) * intensity) with { W = 0 };

    void Consider(Light lamp, Vector3 eye)
    {
        var place = lamp.Transform.Position;
        var rank = lamp.intensity * lamp.range / (1 + Vector3.Distance(place, eye));
        var weakest = Array.IndexOf(lampRanks, lampRanks.Min());
        if (rank <= lampRanks[weakest])
            return;
        lampRanks[weakest] = rank;
        lampPlaces[weakest] = new(place, 1 / lamp.range);
        lampColors[weakest] = Strength(lamp.color, lamp.intensity);
        HasLamps = true;
    }
}
