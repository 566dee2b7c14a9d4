namespace Engine.Rendering;

/// <summary>How much work goes into a picture. A level sets most values; each can be changed on its own afterwards.</summary>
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
            SoftensSmoke = value > QualityLevel.Low;
            (MostLines, ShadowDistance, ShadowResolution, DetailBias) = value switch
            {
                QualityLevel.Low => (720, 0, 1024, 1),
                QualityLevel.Medium => (1080, 0, 1024, 1.5f),
                QualityLevel.High => (1440, 90, 2048, 2),
                _ => (4320, 140, 4096, 2.5f),
            };
        }
    }

    /// <summary>
    /// The world's picture has no more rows than this and is stretched; the user interface is always drawn in full.
    /// </summary>
    public static int MostLines { get; set; }

    /// <summary>Per pixel, against jagged edges: 1, 2, 4 or 8.</summary>
    public static int Samples { get; set; } = 1;

    /// <summary>With a single sample a pixel, edges are smoothed in the finished picture where the card has time for it.</summary>
    internal static bool SmoothsEdges => FineLighting && Samples <= 1;

    /// <summary>
    /// Smoke and fire fade where they meet the ground or a wall, in place of ending there in a straight edge. Where the processor draws,
    /// a picture full of smoke would take it nearly twice as long.
    /// </summary>
    public static bool SoftensSmoke { get; set; }

    /// <summary>In metres; 0 switches the sun's shadows off.</summary>
    public static float ShadowDistance { get; set; }

    /// <summary>Edge of the shadow picture in pixels.</summary>
    public static int ShadowResolution { get; set; }

    /// <summary>The more, the farther away small things vanish and models get simpler.</summary>
    public static float DetailBias { get; set; }

    /// <summary>Multiplies the distances that are written down for details. They are meant for high quality.</summary>
    internal static float DetailReach => DetailBias / 2;

    /// <summary>Light worked out for every pixel, with reflections, in place of every corner.</summary>
    public static bool FineLighting { get; set; }

    /// <summary>
    /// Shadows and the textures of other cameras are not drawn anew in the same picture if that can wait for the next.
    /// </summary>
    public static bool TakesTurns { get; set; }

    /// <summary>0 shows textures in full; each step more leaves out the sharpest copy, where there are smaller ones.</summary>
    public static int SkippedCopies { get; set; }

    /// <summary>Without one the processor draws, which takes it many times as long.</summary>
    public static bool HasGraphicsCard { get; set; } = true;

    public static int TargetFrameRate { get; set; } = 60;
}
