using Platform.Graphics;

namespace Platform.Drawing;

/// <summary>Sun, sky, haze and the nearest lamps, as the shaders take them.</summary>
internal sealed class SceneLight
{
    const int MostLamps = 8;

    /// <summary>What a sun of intensity 1 adds to a white wall that faces it.</summary>
    const float Noon = 1.1f;

    static readonly Vector3 defaultSun = Vector3.Transform(Vector3.UnitZ, Maths.Euler(48, -35));

    readonly Vector4[] lampPlaces = new Vector4[MostLamps];
    readonly Vector4[] lampColors = new Vector4[MostLamps];
    readonly float[] lampRanks = new float[MostLamps];

    /// <summary>The way the light goes.</summary>
    public Vector3 SunForward { get; private set; }

    public Vector4 Sunlight { get; private set; }

    public bool HasLamps { get; private set; }

    public void Update(Vector3 eye)
    {
        (SunForward, Sunlight) = (defaultSun, Strength(Palette.Sunlight, Noon));
        Array.Clear(lampPlaces);
        Array.Clear(lampColors);
        Array.Clear(lampRanks);
        HasLamps = false;
        foreach (var light in RenderWorld.Lights)
            if (light.isSun)
                (SunForward, Sunlight) = (light.Transform.Forward, Strength(light.color, light.intensity * Noon));
            else if (light.intensity > 0 && light.range > 0)
                Consider(light, eye);
    }

    public void WriteTo(ShaderProgram program)
    {
        var sky = Sky.Current;
        program.Set("sunDirection", new Vector4(-SunForward, 0));
        program.Set("sunlight", Sunlight);
        program.Set("skylight", Strength(sky.shade, 0.6f * sky.ambient));
        program.Set("groundlight", Strength(sky.ground, 0.5f * sky.ambient));
        program.Set("zenith", (Vector4)sky.zenith);
        program.Set("horizon", (Vector4)sky.horizon);
        program.Set("haze", (Vector4)(Color.Lerp(sky.horizon, sky.zenith, 0.12f) * sky.exposure) with { W = sky.haze * 1.2f });
        if (!HasLamps)
            return;
        program.Set("lampPlaces", lampPlaces);
        program.Set("lampColors", lampColors);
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
