namespace Content.People;

/// <summary>What is worn on the upper body.</summary>
static class Tops
{
    const int Sides = 10;

    /// <summary>Heights from the ground.</summary>
    const float Hem = 0.885f, Collar = 1.478f;

    public static Piece TShirt(Color color) => new("T-shirt", Skin.Torso | Skin.Shoulders, (into, body) => Shirt(into, body, color, 0.17f, 0.012f));

    /// <summary>With a collar and rolled sleeves.</summary>
    public static Piece Shirt(Color color) => new("Shirt", Skin.Torso | Skin.Shoulders | Skin.UpperArms, (into, body) =>
    {
        Shirt(into, body, color, 0.36f, 0.013f);
        Stand(into, color.Darker(0.08f), 1.452f, 0.034f, 0.012f);
        into.Tube(Chain.Trunk, color.Darker(0.08f), 4, Strip(body, 0.93f, 1.44f, 0.022f, 0.016f));
    });

    public static Piece Jacket(Color color, Color shirt) => new("Jacket", Skin.Torso | Skin.Arms, (into, body) =>
    {
        Shirt(into, body, color, 0.535f, 0.022f);
        Stand(into, color.Darker(0.15f), 1.44f, 0.045f, 0.022f);
        into.Tube(Chain.Trunk, shirt, 4, [.. Strip(body, 1.1f, 1.465f, 0.15f, 0.0255f).Select(ring => ring with { Width = 0.015f + (ring.Y - 1.1f) * 0.36f })]);
    });

    public static Piece Hoodie(Color color) => new("Hoodie", Skin.Torso | Skin.Arms, (into, body) =>
    {
        Shirt(into, body, color, 0.525f, 0.024f);
        into.Tube(Chain.Trunk, color.Darker(0.1f), 8, new(1.41f, 0.2f, 0.15f, -0.05f), new(1.455f, 0.25f, 0.2f, -0.045f), new(1.52f, 0.2f, 0.18f, -0.04f));
        into.Tube(Chain.Trunk, color.Darker(0.1f), 4, Strip(body, 0.97f, 1.1f, 0.22f, 0.034f));
    });

    public static Piece TankTop(Color color) => new("Tank top", Skin.Torso, (into, body) =>
        into.Tube(Chain.Trunk, color, Sides, body.Trunk.Cut(0.93f, 1.44f, 0.01f)));

    public static void Shirt(SkinBuilder into, Physique body, Color color, float sleeve, float thickness)
    {
        var trunk = body.Trunk.Cut(Hem, Collar, thickness);
        trunk[0] = trunk[0].Grown(0.008f);
        into.Tube(Chain.Trunk, color, Sides, trunk).Tubes(Chain.LeftArm, color, 7, body.Arm.Cut(body.Arm[0].Y, -sleeve, thickness));
    }

    /// <summary>A collar around the neck.</summary>
    public static void Stand(SkinBuilder into, Color color, float from, float height, float thickness) =>
        into.Tube(Chain.Trunk, color, 8, new(from, 0.16f + thickness, 0.15f + thickness, -0.014f), new(from + height, 0.128f + thickness, 0.128f + thickness, -0.006f));

    /// <summary>A flat band down the front.</summary>
    public static Ring[] Strip(Physique body, float from, float to, float width, float thickness) =>
        [.. body.Trunk.Cut(from, to).Select(ring => new Ring(ring.Y, width, 0.03f, ring.Front(0) + thickness - 0.015f, Square: 3))];
}
