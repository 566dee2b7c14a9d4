using App.Save;
using App.Util;

namespace Views.Vehicles;

/// <summary>The hero dies in the street, wakes up before the hospital's door and reads what it cost.</summary>
public sealed class HospitalView : VehicleView
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2), Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 1000), Do(() => Hero.Find<Health>()!.Kill(0, null)), Wait(1.5f),
        Picture("death"),
        Wait(3), Picture("screen"), Wait(3), Picture("awake"), Press(Key.Escape), Wait(1.5f), Picture("street"),
        Do(() => Stand(Hero.Transform.Position + new Vector3(5, 2.2f, -13), Hero.Transform.Position + new Vector3(0, 2.4f, 0))(null!)),
        Wait(0.1f), Picture("door"),
    ];

    static SceneObject Hero => World.FindByTag(App.Tags.Player)!;
}
