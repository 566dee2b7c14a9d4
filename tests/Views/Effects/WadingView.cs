using App;

namespace Views.Effects;

/// <summary>The hero wades through the pond in the park and comes out again.</summary>
public sealed class WadingView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), stage => Put(World.FindByName("Pond")!.Transform.Position + new Vector3(-14, 0.5f, 0), yaw: 90)(stage),
        Wait(1), Hold(Key.W), Wait(1), Film("through", 9, 0.9f), Release(Key.W),
    ];
}
