/*
 * Films the scarf through the hero's changes of speed, using the side camera from Companion.Begin.
 * Begin comes before the first film, and the frame is made narrow and tall before that.
 */
using App;
using App.Core;

namespace Views.Player;

/// <summary>The scarf from the side while he stands, sprints, jumps, flies and falls.</summary>
public sealed class ScarfView : View
{
    public override string Scene => "ProvingGround";

    /// <summary>
    /// "fall" starts right after he is put at 60 m; W goes down only for "glide", and so tells the
    /// two apart.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Size(480, 540), Wait(0.5f), Do(Companion.Begin), Put(new(0, 0, -100)), Wait(1), Film("stand", 4, 0.2f),
        Hold(Key.W), Hold(Key.LeftShift), Wait(1.5f), Film("sprint", 8, 0.07f), Release(Key.LeftShift), Release(Key.W), Wait(1),
        Press(Key.F, 0.02f), Hold(Key.W), Wait(2), Film("fly", 8, 0.1f), Release(Key.W), Film("halt", 8, 0.1f),
        Put(new(0, 60, -100)), Film("fall", 8, 0.12f), Hold(Key.W), Film("glide", 8, 0.15f),
    ];
}
