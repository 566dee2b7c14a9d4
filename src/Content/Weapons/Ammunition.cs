/*
 * Makes the box of rounds for a gun type: a turning model within a trigger sphere that is wider
 * than the box, so that passing close by is enough. Armoury calls Box once for each gun that it
 * lists.
 */
namespace Content.Weapons;

/// <summary>Boxes of rounds that lie about; the band tells for which gun.</summary>
static class Ammunition
{
    const float Reach = 0.9f;

    /// <summary>
    /// Chosen by the number of the gun type, starting over after six: types 1 and 7 share a band.
    /// Reordering the enum changes the colours.
    /// </summary>
    static readonly Color[] bands = [Palette.Yellow, Palette.Red, Palette.Teal, Palette.Orange, Palette.Blue, Palette.Violet];

    public static SceneObject Box(GunType type) => new($"{type}Ammunition")
    {
        Tag = Tags.GunLoad, Layer = Layers.IgnoreRaycast,
        Components =
        {
            new CollectableGunLoad { gunLoad = new(type, 0, 0), autoDestroyTime = 180 },
            new SphereCollider { center = new(0, 0.3f, 0), radius = Reach, isTrigger = true }, new Turntable(),
            new MeshRenderer
            {
                mesh = Shapes.Combine(
                    Shapes.Block(0.3f, 0.18f, 0.2f, 0.02f).Moved(0, 0.3f, 0).Tinted(Models.Parts.Olive),
                    Shapes.Block(0.31f, 0.06f, 0.21f, 0.01f).Moved(0, 0.3f, 0).Tinted(bands[(int)type % bands.Length]),
                    Shapes.Block(0.12f, 0.03f, 0.03f, 0.01f).Moved(0, 0.41f, 0).Tinted(Palette.Ink)),
            },
        },
    };
}
