namespace Engine.Tests.Animation;

/// <summary>A person in an otherwise empty world, and a diary of what its clips and state scripts said.</summary>
sealed class AnimatorFixture : IDisposable
{
    readonly TestWorld world = new();

    public AnimatorFixture(AnimatorController controller)
    {
        Animator = new Animator { controller = controller };
        Person = new SceneObject("Person") { Components = { Animator, Diary }, Children = { HumanSkeleton.Build() } };
        World.Place(Person);
    }

    public SceneObject Person { get; }

    public Animator Animator { get; }

    public Diary Diary { get; } = new();

    /// <summary>The current state, and after an arrow the one that fades in.</summary>
    public string State => Animator.GetState().Path.Replace("Base.", "")
        + (Animator.GetNextState().Exists ? " > " + Animator.GetNextState().Path.Replace("Base.", "") : "");

    public void Run(float seconds, float frame = 0.02f)
    {
        for (var i = 0; i < (int)MathF.Round(seconds / frame); i++)
            Loop.Frame(frame);
    }

    public void Dispose() => world.Dispose();

    /// <summary>One layer named "Base", all parameters of the tables that follow.</summary>
    public static AnimatorController Controller(AnimatedState[] states, params AnimatorTransition[] transitions)
    {
        var layer = new AnimatorLayer("Base");
        layer.States.AddRange(states);
        layer.Transitions.AddRange(transitions);
        return new("Test") { floats = ["Speed", "Height"], ints = ["Kind"], bools = ["Go", "Air"], triggers = ["Hit"],
            Layers = { layer } };
    }
}
