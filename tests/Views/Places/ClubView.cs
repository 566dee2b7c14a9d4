namespace Views.Places;

/// <summary>A night out: in through the door, onto the dance floor, a drink, and the moment for which everybody came.</summary>
public sealed class ClubView : View
{
    /// <summary>A breath before the tune comes to full power, in seconds.</summary>
    const float BeforeTheDrop = 76.6f;

    public override string Scene => "DancingMiniGameScene";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("door"),
        Hold(Key.W),
        Wait(2.6f),
        Release(Key.W),
        Picture("floor"),
        Film("dancers", frames: 9, secondsBetween: 0.24f),
        Put(new(-7.6f, 0, -4), yaw: -50),
        Wait(0.5f),
        Picture("bar"),
        Put(new(0, 0, -3), yaw: 0),
        Do(() => World.FindByName("Music")!.Find<AudioSource>()!.Time = BeforeTheDrop),
        Wait(1),
        Film("drop", frames: 4, secondsBetween: 0.5f),
    ];
}
