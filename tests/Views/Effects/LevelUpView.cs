using App.Agents;

namespace Views.Effects;

/// <summary>The hero gains a level, and then runs until the wind shows.</summary>
public sealed class LevelUpView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Uncalled,
        Do(() => World.Find<PlayerAgent>()!.ExperienceManager.AddExperienceToReachLevel(3)),
        Wait(0.2f), Film("gained", 6, 0.25f), Wait(2),
        Hold(Key.LeftShift), Hold(Key.W), Wait(1.5f), Film("wind", 3, 0.3f),
    ];
}
