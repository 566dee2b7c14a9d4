namespace Content.Places.Casino.Gaming;

/// <summary>A place on the cloth where chips can lie, in metres from the middle of the table.</summary>
/// <param name="Numbers">Those that win; -1 is the double zero.</param>
sealed record BetField(string Kind, int[] Numbers, float X, float Z, float Width, float Depth)
{
    public string Name => Numbers.Length > 6 ? Kind : $"{Kind} {string.Join(' ', Numbers.Select(Label))}";

    public static string Label(int number) => number < 0 ? "00" : $"{number}";
}
