/*
 * Photographs still copies of the catalogue's launchers and grenades twice, once side-on and once
 * from behind and above. The floor goes first, then each Show pass builds its grid, sets the
 * camera, takes one picture and destroys its copies, so the second pass starts on an empty stage.
 */
using App.Weapons;

namespace Views.Combat;

/// <summary>Every weapon from the side, and as it is seen in play: from behind, a little above.</summary>
public sealed class WeaponsView : View
{
    const int InRow = 5;

    public override string Scene => "Studio";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.FindByName("Floor")!.Destroy()), Wait(0.1f),
        .. Show("side", 90, 0), .. Show("behind", 12, 24),
    ];

    static Step[] Show(string name, float yaw, float pitch)
    {
        // Made anew by each Show call and shared by its two Do steps: the first fills it, the last
        // destroys what is in it.
        var shown = new List<SceneObject>();
        return
        [
            Do(() =>
            {
                var catalogue = Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!;
                foreach (var template in catalogue.weaponLauncherPrefabs.Concat(catalogue.grenadePrefabs.Select(grenade => grenade.Object)))
                {
                    var weapon = Still(template);
                    // Count is read before the weapon is added, so it is this weapon's index:
                    // number 7 stands in column 2, row 1, at x = 2 * 1.25 - 2.5 = 0 and y = 1.1 -
                    // 0.95 = 0.15.
                    weapon.Transform.SetLocalPose(new(shown.Count % InRow * 1.25f - 2.5f, 1.1f - shown.Count / InRow * 0.95f, 0),
                        Maths.Euler(pitch, yaw));
                    shown.Add(World.Place(weapon));
                }
                Camera.Main!.Transform.SetPose(new(0.1f, 0, -6.6f), Quaternion.Identity);
            }),
            Wait(0.1f), Picture(name),
            Do(() => shown.ForEach(weapon => weapon.DestroyNow())),
        ];
    }

    /// <summary>Only what is seen of it.</summary>
    static SceneObject Still(SceneObject from)
    {
        var copy = new SceneObject(from.Name);
        copy.Transform.SetLocalPose(from.Transform.LocalPosition, from.Transform.LocalRotation);
        if (from.TryFind(out MeshRenderer? renderer))
            copy.Components.Add(new MeshRenderer { mesh = renderer.mesh, material = renderer.material });
        // Inactive children are left out together with all below them; the root's own Active is
        // not looked at.
        foreach (var child in from.Children)
            if (child.Active)
                copy.Children.Add(Still(child));
        return copy;
    }
}
