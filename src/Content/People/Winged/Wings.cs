using App.Clothing;

namespace Content.People.Winged;

/// <summary>
/// A gull's wings for a man's back. Each is an arm with three joints, and every feather turns about its root, so that they fold.
/// </summary>
sealed class Wings
{
    static readonly Color cover = Color.Hex(0xB9C4CF);

    /// <summary>Metres, by joint.</summary>
    static readonly float[] bones = [0.24f, 0.34f, 0.2f];

    /// <summary>Of the right wing, from the chest bone.</summary>
    static readonly Vector3 shoulder = new(0.075f, 0.17f, -0.15f);

    /// <summary>Metres between two feathers that lie over each other.</summary>
    const float Layer = 0.006f;

    /// <summary>Where they grow; no scarf hangs down over it.</summary>
    static readonly Piece roots = new("Wing roots", Skin.Back, static (into, _) => into.Pieces(HumanBone.RightShoulder,
        Shapes.Sphere(0.01f, 4).Tinted(cover)));

    /// <summary>The first one carries the others.</summary>
    readonly List<SceneObject> parts = [new("Wings")];
    readonly List<Vector3> places = [Vector3.Zero];
    readonly List<Mesh> shapes = [];

    Wings()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (inner, at) = (0, shoulder);
            foreach (var joint in Enum.GetValues<WingJoint>())
            {
                var length = bones[(int)joint];
                inner = Add(NameOf(joint), inner, at, side, Bone(length, 0.075f - 0.012f * (int)joint));
                for (var i = 0; i < Feather.All.Length; i++)
                    if (Feather.All[i].Joint == joint)
                        Add(NameOf(i), inner, new(Feather.All[i].At, 0, (Feather.All.Length / 2 - i) * Layer), side,
                            Feather.All[i].Build());
                at = new(length, 0, 0);
            }
        }
    }

    /// <summary>Of the part that movements turn, without L or R.</summary>
    public static string NameOf(WingJoint joint) => "Wing" + joint;

    public static string NameOf(int feather) => "WingFeather" + feather;

    /// <summary>Lets a hero grow some. Whoever moves him moves them.</summary>
    public static SceneObject GrowOn(SceneObject hero, Physique body)
    {
        var grown = new Wings();
        var animator = new Animator { controller = Resources.Load<AnimatorController>("Animators/Wings"), rootMotion = false };
        var wings = grown.parts[0].With(animator).With(new WingsAudio())
            .With(new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Hero/WingBeat"), volume = 0.6f })
            .With(new SkinnedMeshRenderer
            {
                bones = [.. grown.parts], reach = 0.65f,
                mesh = Seam.Join("Wings", grown.shapes, [.. grown.places.Select(static place => Matrix4x4.CreateTranslation(-place))]),
            });
        HumanSkeleton.BonesBelow(hero)[(int)HumanBone.Chest].Children.Add(wings);
        return hero.With(new SceneObject("Wing roots") { Components = { new Garment { pattern = PiecePattern.Of(roots, body) } } })
            .With(new WingsAnimationHandler { wingsAnimator = animator });
    }

    static Mesh Bone(float length, float height) =>
        Shapes.Block(length + 0.05f, height, height * 0.65f, height * 0.25f).Moved(length / 2, 0, 0).Tinted(cover);

    /// <param name="side">1 for the right wing, -1 for its mirror image.</param>
    int Add(string name, int inner, Vector3 at, int side, Mesh shape)
    {
        var (mirror, part) = (new Vector3(side, 1, 1), parts.Count);
        parts.Add(new(name + (side < 0 ? 'L' : 'R')) { Transform = { LocalPosition = at * mirror } });
        parts[inner].Children.Add(parts[part]);
        places.Add(places[inner] + at * mirror);
        var placed = shape.Scaled(side, 1, 1).Moved(places[part].X, places[part].Y, places[part].Z);
        shapes.Add(new(placed.Positions, placed.Indices)
        {
            Normals = placed.Normals, Colors = placed.Colors,
            BoneWeights = [.. Enumerable.Repeat(new BoneWeight(part), placed.Positions.Length)],
        });
        return part;
    }
}
