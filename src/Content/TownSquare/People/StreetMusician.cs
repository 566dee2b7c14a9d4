using Content.Bystanders;

namespace Content.TownSquare.People;

/// <summary>Plays the guitar on the bandstand. One hears him from there, and he stops when he is knocked over.</summary>
static class StreetMusician
{
    const float BeatsPerMinute = 96;

    public static SceneObject Build()
    {
        var guitar = new SceneObject("Guitar") { Components = { new MeshRenderer { mesh = Guitar() } } };
        guitar.Transform.SetLocalPose(new(0.03f, -0.13f, 0.2f), Maths.Euler(-8, 18, -22));
        var musician = Bystander.Person("Man03").Doing(Solo.Of(strum)).Holding(guitar, HumanBone.Chest)
            .With(new SoundWhileStanding()).Sounding("Sounds/Music/StreetGuitar", near: 3, far: 45, endless: true);
        musician.Name = "Musician";
        return musician;
    }

    static readonly Pose ready = new()
    {
        Torso = new(5, -4), Head = new(12, -14), Legs = new(0, 6, 3, 0, 10),
        LeftArm = new(30, 24, 80, 30, 60), RightArm = new(26, 34, 96, -52, 0, 10),
    };

    /// <summary>Two beats, each struck down and up, with a foot that would like to tap.</summary>
    static readonly AnimationClip strum = new PoseClip("Strum", 2 * 60 / BeatsPerMinute)
    {
        loop = true,
        Keys =
        {
            { 0, ready }, { 0.125f, Struck(2) }, { 0.25f, ready }, { 0.375f, Struck(3) },
            { 0.5f, Nodding }, { 0.625f, Struck(2) }, { 0.75f, ready }, { 0.875f, Struck(0) },
        },
    };

    static Pose Nodding => ready with { Move = new(0.012f, -0.012f, 0), Torso = new(7, -2, 3), Head = new(18, -16, 4) };

    static Pose Struck(float lean) => ready with
    {
        Torso = ready.Torso with { Lean = lean }, RightArm = ready.RightArm with { Forward = 20, Elbow = 80 },
    };

    /// <summary>The neck points to the left of whoever plays it, the strings away.</summary>
    static Mesh Guitar()
    {
        Mesh Disc(float radius, float depth, float x, Color color) =>
            Shapes.Cylinder(radius, depth, 18).Turned(pitch: 90).Moved(x, 0, 0).Tinted(color);

        var parts = new List<Mesh>
        {
            Disc(0.19f, 0.1f, 0.12f, Palette.Terracotta), Disc(0.145f, 0.1f, -0.1f, Palette.Terracotta),
            Disc(0.175f, 0.104f, 0.12f, Palette.Wood.Lighter(0.15f)), Disc(0.13f, 0.104f, -0.1f, Palette.Wood.Lighter(0.15f)),
            Disc(0.05f, 0.108f, -0.03f, Palette.Ink),
            Shapes.Block(0.03f, 0.13f, 0.02f, 0.005f).Moved(0.17f, 0, 0.055f).Tinted(Palette.DarkWood),
            Shapes.Block(0.5f, 0.05f, 0.035f, 0.01f).Moved(-0.44f, 0, 0.045f).Tinted(Palette.DarkWood),
            Shapes.Block(0.14f, 0.075f, 0.025f, 0.01f).Moved(-0.74f, 0, 0.04f).Tinted(Palette.Bark),
        };
        for (var wire = -1; wire <= 1; wire++)
            parts.Add(Shapes.Box(0.88f, 0.004f, 0.004f).Moved(-0.26f, wire * 0.012f, 0.066f).Tinted(Palette.Chalk));
        return Shapes.Combine([.. parts]);
    }
}
