namespace Content.People;

/// <summary>
/// The proportions of a body on the one skeleton. Everything worn is cut from the same sections, a little wider, so that any
/// piece fits anybody.
/// </summary>
sealed record Physique(float Shoulders = 1, float Chest = 1, float Waist = 1, float Hips = 1, float Arms = 1, float Legs = 1, float Bust = 0)
{
    public static readonly Physique Man = new();
    public static readonly Physique Woman = new(0.87f, 0.86f, 0.84f, 1.03f, 0.8f, 0.93f, 0.045f);
    public static readonly Physique Hero = new(1.14f, 1.16f, 1, 1.02f, 1.28f, 1.12f);
    public static readonly Physique Heavy = new(1.1f, 1.22f, 1.55f, 1.28f, 1.24f, 1.2f, 0.02f);

    /// <summary>From the crotch to the collar; heights count from the ground.</summary>
    public Ring[] Trunk =>
    [
        new(0.83f, 0.17f * Hips, 0.13f * Hips, -0.005f),
        new(0.87f, 0.31f * Hips, 0.20f * Hips, -0.01f, Square: 2.6f),
        new(0.93f, 0.352f * Hips, 0.226f * Hips, -0.012f, Square: 2.6f),
        new(1.0f, 0.325f * Hips, 0.212f * Hips, -0.006f),
        new(1.09f, 0.275f * Waist, 0.185f * Waist, 0.004f * Waist),
        new(1.20f, 0.315f * (Chest + Waist) / 2, 0.205f * (Chest + Waist) / 2, 0.004f + Bust * 0.3f),
        new(1.30f, 0.355f * Chest, (0.22f + Bust) * Chest, 0.006f + Bust * 0.55f, Square: 2.6f),
        new(1.385f, 0.385f * Shoulders, 0.195f * Chest, 0, Square: 2.4f),
        new(1.435f, 0.325f * Shoulders, 0.155f * Chest, -0.006f, Square: 2.2f),
        new(1.47f, 0.19f * Shoulders, 0.135f, -0.01f),
        new(1.495f, 0.13f, 0.125f, -0.01f),
    ];

    /// <summary>The left arm's sections lean towards the body at the top, where the shoulder is.</summary>
    const float Inwards = 0.012f;

    /// <summary>From the shoulder joint down to the wrist.</summary>
    public Ring[] Arm =>
    [
        new(0.03f, 0.03f * Arms, 0.06f * Arms, 0, Inwards),
        new(0.012f, 0.085f * Arms, 0.105f * Arms, 0, Inwards),
        new(-0.03f, 0.112f * Arms, 0.128f * Arms, 0, Inwards / 2),
        new(-0.12f, 0.1f * Arms, 0.112f * Arms, 0.004f),
        new(-0.24f, 0.08f * Arms, 0.086f * Arms),
        new(-0.29f, 0.078f * Arms, 0.08f * Arms),
        new(-0.35f, 0.084f * Arms, 0.084f * Arms),
        new(-0.46f, 0.063f * Arms, 0.066f * Arms),
        new(-0.54f, 0.048f * MathF.Sqrt(Arms), 0.058f * MathF.Sqrt(Arms)),
    ];

    /// <summary>From the hip joint down to the ankle.</summary>
    public Ring[] Leg =>
    [
        new(0.03f, 0.07f * Legs, 0.1f * Legs, -0.008f, 0.01f),
        new(-0.01f, 0.15f * Legs, 0.178f * Legs, -0.008f, 0.008f),
        new(-0.09f, 0.172f * Legs, 0.19f * Legs, -0.006f, 0.002f),
        new(-0.20f, 0.158f * Legs, 0.174f * Legs),
        new(-0.36f, 0.12f * Legs, 0.132f * Legs, 0.004f),
        new(-0.42f, 0.112f * Legs, 0.122f * Legs, 0.006f),
        new(-0.48f, 0.108f * Legs, 0.116f * Legs),
        new(-0.57f, 0.112f * Legs, 0.128f * Legs, -0.014f),
        new(-0.72f, 0.082f * Legs, 0.09f * Legs, -0.008f),
        new(-0.83f, 0.068f * Legs, 0.076f * Legs),
    ];
}
