namespace Content.Places.RingHall.Crowd;

/// <summary>
/// Moves the people of one block, each in his own time. How many of them are beside themselves is up to the <see cref="Mood"/>.
/// </summary>
sealed class OnlookerBlock : Component
{
    /// <summary>In metres; from farther away faces cannot be told.</summary>
    const float FacesSeen = 7;

    /// <summary>Up to 16 would fit into one mesh.</summary>
    const int MostPeople = 9;

    /// <summary>Seconds from standing there to jumping.</summary>
    const float Arousal = 0.4f;

    public Onlooker[] people = [];

    /// <summary>Four a person: feet, body, left arm, right arm.</summary>
    public SceneObject[] bones = [];

    public SceneObject near = null!;
    public SkinnedMeshRenderer far = null!;

    float[] heat = [];
    Mood mood = null!;

    /// <summary>In blocks of neighbours: what is out of view costs nothing, and only those nearby need faces.</summary>
    public static IEnumerable<SceneObject> Build(IEnumerable<Onlooker> people) =>
        people.OrderBy(person => person.At.X).Chunk(MostPeople).Select(Block);

    static SceneObject Block(Onlooker[] people)
    {
        SceneObject[] bones = [.. people.SelectMany(Bones)];
        // Nearby, everybody is drawn on his own.
        var near = new SceneObject("Near") { Active = false };
        for (var i = 0; i < people.Length; i++)
            near.Components.Add(Body(people[i].Look.Near, bones[(i * 4)..(i * 4 + 4)]));
        var far = Body(OnlookerMesh.Of(people), bones);
        var block = new SceneObject("Onlookers")
        {
            Components = { new OnlookerBlock { people = people, bones = bones, near = near, far = far } },
            Children = { near, new SceneObject("Far") { Components = { far } } },
        };
        foreach (var bone in bones)
            if (!bone.Parent.Exists())
                block.Children.Add(bone);
        return block;
    }

    protected override void OnCreated()
    {
        mood = FindAbove<Mood>()!;
        heat = new float[people.Length];
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < people.Length; i++)
            heat[i] = Maths.MoveTowards(heat[i], mood.Level > Temper(i) ? 1 : 0, Time.Delta / Arousal);
        var eye = Camera.Main.OrNull()?.Transform.Position;
        ShowFaces(eye is { } from && far.Bounds.Distance(from) < FacesSeen);
        if (near.Active || far.IsVisible)
            for (var i = 0; i < people.Length; i++)
                Move(people[i], bones.AsSpan(i * 4, 4), Maths.SmoothStep(heat[i]), Temper(i));
    }

    /// <summary>A number from 0 to 1 for each of them, evenly spread however many they are.</summary>
    static float Temper(int person) => person * 0.618f % 1;

    /// <summary>All of the block change at once; levels of detail would choose for each.</summary>
    void ShowFaces(bool shown)
    {
        if (near.Active != shown)
            (near.Active, far.Object.Active) = (shown, !shown);
    }

    static void Move(Onlooker person, ReadOnlySpan<SceneObject> bones, float heat, float temper)
    {
        var (calm, wild) = (person.Calm, person.Wild);
        var (slow, fast) = (Beat(calm, temper), Beat(wild, temper));
        var hop = wild.Hop * heat * MathF.Max(0, fast);
        bones[0].Transform.LocalPosition = person.At + new Vector3(0, hop, 0);
        bones[1].Transform.LocalRotation = Maths.Euler(Maths.Lerp(calm.Rock * slow, wild.Rock * fast, heat), 0);
        bones[2].Transform.LocalRotation = Quaternion.Slerp(calm.Left.At(slow, -1), wild.Left.At(fast, -1), heat);
        bones[3].Transform.LocalRotation = Quaternion.Slerp(calm.Right.At(slow, 1), wild.Right.At(fast, 1), heat);
    }

    static SkinnedMeshRenderer Body(Mesh mesh, SceneObject[] bones) => new() { mesh = mesh, bones = bones, castsShadow = false };

    static float Beat(Gesture gesture, float temper) =>
        MathF.Sin((Time.Now * gesture.Beats * (0.9f + temper * 0.2f) + temper * 7) * MathF.Tau);

    static SceneObject[] Bones(Onlooker person)
    {
        var joints = person.Look.Joints;
        var bones = Array.ConvertAll(joints, joint => new SceneObject("Bone") { Transform = { LocalPosition = joint } });
        bones[0].Transform.SetLocalPose(person.At, Maths.Euler(0, person.Yaw));
        bones[0].Children.Add(bones[1]);
        foreach (var arm in (ReadOnlySpan<int>)[2, 3])
        {
            bones[arm].Transform.LocalPosition = joints[arm] - joints[1];
            bones[1].Children.Add(bones[arm]);
        }
        return bones;
    }
}
