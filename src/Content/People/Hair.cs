namespace Content.People;

/// <summary>Haircuts, in the space of the head bone.</summary>
static class Hair
{
    static readonly Chain skull = new(HumanBone.Head, 0, (HumanBone.Head, 0));

    public static Mesh Short(Color color) => new SkinBuilder()
        .Tube(skull, color, 12, Cap(0.014f))
        .Piece(HumanBone.Head, Shapes.Block(0.155f, 0.035f, 0.06f, 0.014f).Turned(pitch: -14).Moved(0, 0.225f, 0.078f).Tinted(color))
        .Build("Short hair");

    static Ring[] Cap(float thickness) =>
    [
        new(0.05f, 0.15f, 0.08f, -0.058f),
        new(0.10f, 0.188f, 0.12f, -0.056f),
        new(0.15f, 0.198f, 0.16f, -0.036f),
        .. Heads.Skull[5..].Select(ring => ring.Grown(thickness) with { Y = ring.Y + thickness * 0.8f }),
    ];
}
