/*
 * Builds one long board and a peg for each launcher, each grenade and the sticky rocket, all found
 * through the catalogue asset. Build lines the weapons up in one array, sizes the board by their
 * number, and lets Peg turn each into a showpiece with its own trigger. A new weapon in the
 * catalogue therefore widens the rack without a change here.
 */
using Content.Things;
using Content.Weapons;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Yard.Range;

/// <summary>A wall with every weapon on it. Who comes close to one holds it, fully loaded.</summary>
static class WeaponRack
{
    const float Column = 1.02f, Height = 1.35f;

    /// <summary>
    /// The wall is centred on x 0. With three weapons it is 3.06 wide, and the pegs come to -1.02,
    /// 0 and 1.02.
    /// </summary>
    public static SceneObject Build()
    {
        var catalogue = Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!;
        SceneObject[] weapons = [.. catalogue.weaponLauncherPrefabs, .. catalogue.grenadePrefabs.Select(grenade => grenade.Object),
            StickyRockets.Rocket.Object];
        var width = weapons.Length * Column;
        return new("Rack")
        {
            Children =
            {
                Solid("Board",
                    Shapes.Combine(Box(Palette.DarkWood, width + 0.3f, 1.9f, 0.1f), Box(Palette.Wood, width, 0.9f, 0.12f, y: 0.85f)),
                    new(width + 0.3f, 1.9f, 0.12f)),
                weapons.Select((weapon, place) => Peg(weapon).At((place + 0.5f) * Column - width / 2, Height, -0.14f)),
            },
        };
    }

    static SceneObject Peg(SceneObject weapon)
    {
        // The trigger is 0.8 of a column wide, so neighbours stay about 0.2 apart and one place
        // touches one peg. Hung at 1.35, it reaches from 0.15 to 1.55 above the floor, in front of
        // the board. The type comes from the weapon itself, or from its WeaponInfo where it has
        // none.
        var shown = Showpieces.Of(weapon);
        shown.Transform.SetLocalPose(new(-0.22f, 0, 0), Maths.Euler(0, 90));
        return new(weapon.Name)
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, -0.5f, -0.45f), size = new(Column * 0.8f, 1.4f, 0.8f), isTrigger = true },
                new RackPeg { gunType = weapon.Find<IWeapon>().OrNull()?.GetGunType() ?? weapon.Find<WeaponInfo>()!.gunType },
            },
            Children = { shown },
        };
    }
}
