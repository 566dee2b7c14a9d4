namespace Content.People;

/// <summary>
/// The hero flies like a kite: its sign stands on chest and back, and a scarf is the tail. Teal and night grey with signs of
/// yellow, so that the figure is found at once in a bright street, also from behind.
/// </summary>
static class HeroSuit
{
    public static readonly Color Night = Color.Hex(0x27303F);

    public static readonly Color Band = Color.Hex(0x149C96), Sign = Color.Hex(0xFFC52E);

    public static Piece[] Whole(Color main, Color sign) => [Suit(main, sign), Belt(sign), Gloves(main, sign), Boots(main, sign)];

    static Piece Suit(Color main, Color sign) => new("Suit", Skin.Torso | Skin.Arms | Skin.Legs, (into, body) =>
    {
        into.Tube(Chain.Trunk, main, body.Trunk.Cut(0.93f, 1.478f, 0.005f))
            .Tubes(Chain.LeftArm, main, body.Arm.Cut(body.Arm[0].Y, -0.15f, 0.005f))
            .Tubes(Chain.LeftArm, Night, body.Arm.Cut(-0.14f, -0.5f, 0.003f))
            .Tube(Chain.Trunk, Night, body.Trunk.Cut(body.Trunk[0].Y, 0.97f, 0.004f))
            .Tubes(Chain.LeftLeg, Night, body.Leg.Cut(body.Leg[0].Y, -0.56f, 0.003f));
        foreach (var back in (ReadOnlySpan<bool>)[false, true])
        {
            Flanks(into, body, back);
            Kite(into, body, sign, back);
        }
    });

    static Piece Belt(Color sign) => new("Belt", Skin.None, (into, body) => into
        .Tube(Chain.Trunk, sign, body.Trunk.Cut(0.95f, 0.99f, 0.014f))
        .Panel(body, Night, 0.022f, (0.952f, -0.028f, 0.028f), (0.988f, -0.028f, 0.028f)));

    static Piece Gloves(Color main, Color sign) => new("Gloves", Skin.Hands, (into, body) =>
    {
        Bodies.Hands(into, main, 0.004f);
        into.Tubes(Chain.LeftArm, main, Cuff(body.Arm, 0.4f, 0.55f)).Tubes(Chain.LeftArm, sign, Trim(body.Arm, 0.395f));
    });

    public static Piece Boots(Color main, Color sign) => new("Boots", Skin.Feet, (into, body) =>
    {
        Shoes.Sole(into, sign);
        Shoes.Upper(into, main, 0.013f);
        into.Tubes(Chain.LeftLeg, main, Cuff(body.Leg, 0.52f, 0.835f)).Tubes(Chain.LeftLeg, sign, Trim(body.Leg, 0.515f));
    });

    public static Piece Scarf(Color cloth) => new("Scarf", Skin.None, (into, _) => into.Tube(Chain.Trunk, cloth,
        new(1.445f, 0.19f, 0.165f, -0.012f), new(1.475f, 0.225f, 0.2f, -0.006f),
        new(1.515f, 0.19f, 0.18f, 0.002f), new(1.535f, 0.13f, 0.13f, 0)));

    /// <summary>For the chest bone.</summary>
    public static SceneObject[] ScarfEnds(Color cloth, Color band) =>
        [People.ScarfEnds.End(-0.065f, 0.142f, cloth, band), People.ScarfEnds.End(0.055f, 0.112f, cloth, band)];

    /// <summary>Two plates on straps, as seen from the chest; worn while there is armour left.</summary>
    public static Mesh Vest(Color cloth, Color metal) => Shapes.Combine(Plate(cloth, metal, 0.148f), Plate(cloth, metal, -0.146f),
        Strap(cloth, 0.105f, 0.14f), Strap(cloth, 0.105f, -0.14f), Strap(cloth, -0.105f, 0.14f), Strap(cloth, -0.105f, -0.14f));

    static Mesh Plate(Color cloth, Color metal, float z) => Shapes.Combine(
        Shapes.Block(0.31f, 0.31f, 0.05f, 0.02f).Moved(0, 0.035f, z).Tinted(cloth),
        Shapes.Block(0.2f, 0.17f, 0.065f, 0.015f).Moved(0, 0.045f, z).Tinted(metal));

    static Mesh Strap(Color cloth, float x, float z) =>
        Things.Crafting.Beam(cloth.Darker(0.15f), new(x, 0.15f, z), new(x, 0.25f, 0), 0.035f);

    static Ring[] Cuff(Ring[] limb, float from, float to) =>
        [limb.At(-from).Grown(0.016f), limb.At(-from - 0.04f).Grown(0.011f), limb.At(-to).Grown(0.01f)];

    static Ring[] Trim(Ring[] limb, float at) => limb.Cut(-at, -at - 0.022f, 0.019f);

    /// <summary>Dark from the arms down to the belt: broad shoulders, slim waist, also from behind.</summary>
    static void Flanks(SkinBuilder into, Physique body, bool back)
    {
        const float lift = 0.009f;
        (float Y, float Inner)[] edge = [(0.99f, 0.105f), (1.1f, 0.088f), (1.215f, 0.122f), (1.31f, 0.18f)];
        for (var i = 1; i < edge.Length; i++)
        {
            var (low, high) = (Outward(edge[i - 1]), Outward(edge[i]));
            into.Panel(body, Night, lift, low, high, back)
                .Panel(body, Night, lift, (low.Y, -low.To, -low.From), (high.Y, -high.To, -high.From), back);
        }

        (float Y, float From, float To) Outward((float Y, float Inner) at) =>
            (at.Y, at.Inner, body.Trunk.At(at.Y).Width / 2 + lift);
    }

    /// <summary>A diamond, one half in the shade, and the first bow of its tail.</summary>
    static void Kite(SkinBuilder into, Physique body, Color sign, bool back)
    {
        foreach (var (from, to, color) in new[] { (-1, 0, sign), (0, 1, sign.Darker(0.22f)) })
            into.Panel(body, color, 0.011f, (1.19f, 0, 0), (1.325f, from * 0.072f, to * 0.072f), back)
                .Panel(body, color, 0.011f, (1.325f, from * 0.072f, to * 0.072f), (1.4f, 0, 0), back)
                .Panel(body, color, 0.011f, (1.13f, from * 0.024f, to * 0.024f), (1.155f, 0, 0), back)
                .Panel(body, color, 0.011f, (1.155f, 0, 0), (1.18f, from * 0.024f, to * 0.024f), back);
    }
}
