using System.Reflection;
using SkiaSharp;

namespace Engine.Ui;

/// <summary>The cuts of the Inter font, read once from the font package that is embedded in this assembly.</summary>
public static class InterFont
{
    static readonly Lazy<Dictionary<string, SKTypeface>> files = new(ReadFiles);

    static readonly FontCut[] cuts =
    [
        new("Regular"),
        new("Medium"),
        new("SemiBold"),
        new("Bold"),
        new("Bold") { Embolden = 0.035f, Slant = 0.16f, Spacing = 0.005f },
    ];

    internal static FontCut Cut(FontWeight weight) => cuts[(int)weight];

    /// <summary>Whether a reader sees anything of it.</summary>
    public static bool CanShow(string text) => text.EnumerateRunes().Any(static rune => rune.Value > ' ' && cuts[0].Knows(rune.Value));

    public static SKTypeface File(string name) => files.Value[$"/Assets/Inter-{name}.ttf"];

    /// <summary>
    /// The package keeps its files in one resource: length of the index, version, count, then path, offset and size each.
    /// </summary>
    static Dictionary<string, SKTypeface> ReadFiles()
    {
        using var carrier = typeof(InterFont).Assembly.GetManifestResourceStream("Inter.carrier")!;
        var assembly = new byte[carrier.Length];
        carrier.ReadExactly(assembly);

        using var archive = Assembly.Load(assembly).GetManifestResourceStream("!AvaloniaResources")!;
        using var reader = new BinaryReader(archive);
        var filesStart = reader.ReadInt32() + sizeof(int);
        reader.ReadInt32();
        var index = new (string Path, int Offset, int Size)[reader.ReadInt32()];
        for (var i = 0; i < index.Length; i++)
            index[i] = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());

        var fonts = new Dictionary<string, SKTypeface>();
        foreach (var (path, offset, size) in index.Where(file => file.Path.EndsWith(".ttf", StringComparison.Ordinal)))
        {
            archive.Position = filesStart + offset;
            fonts[path] = SKTypeface.FromData(SKData.CreateCopy(reader.ReadBytes(size)));
        }
        return fonts;
    }
}
