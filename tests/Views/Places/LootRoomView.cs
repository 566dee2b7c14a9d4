namespace Views.Places;

public sealed class LootRoomView : View
{
    public override string Scene => "LootScene";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3),
        Picture("row"),
        Wait(6),
        Picture("first"),
        Film("floating", frames: 4, secondsBetween: 0.6f),
        Wait(15),
        Picture("last"),
    ];
}
