using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>A piece of a ground floor: a shop window, a door, a gate.</summary>
sealed record Bay(int Number, Action<Brush> Paint)
{
    /// <summary>Metres. A front stretches its bays a little to fill its width.</summary>
    public const float Width = 4, Height = 4;

    public const int Pixels = 256;

    public Swatch Swatch
    {
        get
        {
            var corner = HouseFronts.Corner(this);
            return Swatch.Of(HouseFronts.Sheet, corner.X, corner.Y, Pixels, Pixels);
        }
    }
}
