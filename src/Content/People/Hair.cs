/*
 * Builds haircuts and a beard as pieces for a figure, in the space of the head bone. A style is
 * mainly two curves that run from 0 at the forehead to 1 at the neck: how far down the hair
 * reaches, and how thick it is. Nothing is cut until a piece's function is called with a
 * SkinBuilder. Only then does Shape ask whether the crown shows, so one piece serves with and
 * without a hat. The tied styles take their cap of hair from Combed and add a tail or bun; the
 * beard goes straight to Scalp without that question.
 */
namespace Content.People;

/// <summary>Haircuts and beards.</summary>
static class Hair
{
    /// <summary>Colours that nothing else in the city has.</summary>
    public static readonly Color Blond = Color.Hex(0xD9A85B), Red = Color.Hex(0xB4552D);

    /// <summary>Open at the forehead, down to the ears, shaved neck.</summary>
    static readonly Curve shortLine = new()
    {
        { 0, 0.184f }, { 0.2f, 0.18f }, { 0.3f, 0.155f }, { 0.42f, 0.09f }, { 0.55f, 0.12f }, { 0.7f, 0.05f }, { 1, 0.03f },
    };

    public static Piece Short(Color color) => Cut("Short hair", color, shortLine,
        new() { { 0, 0.016f }, { 0.5f, 0.009f }, { 1, 0.012f } }, 0.018f, tousled: 0.004f);

    public static Piece Cropped(Color color) => Cut("Cropped hair", color, shortLine, new() { { 0, 0.008f } }, 0.008f);

    /// <summary>Combed up from the forehead.</summary>
    public static Piece Quiff(Color color) => Cut("Quiff", color, shortLine,
        new() { { 0, 0.034f }, { 0.25f, 0.016f }, { 0.5f, 0.008f }, { 1, 0.012f } }, 0.022f, tousled: 0.003f, quiff: 0.022f);

    /// <summary>Thick strands that stand up as if there were always wind.</summary>
    public static Piece Windswept(Color color) => Cut("Windswept hair", color, shortLine,
        new() { { 0, 0.04f }, { 0.25f, 0.02f }, { 0.5f, 0.012f }, { 1, 0.02f } }, 0.034f, tousled: 0.011f, quiff: 0.034f);

    /// <summary>A round cloud of curls.</summary>
    public static Piece Curls(Color color) => Cut("Curls", color,
        new() { { 0, 0.182f }, { 0.25f, 0.165f }, { 0.42f, 0.1f }, { 0.6f, 0.08f }, { 1, 0.0f } },
        new() { { 0, 0.032f }, { 0.5f, 0.045f }, { 1, 0.045f } }, 0.05f, tousled: 0.007f);

    /// <summary>To the chin.</summary>
    public static Piece Bob(Color color) => Cut("Bob", color,
        new() { { 0, 0.172f }, { 0.22f, 0.16f }, { 0.36f, 0.08f }, { 0.5f, -0.01f }, { 1, -0.035f } },
        new() { { 0, 0.014f }, { 0.5f, 0.024f }, { 1, 0.026f } }, 0.02f);

    /// <summary>Down to the shoulders.</summary>
    public static Piece Long(Color color) => Cut("Long hair", color,
        new() { { 0, 0.184f }, { 0.22f, 0.165f }, { 0.38f, 0.07f }, { 0.52f, -0.06f }, { 0.7f, -0.13f }, { 1, -0.15f } },
        new() { { 0, 0.014f }, { 0.5f, 0.018f }, { 1, 0.024f } }, 0.02f);

    public static Piece Ponytail(Color color) => new("Ponytail", Skin.None, (into, _) =>
    {
        // The tail below is added even when a hat covers the crown, since Shape flattens only the
        // cap of hair.
        Combed(into, color);
        into.Tube(Chain.HairTail, color, new(0.18f, 0.03f, 0.03f, -0.105f), new(0.185f, 0.05f, 0.05f, -0.135f),
            new(0.11f, 0.075f, 0.06f, -0.162f), new(0, 0.06f, 0.05f, -0.155f), new(-0.09f, 0.015f, 0.015f, -0.135f));
    });

    public static Piece Bun(Color color) => new("Bun", Skin.None, (into, _) =>
    {
        Combed(into, color);
        // The ball's centre lies on the back of the skull: the ring of Heads.Skull at 0.20 ends at
        // -0.002 - 0.102 = -0.104. So about half of the ball stands out.
        into.Piece(HumanBone.Head, Shapes.Sphere(0.052f, 8).Moved(0, 0.205f, -0.105f).Tinted(color));
    });

    /// <summary>Around the mouth from ear to ear.</summary>
    public static Piece Beard(Color color) => new("Beard", Skin.None, (into, _) =>
        new Scalp(new() { { 0, -0.033f }, { 0.35f, -0.02f }, { 0.45f, 0.04f }, { 0.5f, 0.09f } },
            new() { { 0, 0.008f }, { 0.4f, 0.004f }, { 0.5f, -0.012f } })
        {
            // The strip of beard lies between the line above and this curve: from -0.033 to 0.022
            // at the front, and closing at 0.09 by the ears.
            Upper = new() { { 0, 0.022f }, { 0.18f, 0.026f }, { 0.32f, 0.06f }, { 0.45f, 0.09f } }, Top = 0, HangsBelow = -1,
        }.Cut(into, color));

    static void Combed(SkinBuilder into, Color color) => Shape(into, color, shortLine, new() { { 0, 0.01f } }, 0.012f, 0, 0);

    static Piece Cut(string name, Color color, Curve line, Curve thickness, float top, float tousled = 0, float quiff = 0) =>
        new(name, Skin.None, (into, _) => Shape(into, color, line, thickness, top, tousled, quiff));

    /// <summary>
    /// With the crown covered, tousling and quiff are dropped and Top is 0, or strands would come
    /// through the hat. Windswept hair then goes from 0.04 thick at the forehead to 0.004, but
    /// keeps its 0.02 at the neck.
    /// </summary>
    static void Shape(SkinBuilder into, Color color, Curve line, Curve thickness, float top, float tousled, float quiff) =>
        (into.Shows(Skin.Crown)
            ? new Scalp(line, thickness) { Top = top, Tousled = tousled, Quiff = quiff }
            : new(line, Pressed(thickness)) { Top = 0, Upper = hatBand }).Cut(into, color);

    /// <summary>No forelock looks through a hat.</summary>
    static Curve Pressed(Curve thickness) =>
        new() { { 0, 0.004f }, { 0.25f, 0.004f }, { 0.5f, thickness.At(0.5f) }, { 1, thickness.At(1) } };

    /// <summary>A hat presses the hair above this line flat.</summary>
    static readonly Curve hatBand = new() { { 0, 0.18f } };
}
