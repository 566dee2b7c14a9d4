namespace Content.People.Winged;

/// <summary>One of the feathers along a wing.</summary>
/// <param name="Joint">On which it sits.</param>
/// <param name="At">How far out along that joint's bone.</param>
/// <param name="Spread">Where it points with the wing open: degrees up from straight out.</param>
sealed record Feather(WingJoint Joint, float At, float Length, float Spread)
{
    /// <summary>With the wing folded: nearly down, the outer ones away from him.</summary>
    public float Folded => -94 + 0.16f * (Spread + 100);

    const float Width = 0.1f, Thickness = 0.007f;

    static readonly Color shaft = Color.Hex(0xF4F2EA), down = Color.Hex(0xB9C4CF), tip = Color.Hex(0x2E3440);

    /// <summary>From the inside out. The long ones at the hand carry a flight, and part like fingers.</summary>
    public static readonly Feather[] All =
    [
        new(WingJoint.Arm, 0.05f, 0.3f, -100), new(WingJoint.Arm, 0.14f, 0.34f, -98),
        new(WingJoint.Forearm, 0, 0.38f, -96), new(WingJoint.Forearm, 0.08f, 0.4f, -93), new(WingJoint.Forearm, 0.16f, 0.41f, -90),
        new(WingJoint.Forearm, 0.24f, 0.42f, -86), new(WingJoint.Forearm, 0.31f, 0.45f, -80),
        new(WingJoint.Hand, 0.01f, 0.49f, -71), new(WingJoint.Hand, 0.05f, 0.54f, -61), new(WingJoint.Hand, 0.09f, 0.59f, -51),
        new(WingJoint.Hand, 0.12f, 0.62f, -41), new(WingJoint.Hand, 0.15f, 0.63f, -31), new(WingJoint.Hand, 0.17f, 0.62f, -21),
        new(WingJoint.Hand, 0.18f, 0.58f, -11),
    ];

    /// <summary>Points along x.</summary>
    public Mesh Build()
    {
        var (root, dark) = (Length * 0.05f, Joint == WingJoint.Hand ? Length * 0.62f : Length);
        var half = Width / 2;
        var vane = Shapes.Extrusion(
            [new(root, -half * 0.5f), new(root, half * 0.5f), new(Length * 0.3f, half), new(dark, half * 0.92f), new(dark, -half * 0.92f),
                new(Length * 0.3f, -half)], Thickness).Tinted(shaft);
        var cover = Shapes.Extrusion(
            [new(0, -half), new(0, half), new(Length * 0.36f, half * 0.9f), new(Length * 0.44f, 0), new(Length * 0.36f, -half * 0.9f)],
            Thickness * 3.6f).Tinted(down);
        var end = Joint == WingJoint.Hand
            ? Shapes.Extrusion([new(dark, -half * 0.92f), new(dark, half * 0.92f), new(Length * 0.9f, half * 0.6f), new(Length, 0),
                new(Length * 0.9f, -half * 0.6f)], Thickness).Tinted(tip)
            : Shapes.Extrusion([new(dark, -half * 0.92f), new(dark, half * 0.92f), new(dark + half * 0.7f, 0)], Thickness).Tinted(shaft);
        return Shapes.Combine(vane, cover, end);
    }
}
