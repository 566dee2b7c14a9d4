namespace Views.People;

/// <summary>Movements as film strips: from the side, from the front and from behind.</summary>
public abstract class ClipsView : View
{
    const int Pictures = 11;
    const float Spacing = 1.14f, RowHeight = 2.25f;

    public override string Scene => "Studio";

    /// <param name="state">What the person does, as its animator calls it.</param>
    /// <param name="forward">The stick, for states that walk and run.</param>
    /// <param name="strafe">The way while the eyes stay ahead.</param>
    /// <param name="weapon">The number of a swung weapon in hand.</param>
    /// <param name="layer">Of the animator, in which that state stands.</param>
    /// <param name="set">Further parameters of the animator.</param>
    /// <param name="controller">In place of the person's own.</param>
    protected static Step Strip(string name, string state, float forward = 0, Vector2 strafe = default, float turn = 0,
        string person = "Man01", string? controller = null, int weapon = 0, int layer = 0,
        params (string Name, float Value)[] set) => stage =>
    {
        var template = Resources.Load<SceneObject>($"People/{person}")!;
        var clip = ClipOf(template, layer, animator =>
        {
            if (controller is not null)
                animator.controller = Resources.Load<AnimatorController>(controller);
            animator.SetFloat("Forward", forward);
            animator.SetFloat("Turn", turn);
            animator.SetFloat("MeleeWeaponID", weapon);
            animator.SetFloat("WalkTree", strafe == default ? 0 : 1);
            animator.SetFloat("StrafeX", strafe.X);
            animator.SetFloat("StrafeY", strafe.Y);
            foreach (var (parameter, value) in set)
                animator.SetFloat(parameter, value);
            animator.Play(state, layer);
        });
        World.FindByName("Floor").OrNull()?.Destroy();
        var rows = new List<SceneObject>();
        foreach (var (row, yaw) in new[] { (0, 90f), (1, 180f), (2, 0f) })
        {
            var strip = FilmStrip.Build(() => Turned(template, yaw), clip, Pictures, Spacing);
            strip.Children.Add(new SceneObject("Ground")
            {
                Transform = { LocalPosition = new((Pictures - 1) * Spacing / 2, -0.01f, 0) },
                Components = { new MeshRenderer { mesh = Shapes.Box(Pictures * Spacing, 0.02f, 0.4f),
                    material = Palette.Slate } },
            });
            strip.Transform.LocalPosition = new(-(Pictures - 1) * Spacing / 2, -row * RowHeight, 0);
            rows.Add(World.Place(strip));
        }
        var camera = Camera.Main!;
        (camera.orthographic, camera.orthographicSize) = (true, RowHeight * 1.6f);
        camera.Transform.SetPose(new(0, -0.6f * RowHeight, -12), Quaternion.Identity);
        stage.Play(Time.PhysicsStep);
        stage.TakePicture(name);
        foreach (var row in rows)
            row.DestroyNow();
    };

    static AnimationClip ClipOf(SceneObject template, int layer, Action<Animator> play)
    {
        var model = template.Instantiate();
        var animator = model.Find<Animator>()!;
        play(animator);
        var clip = animator.GetClip(layer)!;
        model.DestroyNow();
        return clip;
    }

    /// <summary>Dormant until the whole strip is placed: whoever wakes twice is undressed.</summary>
    static SceneObject Turned(SceneObject template, float yaw)
    {
        var person = template.Copy();
        person.Transform.LocalRotation = Maths.Euler(0, yaw);
        return person;
    }
}
