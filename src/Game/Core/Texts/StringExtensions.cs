using System.Diagnostics.CodeAnalysis;

public static class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    public static bool HasValue([NotNullWhen(true)] this string? text) => !string.IsNullOrEmpty(text);

    /// <summary>Fills the format's placeholders; a missing format gives the empty text.</summary>
    public static string FormatWith(this string? format, params object?[] args) =>
        format.HasValue() ? string.Format(format, args) : "";
}
