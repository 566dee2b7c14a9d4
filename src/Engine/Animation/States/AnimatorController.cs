namespace Engine.Animation;

/// <summary>
/// The states that a kind of character or thing can be in, as tables. Shared by all of its animators.
/// <code>
/// [Asset("Animators/Human")]
/// static AnimatorController Human() => new("Human")
/// {
///     floats = ["Forward", "Turn"],
///     bools = ["OnGround", "UseCar"],
///     triggers = ["FrontFlip"],
///     Layers =
///     {
///         new("Base Layer")
///         {
///             States =
///             {
///                 new("Grounded", new Blend("Forward") { { 0, Clips.Idle }, { 1, Clips.Walk }, { 2, Clips.Run } }),
///                 new("Airborne", Clips.Fall),
///                 new("CarMachine.GetInCar", Clips.GetInCar) { tag = "Vehicle" },
///                 new("CarMachine.Sitting") { loop = true },
///             },
///             Transitions =
///             {
///                 new("Grounded", "Airborne", "!OnGround", 0.1f),
///                 new("Airborne", "Grounded", "OnGround", 0.1f),
///                 new("Grounded", "CarMachine.GetInCar", "UseCar"),
///                 new("CarMachine.GetInCar", "CarMachine.Sitting"),
///                 new("CarMachine.*", "Grounded", "!UseCar"),
///             },
///         },
///         new("GunLayer") { weight = 0, mask = BodyMask.UpperBody, States = { new("Aim", Clips.Aim) } },
///     },
/// };
/// </code>
/// </summary>
public sealed class AnimatorController : Asset
{
    readonly Lazy<ControllerPlan> plan;

    public AnimatorController(string name)
    {
        Name = name;
        plan = new(() => new(this));
    }

    public string[] floats = [], ints = [], bools = [];

    /// <summary>Set until a transition takes them.</summary>
    public string[] triggers = [];

    /// <summary>What parameters begin with, where that isn't 0.</summary>
    public Dictionary<string, float> starts = [];

    public List<AnimatorLayer> Layers { get; } = [];

    /// <summary>For animators that have none: one state that moves nothing.</summary>
    internal static AnimatorController Empty { get; } = new("none") { Layers = { new("Base Layer") { States = { new("Empty") } } } };

    /// <summary>The tables, checked and worked out when they are first played.</summary>
    internal ControllerPlan Plan => plan.Value;
}
