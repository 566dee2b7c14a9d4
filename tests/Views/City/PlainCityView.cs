namespace Views.City;

/// <summary>The same as machines without a graphics card show it.</summary>
public sealed class PlainCityView : CityView
{
    public override IReadOnlyList<Step> Steps => [Do(() => QualitySettings.Level = QualityLevel.Low), .. base.Steps];
}
