namespace Content.People;

static class Shoes
{
    public static Piece Sneakers(Color color, Color sole) => new("Sneakers", Skin.Feet, (into, _) =>
    {
        Sole(into, sole, 0.026f);
        Upper(into, color, 0.012f);
    });

    public static Piece Boots(Color color) => new("Boots", Skin.Feet, (into, body) =>
    {
        Sole(into, color.Darker(0.45f), 0.03f);
        Upper(into, color, 0.014f);
        Shaft(into, body, color, 0.66f);
    });

    public static Piece Flats(Color color) => new("Flats", Skin.Feet, (into, _) => Upper(into, color, 0.006f));

    public static void Shaft(SkinBuilder into, Physique body, Color color, float from) =>
        into.Tubes(Chain.LeftLeg, color, body.Leg.Cut(-from, -0.835f, 0.018f));

    public static void Upper(SkinBuilder into, Color color, float thickness) =>
        into.Tubes(Chain.LeftFoot, color, Array.ConvertAll(Bodies.Foot, ring => ring.Grown(thickness) with { Y = ring.Y * 1.07f, Z = ring.Z + thickness * 0.7f }));

    public static void Sole(SkinBuilder into, Color color, float height)
    {
        if (!into.IsCoarse)
            into.Tubes(Chain.LeftFoot, color, Array.ConvertAll(sole, ring => ring with { Depth = height, Z = -HumanSkeleton.AnkleHeight + height / 2 }));
    }

    static readonly Ring[] sole =
    [
        new(0.066f, 0.084f, 0, Square: 4), new(-0.14f, 0.116f, 0, Square: 4), new(-0.205f, 0.08f, 0, Square: 4),
    ];
}
