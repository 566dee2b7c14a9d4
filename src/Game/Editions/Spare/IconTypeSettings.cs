/*
 * Groups the pictures of an icon by type and size.
 */
namespace App.Core;

/// <summary>An icon in all its sizes.</summary>
public sealed class IconTypeSettings
{
    public IconType iconType;
    public IconSizeTypeSettings[] iconSettings = [];
}

public sealed class IconSizeTypeSettings
{
    public IconSizeType iconSizeType;
    public Picture? icon;
}

public enum IconType
{
    /// <summary>
    /// Numbering starts at 1, so a field left at its default of 0 matches no type.
    /// </summary>
    Round = 1,
    Legacy = 2,
    Adaptive = 3,
}

public enum IconSizeType
{
    /// <summary>
    /// Higher numbers stand for smaller pictures.
    /// </summary>
    xxxhdpi_192x192px = 1,
    xxhdpi_144x144px = 2,
    xhdpi_96x96px = 3,
    hdpi_72x72 = 4,
    mdpi_48x48 = 5,
    ldpi_36x36 = 6,
}
