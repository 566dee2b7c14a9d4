namespace Content.City.Plan;

/// <summary>Where two streets meet; the arms are null where none leads on.</summary>
public sealed class Crossing(int column, int row, Vector3 position, StreetKind northward, StreetKind eastward)
{
    public int Column => column;
    public int Row => row;
    public Vector3 Position => position;
    public StreetKind Northward => northward;
    public StreetKind Eastward => eastward;

    public StreetPiece? North { get; set; }
    public StreetPiece? East { get; set; }
    public StreetPiece? South { get; set; }
    public StreetPiece? West { get; set; }

    public IEnumerable<StreetPiece> Arms => new[] { North, East, South, West }.OfType<StreetPiece>();
}
