using Content.People;

namespace Content.Wardrobe;

/// <summary>Pale and light, with a sash in the hero's colour: it leaves the arms free for swords.</summary>
static class SwordSuit
{
    /// <summary>Metres from the hip.</summary>
    const float Hem = -0.25f;

    static readonly Color linen = Color.Hex(0xE8E4DA);

    public static Piece[] Whole => [Tunic, Leggings, Guards, HeroSuit.Boots(HeroSuit.Night, linen)];

    static Piece Tunic => new("Tunic", Skin.Torso, (into, body) =>
    {
        Bottoms.Flare(into, body, linen, hem: 0.7f, waist: 1.04f);
        into.Tube(Chain.Trunk, linen, body.Trunk.Cut(1, 1.445f, 0.012f)).Tube(Chain.Trunk, Dye.Any, body.Trunk.Cut(1.02f, 1.12f, 0.03f))
            .Tube(Chain.Trunk, HeroSuit.Sign, body.Trunk.Cut(1.06f, 1.08f, 0.035f));
        // Its left side lies over the right one.
        foreach (var (side, lift) in new[] { (-1, 0.016f), (1, 0.019f) })
            into.Panel(body, Dye.Any, lift, (1.1f, side * -0.055f - 0.022f, side * -0.055f + 0.022f),
                (1.44f, side * 0.09f - 0.022f, side * 0.09f + 0.022f));
    });

    /// <summary>As pale as the tunic down to its hem: a leg that swings back pushes through it.</summary>
    static Piece Leggings => new("Leggings", Skin.Legs, (into, body) => into
        .Tube(Chain.Trunk, linen, body.Trunk.Cut(body.Trunk[0].Y, 0.97f, 0.004f))
        .Tubes(Chain.LeftLeg, linen, body.Leg.Cut(body.Leg[0].Y, Hem, 0.003f))
        .Tubes(Chain.LeftLeg, HeroSuit.Night, body.Leg.Cut(Hem, -0.56f, 0.003f)));

    /// <summary>Around the forearms.</summary>
    static Piece Guards => new("Guards", Skin.None, (into, body) => into
        .Tubes(Chain.LeftArm, HeroSuit.Night, body.Arm.Cut(-0.33f, -0.54f, 0.008f))
        .Tubes(Chain.LeftArm, Dye.Any, body.Arm.Cut(-0.35f, -0.375f, 0.012f))
        .Tubes(Chain.LeftArm, Dye.Any, body.Arm.Cut(-0.49f, -0.515f, 0.012f)));
}
