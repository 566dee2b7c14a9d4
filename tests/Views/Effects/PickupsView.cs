/*
 * Shows armor worn by the hero, then the pickups in a row, then single ones where they lie in the
 * city. The worn picture has to come first, because Row and Before go through Watching, which
 * hides the screens and takes the camera off the hero.
 */
using App;
using App.Core;
using App.Save;
using App.Util;

namespace Views.Effects;

/// <summary>The pickups from near, and how they lie in the city.</summary>
public sealed class PickupsView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.2f), Do(PutOnArmor), Wait(0.2f), Picture("worn"), Do(Row), Wait(0.1f), Picture("row"),
        Before("Money", 1), Picture("street"), Before("HealBox", 3), Picture("roof"), Before("Money", 30), Picture("money"),
    ];

    static void PutOnArmor()
    {
        var save = ServiceLocator.Get<SaveEntities>()!.PlayerSave;
        save.armor = 1;
        save.Save();
    }

    /// <summary>
    /// Four pickups from x = 629.8 to 633.7, with the camera near the middle at 631.7.
    /// </summary>
    static void Row()
    {
        string[] names = ["Money", "HealBox", "Armor", "Ammo"];
        for (var i = 0; i < names.Length; i++)
            Resources.Load<SceneObject>($"Pickups/{names[i]}")!.Instantiate(new(629.8f + i * 1.3f, 0.15f, 690), Quaternion.Identity);
        Watching.From(new(631.7f, 1.7f, 686), yaw: 0, pitch: 10);
    }

    /// <summary>
    /// The number is an index into what carries the tag when the step runs, so Money 30 needs at
    /// least 31 of them, or the step throws.
    /// </summary>
    static Step Before(string tag, int number) => stage =>
    {
        var pickup = World.FindAllByTag(tag)[number].Transform.Position;
        Watching.From(pickup + new Vector3(0, 2.5f, -6), yaw: 0, pitch: 16);
        stage.Play(0.1f);
    };
}
