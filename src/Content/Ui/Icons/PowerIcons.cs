using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>The hero's super-powers.</summary>
static class PowerIcons
{
    [Asset("Icons/LaserEyes")]
    static Icon LaserEyes() => new(
        Fill("M2.6 9 C5.6 4.8 13.4 4.8 16.4 9 C13.4 13.2 5.6 13.2 2.6 9 Z", round: 1.4f),
        Dot(9.5f, 9, 2.7f).AsCut(),
        Dot(9.5f, 9, 1.3f),
        Stroke("M13 13.6 L20.4 20.8 M17.4 12.4 L21.4 16.2 M9.8 15.6 L13.8 19.6", 2.1f));

    [Asset("Icons/Tornado")]
    static Icon Tornado() => new(Stroke("M3.6 4.4 H20.4 M6 8.6 H19 M8.8 12.8 H17.4 M10.4 17 H15 M11.4 21 H12", 2.7f));

    [Asset("Icons/BlackHole")]
    static Icon BlackHole() => new(
        Dot(12, 12, 4.4f),
        Stroke("M12 3.4 C17.6 3.4 21 7.8 20.4 12.8 M12 20.6 C6.4 20.6 3 16.2 3.6 11.2", 2.4f),
        Stroke("M4.6 6.4 L5.2 5.6 M19.4 17.6 L18.8 18.4", 2.4f));
}
