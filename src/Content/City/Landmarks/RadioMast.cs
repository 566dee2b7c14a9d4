/*
 * Builds the mast's mesh once, when the class is first used: nine storeys that narrow upwards,
 * then a thin pole, a ball and a drum on its side. Neighbouring storeys take their shared edge
 * from Corner, so they meet without a gap.
 */
using static Content.Things.Crafting;

namespace Content.City.Landmarks;

static class RadioMast
{
    const float Height = 70, Foot = 5;
    const int Storeys = 9;

    public static readonly Mesh Model = Shapes.Combine([.. Enumerable.Range(0, Storeys).Select(Storey), Top()]);

    /// <summary>Four legs that lean inwards and a cross on each side, red and white in turn.</summary>
    static Mesh Storey(int number)
    {
        var (low, high) = (Corner(number), Corner(number + 1));
        var color = number % 2 == 0 ? Palette.Red : Palette.Chalk;
        return Shapes.Combine(
            Beam(color, low, high, 0.5f),
            Beam(color, low, high with { X = -high.X }, 0.25f),
            Beam(color, low with { X = -low.X }, high, 0.25f),
            Beam(color, high, high with { X = -high.X }, 0.3f)).Ring(4);
    }

    static Mesh Top() => Shapes.Combine(
        Shapes.Cylinder(0.25f, 14, 6).Standing().Moved(0, Height, 0).Tinted(Palette.Chalk),
        Shapes.Sphere(0.7f, 8).Moved(0, Height + 14, 0).Tinted(Palette.Red),
        Shapes.Cylinder(2.4f, 0.8f, 12).Turned(pitch: 80).Moved(0, Height * 0.7f, -2.4f).Tinted(Palette.Chalk));

    /// <summary>
    /// The square root draws the legs in fast near the foot and slower above: at storey 1 of 9 it
    /// is 1/3, so half the width is 5 - 4.2 / 3 = 3.6.
    /// </summary>
    static Vector3 Corner(int storey)
    {
        var share = (float)storey / Storeys;
        var half = Maths.Lerp(Foot, 0.8f, MathF.Sqrt(share));
        return new(half, Height * share, half);
    }
}
