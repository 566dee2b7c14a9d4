using App;
using App.Dogs;
using Content.City.Plan;

namespace Views.Dogs;

/// <summary>The hero runs out of the last street into the hills, and his dog comes along.</summary>
public sealed class HillDogView : View
{
    static readonly Vector3 edge = new(CityLayout.Grid.West + 12, 0.3f, 636);

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Put(edge, -90), Face(-90), Wait(3), Picture("street"), Hold(Key.W), Hold(Key.LeftShift), Wait(8), Release(Key.LeftShift), Wait(1),
        Do(static () => SideOfDog.Dog = World.Find<DogManager>()!.Dogs[0].Object), Do(SideOfDog.Begin), Wait(0.3f), Film("runs", 8, 0.1f),
        Release(Key.W), Wait(2.5f), Picture("waits"),
    ];
}
