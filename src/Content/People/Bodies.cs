/*
 * Makes the bare skin that Figure lists before a person's clothes. Bare keeps three pieces for
 * each skin colour, and a piece only stores a function that draws once it is cut with a builder
 * and a body. The builder is told beforehand what the clothes hide, so Shows can leave out covered
 * sections. The rings of hands and feet are fixed, while trunk, arms and legs come from the body.
 */
using System.Collections.Concurrent;

namespace Content.People;

/// <summary>Bare skin below the neck.</summary>
static class Bodies
{
    static readonly ConcurrentDictionary<Color, Piece[]> bare = new();

    /// <summary>
    /// Everyone with this colour shares the same array, so callers must not change it. It can be
    /// shared because the body comes in only at cutting.
    /// </summary>
    public static Piece[] Bare(Color skin) => bare.GetOrAdd(skin, static skin => [Trunk(skin), Arms(skin), Legs(skin)]);

    static Piece Trunk(Color skin) => new("Trunk", Skin.None, (into, body) =>
    {
        // Drawn without asking Shows, so the neck is there whatever is worn.
        into.Tube(Chain.Trunk, skin, new(1.45f, 0.15f, 0.12f, -0.012f), Neck(body, 1.49f, -0.008f), Neck(body, 1.6f, 0.002f));
        if (into.Shows(Skin.Torso))
            into.Tube(Chain.Trunk, skin, body.Trunk.Cut(0.95f, 1.5f));
        // Overlaps the torso from 0.95 to 1.02, so no gap opens where both tubes meet.
        if (into.Shows(Skin.Hips))
            into.Tube(Chain.Trunk, skin, body.Trunk.Cut(0.8f, 1.02f));
    });

    static Piece Arms(Color skin) => new("Arms", Skin.None, (into, body) =>
    {
        Limbs(into, skin, Chain.LeftArm, body.Arm, into.Shows(Skin.Shoulders) ? 0 : 0.13f,
            into.Shows(Skin.UpperArms), into.Shows(Skin.Forearms), 0.285f);
        if (into.Shows(Skin.Hands))
            Hands(into, skin);
    });

    static Piece Legs(Color skin) => new("Legs", Skin.None, (into, body) =>
    {
        Limbs(into, skin, Chain.LeftLeg, body.Leg, 0, into.Shows(Skin.Thighs), into.Shows(Skin.Shins), 0.42f);
        if (into.Shows(Skin.Feet))
            into.Tubes(Chain.LeftFoot, skin, Foot);
    });

    /// <summary>Half closed, the palm towards the thigh. Gloves are thicker hands.</summary>
    public static void Hands(SkinBuilder into, Color color, float thickness = 0)
    {
        // The coarse hand is one tube of two rings and has no thumb.
        var fingers = into.IsCoarse ? [hand[0], hand[2]] : hand;
        into.Tubes(Chain.LeftHand, color, Array.ConvertAll(fingers, ring => ring.Grown(thickness)));
        if (!into.IsCoarse)
            into.Tubes(Chain.LeftThumb, color, Array.ConvertAll(thumb, ring => ring.Grown(thickness)));
    }

    static readonly Ring[] hand =
    [
        new(0.005f, 0.04f, 0.054f),
        new(-0.06f, 0.042f, 0.086f, 0.004f, Square: 3),
        new(-0.1f, 0.046f, 0.086f, 0.004f, 0.006f, Square: 3, Tilt: -30),
        new(-0.112f, 0.046f, 0.078f, 0.002f, 0.032f, Square: 3, Tilt: -95),
    ];

    static readonly Ring[] thumb =
    [
        new(-0.025f, 0.02f, 0.02f, 0.018f, 0.004f),
        new(-0.058f, 0.027f, 0.026f, 0.052f, 0.012f),
        new(-0.092f, 0.02f, 0.02f, 0.056f, 0.022f),
    ];

    /// <summary>From the heel to the toes, the sole at -0.08.</summary>
    public static readonly Ring[] Foot =
    [
        new(0.05f, 0.055f, 0.066f, -0.044f),
        new(-0.02f, 0.072f, 0.1f, -0.028f),
        new(-0.075f, 0.084f, 0.064f, -0.048f, Square: 2.6f),
        new(-0.135f, 0.092f, 0.044f, -0.058f, Square: 2.6f),
        new(-0.185f, 0.07f, 0.028f, -0.066f, Square: 2.6f),
    ];

    static Ring Neck(Physique body, float y, float z) => new(y, 0.1f + 0.016f * body.Arms, 0.104f + 0.014f * body.Arms, z);

    /// <summary>
    /// Draws one tube through the joint if both halves show, and nothing if neither does. A single
    /// half runs a little past the joint: for an arm with its joint at 0.285, the forearm alone
    /// starts at -0.225 and the upper arm alone ends at -0.325. The value of from counts only when
    /// the upper half shows.
    /// </summary>
    static void Limbs(SkinBuilder into, Color skin, Chain chain, Ring[] limb, float from, bool upper, bool lower, float joint)
    {
        if (upper || lower)
            into.Tubes(chain, skin, limb.Cut(
                upper ? MathF.Min(limb[0].Y, -from) : -joint + 0.06f,
                lower ? limb[^1].Y : -joint - 0.04f));
    }
}
