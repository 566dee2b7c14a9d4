using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>How the upper floors of a house look: a row of painted windows, of which a wall takes as many as it needs.</summary>
/// <param name="Wall">The plain wall beside the windows.</param>
/// <param name="Accent">Shutters, panels, frames.</param>
sealed record Storey(int Number, Color Wall, Color Accent, Action<Brush, Storey, int> Paint)
{
    public const float Height = 3.1f;
    public const float WindowWidth = 2.6f;

    /// <summary>Painted next to each other; the floors of a house begin at different ones.</summary>
    public const int Windows = 8;

    /// <summary>A wall may begin at every so-manieth window.</summary>
    public int Rhythm { get; init; } = 1;

    public Swatch From(int first, int count) => Swatch.Of(HouseFronts.Sheet,
        Number % 2 * HouseFronts.RowWidth + first * HouseFronts.WindowPixels, Number / 2 * HouseFronts.WindowPixels,
        count * HouseFronts.WindowPixels,
            HouseFronts.WindowPixels);
}
