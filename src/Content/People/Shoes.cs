/*
 * Builds footwear as pieces whose callbacks lay tubes along the foot chain. Each shoe is a sole
 * plus an upper, both from fixed ring tables placed by SoleTop; boots add a shaft cut from the
 * wearer's own leg. Sole and Upper must share that height, or they come apart.
 */
namespace Content.People;

static class Shoes
{
    public static Piece Sneakers(Color color, Color sole) => new("Sneakers", Skin.Feet, (into, _) =>
    {
        Sole(into, sole);
        Upper(into, color, 0.012f);
    });

    public static Piece Boots(Color color) => new("Boots", Skin.Feet, (into, body) =>
    {
        Sole(into, color.Darker(0.45f));
        Upper(into, color, 0.014f);
        Shaft(into, body, color, 0.66f);
    });

    public static Piece Flats(Color color) => new("Flats", Skin.Feet, (into, _) =>
    {
        Sole(into, color.Darker(0.3f));
        Upper(into, color, 0.006f);
    });

    public static void Shaft(SkinBuilder into, Physique body, Color color, float from) =>
        into.Tubes(Chain.LeftLeg, color, body.Leg.Cut(-from, -0.835f, 0.018f));

    /// <summary>Stands on the sole; the heights are its own.</summary>
    public static void Upper(SkinBuilder into, Color color, float thickness) =>
        into.Tubes(Chain.LeftFoot, color, Array.ConvertAll(upper, ring =>
        {
            var height = ring.Depth + thickness;
            // Every underside ends up 13 mm below the sole's top, so no gap shows. A depth of
            // 0.075 with thickness 0.012 gives height 0.087 and Z = SoleTop + 0.0305.
            return ring.Grown(thickness) with { Depth = height, Z = SoleTop - 0.013f + height / 2 };
        }));

    public static void Sole(SkinBuilder into, Color color)
    {
        // At 0.271 long the sole passes Tube's own limit for short tubes, so it has to be skipped
        // here.
        if (!into.IsCoarse)
            into.Tubes(Chain.LeftFoot, color, Array.ConvertAll(sole, ring =>
                ring with { Depth = SoleHeight, Z = SoleTop - SoleHeight / 2 }));
    }

    /// <summary>Seen from the ankle.</summary>
    const float SoleHeight = 0.025f, SoleTop = SoleHeight - HumanSkeleton.AnkleHeight;

    static readonly Ring[] upper =
    [
        new(0.056f, 0.055f, 0.075f), new(-0.015f, 0.07f, 0.105f), new(-0.075f, 0.084f, 0.078f, Square: 2.6f),
        new(-0.14f, 0.092f, 0.052f, Square: 2.6f), new(-0.195f, 0.066f, 0.032f, Square: 2.6f),
    ];

    /// <summary>
    /// Depth is 0 because Sole sets it for each ring.
    /// </summary>
    static readonly Ring[] sole =
    [
        new(0.066f, 0.084f, 0, Square: 4), new(-0.14f, 0.116f, 0, Square: 4), new(-0.205f, 0.08f, 0, Square: 4),
    ];
}
