namespace Engine.Rendering;

/// <summary>Changes the finished picture of the camera on the same object. The values given here change nothing.</summary>
public sealed class ImageEffects : Component
{
    public Color tint = Color.White;
    public float brightness = 1;
    public float contrast = 1;

    /// <summary>0 is black and white.</summary>
    public float saturation = 1;

    /// <summary>Darkens the corners, 0 to 1.</summary>
    public float vignette;

    /// <summary>Radius in pixels of a picture 720 pixels high.</summary>
    public float blur;

    /// <summary>Light that spreads around bright places, 0 to 1.</summary>
    public float bloom;

    /// <summary>Colour fringes towards the corners, 0 to 1.</summary>
    public float fringes;
}
