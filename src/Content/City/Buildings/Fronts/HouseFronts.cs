using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>One picture with all windows, shop fronts, doors and signs, so that a street is drawn in one go.</summary>
static class HouseFronts
{
    public const int Width = 2048;
    public const int RowWidth = Width / 2;
    public const int WindowPixels = RowWidth / Storey.Windows;

    /// <summary>Pixels from the top, where two storeys lie beside each other in each row.</summary>
    static readonly int baysFrom = (Storeys.All.Count + 1) / 2 * WindowPixels;

    public static readonly Texture Sheet = Texture.Painted(Width, Signs.Bottom, canvas =>
    {
        foreach (var storey in Storeys.All)
            for (var window = 0; window < Storey.Windows; window++)
            {
                // Behind two windows in five a lamp burns at night.
                using var brush = new Brush(canvas, storey.Number % 2 * RowWidth + window * WindowPixels,
                    storey.Number / 2 * WindowPixels, WindowPixels, WindowPixels,
                    new(Storey.WindowWidth, Storey.Height)) { IsLit = (window * 3 + storey.Number) % 5 < 2 };
                storey.Paint(brush, storey, window);
            }
        foreach (var bay in Bays.All)
        {
            var corner = Corner(bay);
            using var brush = new Brush(canvas, corner.X, corner.Y, Bay.Pixels, Bay.Pixels, new(Bay.Width, Bay.Height)) { IsLit = true };
            bay.Paint(brush);
        }
        Signs.Paint(canvas);
    });

    public static readonly Material Material = new() { Name = "House fronts", texture = Sheet, hasWindows = true };

    public static Vector2 Corner(Bay bay) => new(bay.Number % (Width / Bay.Pixels) * Bay.Pixels,
        baysFrom + bay.Number / (Width / Bay.Pixels) * Bay.Pixels);
}
