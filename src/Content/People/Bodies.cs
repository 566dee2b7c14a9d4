namespace Content.People;

/// <summary>Bare bodies with hands and feet. Clothes go over them.</summary>
static class Bodies
{
    const int Sides = 10;

    public static Mesh Body(Physique physique, Color skin) => new SkinBuilder()
        .Tube(Chain.Trunk, skin, Sides, physique.Trunk)
        .Tube(Chain.Trunk, skin, 8, new(1.44f, 0.17f, 0.14f, -0.012f), new(1.50f, Neck(physique), 0.122f, -0.006f), new(1.60f, Neck(physique), 0.118f, 0.004f))
        .Tubes(Chain.LeftArm, skin, 8, physique.Arm)
        .Tubes(Chain.LeftLeg, skin, 8, physique.Leg)
        .Pieces(HumanBone.LeftHand, Hand(skin))
        .Pieces(HumanBone.LeftFoot, Foot(skin))
        .Build("Body");

    static float Neck(Physique physique) => 0.104f + 0.012f * physique.Arms;

    /// <summary>Half closed, the palm towards the thigh.</summary>
    static Mesh Hand(Color skin) => Shapes.Combine(
        Shapes.Block(0.036f, 0.085f, 0.082f, 0.014f).Moved(0, -0.045f, 0.004f),
        Shapes.Block(0.032f, 0.075f, 0.074f, 0.013f).Turned(roll: 24).Moved(0.016f, -0.112f, 0.004f),
        Shapes.Block(0.026f, 0.07f, 0.026f, 0.01f).Turned(pitch: -38, roll: 12).Moved(0.012f, -0.058f, 0.053f)).Tinted(skin);

    static Mesh Foot(Color skin) =>
        Shapes.Block(0.08f, 0.065f, 0.23f, 0.025f).Moved(0, -0.045f, 0.055f).Tinted(skin);
}
