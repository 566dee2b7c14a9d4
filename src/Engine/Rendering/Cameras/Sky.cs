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

    /// <summary>Grows with the square of the distance: at 1 / haze metres, 63 % of a thing is gone.</summary>
    public float haze = 0.0016f;

    /// <summary>0 is a clear sky.</summary>
    public float clouds = 0.5f;

    public static Sky Current => RenderWorld.Skies.Count > 0 ? RenderWorld.Skies[^1] : noon;

    protected override void OnEnabled() => RenderWorld.Skies.Add(this);

    protected override void OnDisabled() => RenderWorld.Skies.Remove(this);
}
