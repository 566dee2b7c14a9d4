namespace Views;

/// <summary>The yard as machines without a graphics card show it.</summary>
public sealed class PlainYardView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => QualitySettings.Level = QualityLevel.Low),
        Wait(1),
        Picture("start"),
    ];
}
