namespace Engine.Rendering;

/// <summary>
/// The air of a scene: what the sky looks like, the light that comes from it and the haze in the distance. The latest enabled
/// one counts; a scene without one has a sunny noon.
/// </summary>
public sealed class Sky : Component
{
    static readonly Sky noon = new();

    public Color zenith = Palette.Zenith;
    public Color horizon = Palette.Horizon;

    /// <summary>The light that falls from above into the shade.</summary>
    public Color shade = Palette.Shade;

    /// <summary>The light that the ground throws back from below.</summary>
    public Color ground = Palette.GroundLight;

    /// <summary>The strength of the light from the sky, felt most in the shade.</summary>
    public float ambient = 1;

    /// <summary>Brightness of the sky, and with it of all daylight: at 0.1 it is a moonlit night.</summary>
    public float exposure = 1;

    /// <summary>It lies below another one, as water does, and is no brighter than that.</summary>
    public bool isBelow;

    /// <summary>Grows with the square of the distance: at 1 / haze metres, 63 % of a thing is gone.</summary>
    public float haze = 0.0016f;

    /// <summary>In metres. Nothing farther away is drawn: where the air is so thick, it would cost much and show nothing.</summary>
    public float sight = float.MaxValue;

    /// <summary>0 is a clear sky.</summary>
    public float clouds = 0.5f;

    public static Sky Current => RenderWorld.Skies.Count > 0 ? RenderWorld.Skies[^1] : noon;

    /// <summary>What is left of its <see cref="exposure"/> below all others.</summary>
    public float Daylight
    {
        get
        {
            var (light, above) = (exposure, RenderWorld.Skies.IndexOf(this) - 1);
            return isBelow && above >= 0 ? light * RenderWorld.Skies[above].Daylight : light;
        }
    }

    /// <summary>Takes on the looks of two others, 0 of the first to 1 of the second.</summary>
    public void Mix(Sky one, Sky other, float part)
    {
        (zenith, horizon) = (Color.Lerp(one.zenith, other.zenith, part), Color.Lerp(one.horizon, other.horizon, part));
        (shade, ground) = (Color.Lerp(one.shade, other.shade, part), Color.Lerp(one.ground, other.ground, part));
        var otherExposure = other.isBelow ? other.exposure * one.exposure : other.exposure;
        (ambient, exposure) = (Maths.Lerp(one.ambient, other.ambient, part), Maths.Lerp(one.exposure, otherExposure, part));
        (haze, clouds) = (Maths.Lerp(one.haze, other.haze, part), Maths.Lerp(one.clouds, other.clouds, part));
        sight = part < 1 ? one.sight : other.sight;
    }

    protected override void OnEnabled() => RenderWorld.Skies.Add(this);

    protected override void OnDisabled() => RenderWorld.Skies.Remove(this);
}
