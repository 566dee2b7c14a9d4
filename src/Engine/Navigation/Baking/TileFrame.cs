namespace Engine.Navigation.Baking;

/// <summary>
/// The squares ("cells") of one tile, with a rim around it wide enough that neighbouring tiles judge their common border alike.
/// </summary>
internal readonly record struct TileFrame(int TileX, int TileZ, float Cell)
{
    /// <summary>Cells along one side of a tile.</summary>
    public const int Cells = 200;

    /// <summary>How many cells next to a wall an agent's centre can't reach.</summary>
    public const int WallCells = 2;

    public const int Rim = WallCells + 1;
    public const int Width = Cells + 2 * Rim;

    public static float TileSize(float cell) => Cells * cell;

    /// <summary>World position of the border before a column, exactly the same in every tile that has this border.</summary>
    public float X(int column) => (TileX * Cells + column - Rim) * Cell;

    public float Z(int row) => (TileZ * Cells + row - Rim) * Cell;

    public int Column(float x) => (int)MathF.Floor(x / Cell) - TileX * Cells + Rim;

    public int Row(float z) => (int)MathF.Floor(z / Cell) - TileZ * Cells + Rim;
}
