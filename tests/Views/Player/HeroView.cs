namespace Views.Player;

/// <summary>A tour of all that the hero can do, in one go through the city: on foot, on a wall,
/// on the rope, in the air, in the sea.</summary>
public sealed class HeroView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Put(new(667.8f, 0.2f, 604), 0), Face(0), Hold(Key.W), Film("setoff", 8, 0.04f), Film("run", 8, 0.08f), Release(Key.W),
        Film("stop", 8, 0.06f),
        Hold(Key.W), Hold(Key.LeftShift), Wait(1), Film("sprint", 6, 0.08f),
        Press(Key.Space), Film("flip", 8, 0.14f), Wait(1), Release(Key.LeftShift), Release(Key.W), Wait(3),

        Put(new(666.5f, 0.2f, 640), 90), Face(90), Hold(Key.W), Wait(1.6f),
        Film("climb", 6, 0.35f), Wait(3),
        Film("wall", 6, 0.3f), Release(Key.W),
        Press(Key.Space), Wait(2.5f),

        Put(new(655, 0.2f, 560), 45), Face(45), Look(0, 160), Wait(1), Press(Key.Q), Film("rope", 8, 0.18f), Wait(3), Look(0, -160),

        Put(new(700, 0.5f, 262), 180), Face(180), Wait(8), Press(Key.F), Film("takeoff", 6, 0.12f),
        Hold(Key.W), Look(0, 60), Wait(1.5f), Film("flight", 6, 0.25f), Look(0, -60), Wait(1.5f),
        Press(Key.F), Put(new(700, 90, 250), 180), Wait(1.5f), Film("glide", 8, 0.3f),
        Wait(6), Hold(Key.Space), Wait(4), Release(Key.Space), Wait(1), Film("swim", 6, 0.2f),
        Look(0, -220), Wait(2), Film("dive", 6, 0.25f),
    ];
}
