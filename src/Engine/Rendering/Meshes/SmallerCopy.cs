/*
 * Builds the chain of halved textures by averaging blocks of four pixels, each copy made from the
 * one before, down to 1 by 1. The full size is not in the list: 8 by 2 gives 4 by 1, 2 by 1 and 1
 * by 1.
 */
namespace Engine.Rendering;

/// <summary>A texture as it is seen from farther away.</summary>
sealed record SmallerCopy(int Width, int Height, uint[] Pixels)
{
    public static IReadOnlyList<SmallerCopy> AllOf(int width, int height, uint[] pixels)
    {
        var copies = new List<SmallerCopy>();
        for (var last = new SmallerCopy(width, height, pixels); last.Width > 1 || last.Height > 1;)
            copies.Add(last = last.Half());
        return copies;
    }

    SmallerCopy Half()
    {
        var (width, height) = (Math.Max(1, Width / 2), Math.Max(1, Height / 2));
        var half = new uint[width * height];
        for (var y = 0; y < height; y++)
        {
            // The limit matters once a side is 1: the same row is then read twice. Of an odd
            // height such as 5, the last row is dropped.
            var (row, next) = (y * 2 * Width, Math.Min(y * 2 + 1, Height - 1) * Width);
            for (var x = 0; x < width; x++)
            {
                var (left, right) = (x * 2, Math.Min(x * 2 + 1, Width - 1));
                half[y * width + x] = Mean(Pixels[row + left], Pixels[row + right], Pixels[next + left], Pixels[next + right]);
            }
        }
        return new(width, height, half);
    }

    /// <summary>Two of the four channels at a time, each with room above for the sum.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        // Adding 2 before dividing by 4 rounds to nearest; a sum reaches at most 4 * 255 + 2 =
        // 1022, within its 16 bits.
        const uint even = 0x00FF00FF, half = 0x00020002;
        var low = ((a & even) + (b & even) + (c & even) + (d & even) + half) >> 2 & even;
        var high = ((a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + half) >> 2 & even;
        return high << 8 | low;
    }
}
