using System.Globalization;

namespace Engine.Rendering;

/// <summary>A colour as a designer picks it on the screen: red, green, blue and cover, each 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>
    /// Covers that tell, in the corners of solid meshes, how they give way to the camera: see <see cref="MeshEdits.Yielding"/> and
    /// <see cref="MeshEdits.Vanishing"/>. Bridges yield, too, and are left out beside an eye that knows where its subject is going. Solid
    /// things have no other use for them.
    /// </summary>
    public const float Yields = 0.98f, Opens = 0.97f, Vanishes = 0.96f;

    /// <summary>From 0xRRGGBB, always fully covering.</summary>
    public static Color Hex(uint rgb) => FromBytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    public static Color FromBytes(byte r, byte g, byte b, byte a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa", as written in texts.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        color = text.Length == 7 ? Hex(bits) : Hex(bits >> 8) with { A = (bits & 255) / 255f };
        return true;
    }

    public static Color Lerp(Color from, Color to, float amount) =>
        (Color)Vector4.Lerp(from, to, Math.Clamp(amount, 0, 1));

    public Color Lighter(float amount) => Lerp(this, White with { A = A }, amount);

    public Color Darker(float amount) => Lerp(this, Black with { A = A }, amount);

    /// <summary>Around the circle of colours, 0 to 1: from red over green and blue back to red. Grey has none and counts as red.</summary>
    public float Hue
    {
        get
        {
            var (most, least) = (MathF.Max(R, MathF.Max(G, B)), MathF.Min(R, MathF.Min(G, B)));
            if (most == least)
                return 0;
            var sixths = most == R ? (G - B) / (most - least) : most == G ? 2 + (B - R) / (most - least) : 4 + (R - G) / (most - least);
            return (sixths + 6) % 6 / 6;
        }
    }

    /// <summary>As strong and as bright as before.</summary>
    public Color WithHue(float hue)
    {
        var (most, least) = (MathF.Max(R, MathF.Max(G, B)), MathF.Min(R, MathF.Min(G, B)));
        return new(Channel(0), Channel(2 / 3f), Channel(1 / 3f), A);

        float Channel(float ahead) => least + (most - least) * Math.Clamp(MathF.Abs((hue + ahead) % 1 * 6 - 3) - 1, 0, 1);
    }

    /// <summary>Red in the lowest byte, cover in the highest: the order in which pictures and vertices store it.</summary>
    public uint Packed => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    /// <summary>The way back from <see cref="Packed"/>.</summary>
    public static Color Unpack(uint packed) => FromBytes((byte)packed, (byte)(packed >> 8), (byte)(packed >> 16), (byte)(packed >> 24));

    static uint Byte(float channel) => (uint)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Scales the light, not the cover.</summary>
    public static Color operator *(Color a, float by) => new(a.R * by, a.G * by, a.B * by, a.A);

    public static implicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator Color(Vector4 channels) => new(channels.X, channels.Y, channels.Z, channels.W);
}
