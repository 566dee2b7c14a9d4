/*
 * Lays a strip of dark stone along the nave with pale diamonds and gold inlay on it. The strip
 * starts near the front wall and ends 1.2 m before the stage. Pieces that overlap lie at heights
 * of 0, 0.004 and 0.008, since at one height they would flicker.
 */
namespace Content.Places.Casino.Rooms;

/// <summary>Polished stone from the door to the stage, with a line of diamonds.</summary>
static class Runner
{
    public static SceneObject Build()
    {
        const float From = Shell.Front + 0.3f, To = Stage.Middle - Stage.Radius - 1.2f, Half = 2.1f;
        var (stone, gold) = (new MeshBuilder { Color = Palette.Ink }, new MeshBuilder());
        void Strip(MeshBuilder into, float left, float right, float height) => into.Quad(
            new(left, height, From), new(left, height, To), new(right, height, To), new(right, height, From));
        Strip(stone, -Half, Half, 0);
        // The builder's colour holds for what is added next, so the dark strip has to come first.
        stone.Color = Decor.Ivory.Darker(0.12f);
        // Large diamonds are 1.6 long, as long as the step, and touch tip to tip; the small ones
        // sit beside those tips.
        for (var z = From + 1; z < To; z += 1.6f)
        {
            Diamond(stone, 0, z, 0.62f, 0.8f, 0.004f);
            Diamond(stone, -1.15f, z + 0.8f, 0.3f, 0.4f, 0.004f);
            Diamond(stone, 1.15f, z + 0.8f, 0.3f, 0.4f, 0.004f);
        }
        // The 0.05 isn't multiplied by side, so left stays below right and both lines face up.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Strip(gold, side * (Half - 0.16f) - 0.05f, side * (Half - 0.16f) + 0.05f, 0.004f);
        // Same start and step as above, which centres the gold on the large diamonds.
        for (var z = From + 1; z < To; z += 1.6f)
            Diamond(gold, 0, z, 0.2f, 0.26f, 0.008f);
        return new SceneObject("Runner")
        {
            Layer = Layers.Ground,
            Components = { Decor.Polished(stone.Build("Runner"), castsShadow: false), Decor.Gilded(gold.Build("Inlay")) },
        };
    }

    /// <summary>
    /// The corners run in the same sense as those of Strip, so that both face up.
    /// </summary>
    static void Diamond(MeshBuilder into, float x, float z, float halfWidth, float halfDepth, float y) => into.Quad(
        new(x, y, z - halfDepth), new(x - halfWidth, y, z), new(x, y, z + halfDepth), new(x + halfWidth, y, z));
}
