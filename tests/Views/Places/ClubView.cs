namespace Views.Places;

/// <summary>A night out: the floor, those who dance on it, and the moment for which everybody came.</summary>
public sealed class ClubView : View
{
    /// <summary>A breath before the tune comes to full power, in seconds.</summary>
    const float BeforeTheDrop = 76.6f;

    public override string Scene => "DancingMiniGameScene";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("floor"),
        Film("dancers", frames: 9, secondsBetween: 0.24f),
        Do(() => World.FindByName("Music")!.Find<AudioSource>()!.Time = BeforeTheDrop),
        Wait(1),
        Film("drop", frames: 4, secondsBetween: 0.5f),
    ];
}
