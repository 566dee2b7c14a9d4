namespace Content.Dogs;

/// <summary>What one breed looks like. Lengths in metres, for a dog of size 1.</summary>
sealed record DogBuild(string Name, Color Coat, Color Saddle, Color Belly)
{
    public float Leg { get; init; } = 0.42f;

    /// <summary>Half of the trunk.</summary>
    public float Length { get; init; } = 0.38f;

    /// <summary>Half of its width; so is the waist.</summary>
    public float Chest { get; init; } = 0.165f;
    public float Waist { get; init; } = 0.115f;
    public float Bones { get; init; } = 0.07f;
    public float Snout { get; init; } = 0.19f;
    public float Skull { get; init; } = 1;

    /// <summary>They stand up; else they hang.</summary>
    public bool HasPrickedEars { get; init; } = true;

    public float Tail { get; init; } = 0.2f;

    /// <summary>Degrees by which the tail rises at its root, and at its middle.</summary>
    public (float Root, float Tip) TailRise { get; init; } = (-35, 15);

    /// <summary>The share of the fastest run that is a trot.</summary>
    public float Trot { get; init; } = 0.46f;

    /// <summary>Of the voice; 1 for a shepherd.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>How far before and behind the middle the legs join the trunk.</summary>
    public float Reach => Length * 0.7f;

    public float Height => Leg + 0.03f;

    public DogLeg[] Legs => [DogLeg.Front(this, 'L'), DogLeg.Front(this, 'R'), DogLeg.Hind(this, 'L'), DogLeg.Hind(this, 'R')];
}
