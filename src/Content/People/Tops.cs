/*
 * Builds upper-body garments as pieces whose callbacks draw on a SkinBuilder. Their trunk comes
 * from Hanging, mostly by way of the five-argument Shirt, which adds sleeves. Collars, panels and
 * stripes then go on top, and need a greater thickness or lift than the cloth, or they sink into
 * it. The skin flags have to grow with the sleeve: 0.17 covers shoulders, 0.36 upper arms too, 0.5
 * whole arms.
 */
namespace Content.People;

/// <summary>What is worn on the upper body.</summary>
static class Tops
{
    /// <summary>Heights from the ground.</summary>
    const float Hem = 0.885f, Collar = 1.478f;

    public static Piece TShirt(Color color) => new("T-shirt", Skin.Torso | Skin.Shoulders, (into, body) =>
        Shirt(into, body, color, 0.17f, 0.012f));

    /// <summary>With a collar and rolled sleeves.</summary>
    public static Piece Shirt(Color color) => new("Shirt", Skin.Torso | Skin.Shoulders | Skin.UpperArms, (into, body) =>
    {
        Shirt(into, body, color, 0.36f, 0.013f);
        Stand(into, color.Darker(0.08f), 1.45f, 0.036f, 0.012f);
        into.Panel(body, color.Darker(0.12f), 0.0165f, (0.89f, -0.012f, 0.012f), (1.455f, -0.012f, 0.012f));
    });

    /// <summary>Open over a shirt.</summary>
    public static Piece Jacket(Color color, Color shirt) => new("Jacket", Skin.Torso | Skin.Arms, (into, body) =>
    {
        Shirt(into, body, color, 0.535f, 0.022f);
        Stand(into, color.Darker(0.15f), 1.44f, 0.045f, 0.022f);
        // The shirt is only a wedge in its colour, lying 6 mm above the jacket and widening from 6
        // cm to 12 cm at the top.
        into.Panel(body, shirt, 0.028f, (0.89f, -0.03f, 0.03f), (1.455f, -0.06f, 0.06f));
    });

    public static Piece Hoodie(Color color) => new("Hoodie", Skin.Torso | Skin.Arms, (into, body) =>
    {
        Shirt(into, body, color, 0.525f, 0.022f);
        into.Tube(Chain.Trunk, color.Darker(0.1f), new(1.4f, 0.2f, 0.13f, -0.06f), new(1.45f, 0.24f, 0.19f, -0.045f),
            new(1.5f, 0.19f, 0.17f, -0.03f));
        into.Panel(body, color.Darker(0.12f), 0.027f, (0.95f, -0.12f, 0.12f), (1.07f, -0.075f, 0.075f));
    });

    /// <summary>With rings around the chest and the sleeves, as sailors like it.</summary>
    public static Piece Jersey(Color color, Color stripes) => new("Jersey", Skin.Torso | Skin.Arms, (into, body) =>
    {
        Shirt(into, body, color, 0.5f, 0.013f);
        // Six stripes, starting at 0.95 and ending with 1.375. Each is 0.036 high, under the
        // builder's limit of 0.055, so coarse figures get none.
        for (var y = 0.95f; y < 1.38f; y += 0.085f)
            into.Tube(Chain.Trunk, stripes, body.Trunk.Cut(y, y + 0.036f, 0.0165f));
        for (var y = 0.13f; y < 0.46f; y += 0.085f)
            into.Tubes(Chain.LeftArm, stripes, body.Arm.Cut(-y, -y - 0.036f, 0.0165f));
    });

    public static Piece TankTop(Color color) => new("Tank top", Skin.Torso, (into, body) =>
        into.Tube(Chain.Hem, color, Hanging(into, body, 1.44f, 0.012f)));

    public static void Shirt(SkinBuilder into, Physique body, Color color, float sleeve, float thickness)
    {
        // Arm heights fall below zero towards the hand, hence the minus before sleeve.
        into.Tube(Chain.Hem, color, Hanging(into, body, Collar, thickness))
            .Tubes(Chain.LeftArm, color, body.Arm.Cut(body.Arm[0].Y, -sleeve, thickness));
    }

    /// <summary>Wider at its lower end, where it hangs over the trousers.</summary>
    static Ring[] Hanging(SkinBuilder into, Physique body, float to, float thickness)
    {
        // Asking through Shows also records in Asked that this shape depends on the hem. With the
        // hem hidden, the cloth starts higher, at 1.02, and does not flare.
        if (!into.Shows(Skin.Hem))
            return body.Trunk.Cut(1.02f, to, thickness);
        var trunk = body.Trunk.Cut(Hem, to, thickness);
        // Cut keeps the order of the rows, so the first is the lower edge only while Trunk runs
        // upwards. The array is a new one; the body's own rows stay as they are.
        trunk[0] = trunk[0].Grown(0.013f);
        return trunk;
    }

    /// <summary>A collar around the neck.</summary>
    public static void Stand(SkinBuilder into, Color color, float from, float height, float thickness) =>
        into.Tube(Chain.Trunk, color, new(from, 0.16f + thickness, 0.15f + thickness, -0.014f),
            new(from + height, 0.128f + thickness, 0.128f + thickness, -0.006f));
}
