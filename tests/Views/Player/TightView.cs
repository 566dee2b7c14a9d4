using App.Core;
using App.Player;

namespace Views.Player;

/// <summary>The hero where a wall leaves no room behind him: as he stands, looks around, and goes along it and away.</summary>
public sealed class TightView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), .. At("shop", new(669.65f, 0.3f, 640), -90), .. At("containers", new(962, 0.3f, 242.1f), 180),
        .. At("corner", new(685.4f, 0.3f, 809.4f), 45), .. At("lane", new(367.1f, 0.3f, 511), 0),
    ];

    static IEnumerable<Step> At(string name, Vector3 place, float yaw) =>
    [
        .. Back(place, yaw), Picture(name),
        .. Around(name), .. Back(place, yaw), Hold(Key.W), Film(name + "-away", 8, 0.12f), Release(Key.W),
        .. Back(place, yaw + 65), Hold(Key.W), Film(name + "-along", 16, 0.1f), Release(Key.W),
    ];

    static Step[] Back(Vector3 place, float yaw) =>
        [Put(place, yaw), Do(() => World.Find<CameraRigController>()!.LookAhead(World.FindByTag(Tags.Player)!.Transform)), Wait(1)];

    /// <summary>With the mouse.</summary>
    static IEnumerable<Step> Around(string name) => Enumerable.Range(0, 8).SelectMany(turn => (Step[])
        [Look(280, 0), Wait(0.5f), Picture($"{name}-{turn}")]);
}
