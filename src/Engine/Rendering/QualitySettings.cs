namespace Engine.Rendering;

/// <summary>How much work goes into a picture. A level sets all values; each can be changed on its own afterwards.</summary>
public static class QualitySettings
{
    static QualitySettings() => Level = QualityLevel.High;

    public static QualityLevel Level
    {
        get;
        set
        {
            field = value;
            (FineLighting, TakesTurns) = (value >= QualityLevel.High, value < QualityLevel.High);
            (MostLines, Samples, ShadowDistance, ShadowResolution, ViewDistance, DetailBias) = value switch
            {
                QualityLevel.Low => (720, 1, 40, 1024, 0.5f, 0.6f),
                QualityLevel.Medium => (1080, 1, 60, 1024, 0.75f, 0.8f),
                QualityLevel.High => (1440, 4, 90, 2048, 1, 1),
                _ => (4320, 8, 140, 4096, 1.5f, 1.5f),
            };
        }
    }

    /// <summary>
    /// The world's picture has no more rows than this and is stretched; the user interface is always drawn in full.
    /// </summary>
    public static int MostLines { get; set; }

    /// <summary>Per pixel, against jagged edges: 1, 2, 4 or 8.</summary>
    public static int Samples { get; set; }

    /// <summary>In metres; 0 switches the sun's shadows off.</summary>
    public static float ShadowDistance { get; set; }

    /// <summary>Edge of the shadow picture in pixels.</summary>
    public static int ShadowResolution { get; set; }

    /// <summary>Multiplies how far cameras see.</summary>
    public static float ViewDistance { get; set; }

    /// <summary>Multiplies the distances at which small things vanish and models get simpler.</summary>
    public static float DetailBias { get; set; }

    /// <summary>Light worked out for every pixel, with reflections, in place of every corner.</summary>
    public static bool FineLighting { get; set; }

    /// <summary>
    /// Shadows and the textures of other cameras are not drawn anew in the same picture if that can wait for the next.
    /// </summary>
    public static bool TakesTurns { get; set; }

    /// <summary>0 shows textures in full; each step more leaves out the sharpest copy, where there are smaller ones.</summary>
    public static int SkippedCopies { get; set; }

    public static int TargetFrameRate { get; set; } = 60;
}
