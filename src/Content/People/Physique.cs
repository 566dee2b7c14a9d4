namespace Content.People;

/// <summary>
/// The proportions of a body on the one skeleton. Everything worn is cut from the same sections, a little wider, so that any
/// piece fits anybody.
/// </summary>
/// <param name="ShoulderJoint">How far the arms hang from the middle, in metres.</param>
/// <param name="Bust">Pushes the chest forward, in metres.</param>
/// <param name="Belly">Pushes the waist forward, in metres.</param>
sealed record Physique(
    float Shoulders = 1, float Chest = 1, float Waist = 1, float Hips = 1, float Arms = 1, float Legs = 1,
    float ShoulderJoint = 0.18f, float Bust = 0, float Belly = 0)
{
    public static readonly Physique Man = new();
    public static readonly Physique Woman = new(0.86f, 0.84f, 0.82f, 0.97f, 0.8f, 0.93f, 0.156f, Bust: 0.038f);
    public static readonly Physique Hero = new(1.12f, 1.15f, 0.98f, 1.04f, 1.22f, 1.07f, 0.198f);
    public static readonly Physique Heroine = Woman with { Shoulders = 0.92f, Arms = 0.9f, Legs = 0.98f };
    public static readonly Physique Heavy = new(1.12f, 1.22f, 1.42f, 1.22f, 1.2f, 1.18f, 0.205f, Belly: 0.04f);

    public bool IsWoman => Bust > 0;

    /// <summary>From the crotch to the root of the neck; heights count from the ground.</summary>
    public Ring[] Trunk =>
    [
        new(0.81f, 0.09f * Hips, 0.08f * Hips, -0.012f),
        new(0.85f, 0.26f * Hips, 0.17f * Hips, -0.016f, Square: 2.5f),
        new(0.90f, 0.35f * Hips, 0.232f * Hips, -0.018f, Square: 2.5f),
        new(0.97f, 0.335f * Hips, 0.214f * Hips, -0.008f + Belly * 0.4f, Square: 2.4f),
        new(1.1f, 0.288f * Waist, 0.19f * Waist, 0.003f + Belly),
        new(1.215f, 0.325f * (Chest + Waist) / 2, 0.212f * (Chest + Waist) / 2, 0.004f + Belly * 0.6f + Bust * 0.3f),
        new(1.30f, 0.355f * Chest, (0.226f + Bust) * Chest, 0.004f + Bust * 0.6f, Square: 2.5f),
        new(1.375f, 0.335f * Shoulders, 0.205f * Chest, -0.004f + Bust * 0.15f, Square: 2.4f),
        new(1.425f, 0.285f * Shoulders, 0.172f * Chest, -0.012f),
        new(1.46f, 0.19f * Shoulders, 0.14f, -0.014f),
        new(1.495f, 0.126f, 0.124f, -0.01f),
    ];

    /// <summary>Of the left arm, from inside the chest over the shoulder joint at height 0 down to the wrist.</summary>
    public Ring[] Arm =>
    [
        new(-0.034f, 0.1f * MathF.Sqrt(Arms), 0.12f * MathF.Sqrt(Arms), -0.006f, 0.07f, Tilt: 90),
        new(-0.043f, 0.111f * MathF.Sqrt(Arms), 0.136f * MathF.Sqrt(Arms), -0.004f, 0.029f, Tilt: 58),
        new(-0.054f, 0.112f * MathF.Sqrt(Arms), 0.136f * Arms, -0.003f, 0.008f, Tilt: 38),
        new(-0.084f, 0.107f * Arms, 0.124f * Arms, 0, 0, Tilt: 13),
        new(-0.235f, 0.079f * Arms, 0.086f * Arms),
        new(-0.285f, 0.078f * Arms, 0.081f * Arms, -0.002f),
        new(-0.34f, 0.083f * Arms, 0.083f * Arms),
        new(-0.48f, 0.058f * Arms, 0.064f * Arms),
        new(-0.55f, 0.045f * MathF.Sqrt(Arms), 0.057f * MathF.Sqrt(Arms)),
    ];

    /// <summary>Of the left leg, from inside the hips over the hip joint at height 0 down to the ankle.</summary>
    public Ring[] Leg =>
    [
        new(0.03f, 0.13f * Legs, 0.155f * Legs, -0.012f, 0.006f, Tilt: 32),
        new(-0.03f, 0.15f * Legs, 0.184f * Legs, -0.012f, 0.008f, Tilt: 22),
        new(-0.11f, 0.162f * Legs, 0.186f * Legs, -0.006f, 0.004f, Tilt: 4),
        new(-0.37f, 0.117f * Legs, 0.13f * Legs, 0.005f),
        new(-0.42f, 0.111f * Legs, 0.122f * Legs, 0.006f),
        new(-0.465f, 0.106f * Legs, 0.116f * Legs),
        new(-0.56f, 0.112f * Legs, 0.126f * Legs, -0.013f),
        new(-0.78f, 0.07f * Legs, 0.078f * Legs, -0.004f),
        new(-0.835f, 0.068f * Legs, 0.076f * Legs),
    ];

    /// <summary>The skeleton with this body's shoulders.</summary>
    public SceneObject Skeleton()
    {
        var hips = HumanSkeleton.Build();
        var bones = HumanSkeleton.BonesBelow(hips);
        foreach (var arm in (ReadOnlySpan<HumanBone>)[HumanBone.LeftUpperArm, HumanBone.RightUpperArm])
        {
            var place = bones[(int)arm].Transform.LocalPosition;
            var shift = ShoulderJoint - MathF.Abs(HumanSkeleton.Joint(arm).X);
            bones[(int)arm].Transform.LocalPosition = place with { X = place.X + shift * MathF.Sign(place.X) };
        }
        return hips;
    }
}
