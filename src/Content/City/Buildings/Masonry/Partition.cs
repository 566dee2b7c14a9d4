namespace Content.City.Buildings.Masonry;

/// <summary>How the walls of a building with rooms are made.</summary>
/// <param name="Inside">Of the inner face and of the reveals.</param>
/// <param name="StandsIndoors">Its outer face looks into a room as well.</param>
/// <param name="Skirting">Of the boards along its foot, in rooms that have some.</param>
readonly record struct Partition(float Thickness, float Height, Color Outside, Color Inside, bool StandsIndoors = false,
    Color? Skirting = null);
