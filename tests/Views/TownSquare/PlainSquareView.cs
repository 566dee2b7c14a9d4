namespace Views.TownSquare;

/// <summary>The square full of people as machines without a graphics card show it.</summary>
public sealed class PlainSquareView : View
{
    public override string Scene => "Square";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => QualitySettings.Level = QualityLevel.Low),
        Wait(1),
        Picture("start"),
    ];
}
