/*
 * Builds a fountain as one object: solid stone, two discs of water, a looping sound and an effect.
 * Build lets Placing.Shaped give the stone a renderer and a mesh collider, then adds a second
 * renderer for the water, whose material the caller may choose. The meshes are made once and
 * shared by all fountains.
 */
using static Content.Things.Placing;

namespace Content.Things;

/// <summary>A basin, a bowl above it, and water that one sees and hears.</summary>
static class Fountain
{
    static readonly Material clearWater = new()
    {
        Name = "Water",
        color = Palette.Sea.Lighter(0.25f) with { A = 0.8f },
        gloss = 1,
        blend = BlendMode.Transparent,
    };

    public static SceneObject Build() => Build(clearWater);

    public static SceneObject Build(Material water)
    {
        var fountain = Shaped("Fountain", stone)
            .With(new MeshRenderer { mesh = surface, material = water, isStatic = true, castsShadow = false })
            .With(new AudioSource
            {
                clip = Resources.Load<AudioClip>("Sounds/City/Fountain"),
                loop = true,
                playOnEnable = true,
                spatialBlend = 1,
                minDistance = 3,
                maxDistance = 40,
            });
        // The copy is moved, not the loaded effect. At 2.5 it starts just inside the tip of the
        // stone, which ends at 2.55.
        fountain.Children.Add(Resources.Load<SceneObject>("Effects/FountainWater")!.Copy().At(0, 2.5f, 0));
        return fountain;
    }

    static readonly Mesh stone = Shapes.Combine(
        Shapes.Lathe(
            [new(2.1f, 0.1f), new(2.15f, 0.62f), new(2.6f, 0.62f), new(2.62f, 0.5f), new(2.5f, 0.46f), new(2.45f, 0.12f),
             new(2.7f, 0.1f), new(2.7f, 0)], 24)
            .Graded(Palette.Plaster.Darker(0.14f), Palette.Chalk),
        Shapes.Lathe(
            [new(0, 1.62f), new(0.75f, 1.66f), new(1.05f, 1.86f), new(1.12f, 1.82f), new(0.8f, 1.5f), new(0.26f, 1.36f),
             new(0.2f, 0.8f), new(0.36f, 0.3f), new(0.36f, 0)], 20)
            .Graded(Palette.Plaster.Darker(0.1f), Palette.Chalk),
        Shapes.Lathe([new(0, 2.55f), new(0.16f, 2.4f), new(0.1f, 2.2f), new(0.2f, 2), new(0.16f, 1.6f)], 12)
            .Tinted(Palette.Chalk));

    /// <summary>
    /// Apart from the stone, so that nothing collides with the water. Each disc reaches a little
    /// into the stone to leave no gap: at height 1.8 the bowl's radius is about 0.96 inside and 1.1
    /// outside, and the disc has 1.
    /// </summary>
    static readonly Mesh surface = Shapes.Combine(
        Shapes.Cylinder(2.2f, 0.02f, 24).Moved(0, 0.48f, 0),
        Shapes.Cylinder(1, 0.02f, 20).Moved(0, 1.8f, 0));
}
