namespace Content.Places.Club;

/// <summary>A meteor at night: hot light before violet and blue.</summary>
static class ClubColors
{
    public static readonly Color Pink = Color.Hex(0xFF2F92), Purple = Color.Hex(0x8B3DFF), Azure = Color.Hex(0x1FB6FF);
    public static readonly Color Amber = Color.Hex(0xFF9A2B), Lime = Color.Hex(0x3BFFB4);

    public static readonly Color Night = Color.Hex(0x1B1430), Plum = Color.Hex(0x35224F), Velvet = Color.Hex(0x7A1F52);

    static readonly Color[] lights = [Pink, Purple, Azure, Amber, Lime];

    /// <summary>One after the other, without an end; parts of a step are mixed.</summary>
    public static Color Light(float step)
    {
        var at = Maths.Repeat(step, lights.Length);
        return Color.Lerp(lights[(int)at % lights.Length], lights[((int)at + 1) % lights.Length], at % 1);
    }
}
