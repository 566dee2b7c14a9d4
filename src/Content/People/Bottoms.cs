namespace Content.People;

/// <summary>What is worn on hips and legs.</summary>
static class Bottoms
{
    public static Piece Trousers(Color color) => new("Trousers", Skin.Legs, (into, body) =>
        Legs(into, body, color, 0.832f, 0.012f));

    /// <summary>Tighter, with turned-up hems.</summary>
    public static Piece Jeans(Color color) => new("Jeans", Skin.Legs, (into, body) =>
    {
        Legs(into, body, color, 0.8f, 0.008f);
        into.Tubes(Chain.LeftLeg, color.Lighter(0.25f), body.Leg.Cut(-0.775f, -0.828f, 0.014f));
    });

    /// <summary>With a stripe down each side and a tight end.</summary>
    public static Piece Joggers(Color color, Color stripe) => new("Joggers", Skin.Legs, (into, body) =>
    {
        Legs(into, body, color, 0.8f, 0.014f);
        into.Tubes(Chain.LeftLeg, color.Darker(0.2f), body.Leg.Cut(-0.775f, -0.82f, 0.01f))
            .Tubes(Chain.LeftLeg, stripe, Array.ConvertAll(body.Leg.Cut(-0.1f, -0.77f, 0.014f), ring =>
                ring with { X = ring.X - ring.Width / 2 + 0.004f, Width = 0.014f, Depth = 0.042f }));
    });

    public static Piece Shorts(Color color) => new("Shorts", Skin.Hips, (into, body) => Legs(into, body, color, 0.36f, 0.018f));

    /// <summary>Like a second skin, with a stripe down each side.</summary>
    /// <param name="length">From the hip joint down, in metres.</param>
    public static Piece Tights(Color color, Color stripe, float length) => new("Tights", Skin.None, (into, body) =>
    {
        const float Thickness = 0.007f;
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(body.Trunk[0].Y, 0.99f, Thickness))
            .Tubes(Chain.LeftLeg, color, body.Leg.Cut(body.Leg[0].Y, -length, Thickness))
            .Tubes(Chain.LeftLeg, stripe, body.Leg.Cut(-length + 0.025f, -length, Thickness + 0.004f));
    });

    public static Piece Skirt(Color color) => new("Skirt", Skin.Hips | Skin.Hem, (into, body) =>
        Flare(into, body, color, 0.56f, 1.06f));

    /// <summary>From the shoulders to the knees in one piece.</summary>
    public static Piece Dress(Color color) => new("Dress", Skin.Hips | Skin.Torso, (into, body) =>
    {
        Flare(into, body, color, 0.5f, 1.1f);
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(1.06f, 1.45f, 0.01f));
        into.Tube(Chain.Trunk, color.Darker(0.25f), body.Trunk.Cut(1.07f, 1.11f, 0.024f));
    });

    static void Legs(SkinBuilder into, Physique body, Color color, float length, float thickness)
    {
        // Slim at the hips, where shirts hang over.
        var leg = body.Leg.Cut(body.Leg[0].Y, -length, thickness);
        (leg[0], leg[1]) = (leg[0].Grown(0.003f - thickness), leg[1].Grown(0.003f - thickness));
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(body.Trunk[0].Y, into.IsCoarse ? 0.89f : 0.94f, 0.003f))
            .Tubes(Chain.LeftLeg, color, into.IsCoarse ? leg[1..] : leg);
    }

    /// <summary>Hangs from the waist, wider at the hem; both are heights from the ground.</summary>
    public static void Flare(SkinBuilder into, Physique body, Color color, float hem, float waist)
    {
        var hips = body.Trunk.At(0.9f).Grown(0.022f);
        into.Tube(Chain.Skirt, color,
            [hips with { Y = hem, Width = hips.Width * 1.22f, Depth = hips.Depth * 1.45f, Z = 0.005f },
            hips with { Y = (hem + 0.9f) / 2, Width = hips.Width * 1.1f, Depth = hips.Depth * 1.2f, Z = -0.005f },
            .. body.Trunk.Cut(0.9f, waist, 0.023f)]);
    }
}
