namespace Bots;

/// <summary>
/// Watches the people near the player for what makes them look like puppets: feet that slide or tread on the spot, people in each
/// other, and those who stare at a wall or stand about with nothing to do.
/// </summary>
public sealed class MannersWatch
{
    /// <summary>Metres around the player.</summary>
    const float Near = 25;

    /// <summary>Metres a second: as good as standing, and walking.</summary>
    const float Standing = 0.12f, Walking = 0.45f;

    /// <summary>Metres between two people's middles at which one is in the other, and to a wall at which one stares.</summary>
    const float InEachOther = 0.42f, Nose = 0.6f;

    static readonly NameHash usual = "Base Layer.Grounded";
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly Findings findings = new();
    readonly Lasting lasting = new();
    readonly Dictionary<SceneObject, (Vector3 Place, float Yaw)> last = [];
    readonly List<SceneObject> people = new(128);
    float watched;

    public int Count { get; private set; }

    public IEnumerable<string> Faults => findings.All;

    /// <summary>Minutes for which somebody was watched, all people together.</summary>
    public float Minutes => watched / 60;

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        World.FindAllByTag(Tags.Enemy, people);
        var player = World.FindByTag(Tags.Player)!.Transform.Position;
        people.RemoveAll(person => person.Parent.Exists() || Vector3.Distance(person.Transform.Position, player) > Near
            || person.Find<Health>().OrNull()?.Dead() != false
            || person.Find<RagdollHelper>().OrNull() is { Ragdolled: true } or { StandingUp: true });
        foreach (var person in people)
            Look(person);
    }

    void Look(SceneObject person)
    {
        var (place, yaw) = (person.Transform.Position, person.Transform.EulerAngles.Y);
        var (before, yawBefore) = last.TryGetValue(person, out var known) ? known : (place, yaw);
        last[person] = (place, yaw);
        if (Vector3.Distance(place, before) > 0.5f)
            return;
        watched += Time.Delta;
        var speed = Maths.Flat(place - before).Length() / Time.Delta;
        var turn = MathF.Abs(Maths.DeltaAngle(yawBefore, yaw)) / Time.Delta;
        var animator = person.FindBelow<Animator>()!;
        var stride = animator.GetFloat("Forward");
        var isUsual = animator.GetState().PathHash == usual.Value && !animator.IsInTransition();
        Note(person, "treads on the spot", isUsual && stride > 0.3f && speed < Standing, 0.8f);
        Note(person, "slides", isUsual && stride < 0.04f && speed > Walking, 0.3f);
        Note(person, "slides while busy", !isUsual && speed > Walking, 0.6f);
        Note(person, "spins", speed < Standing && turn > 200, 0.25f);
        var isWaiting = person.FindBelow<NavmeshWalker>().OrNull()?.IsWaiting == true;
        Note(person, "has nothing to do", isUsual && stride < 0.05f && speed < Standing && !isWaiting, 5);
        Note(person, "lets cars pass without end", isWaiting, 10);
        Note(person, "stares at a wall", isUsual && stride < 0.05f && speed < Standing && PhysicsQuery.Ray(place + Vector3.UnitY * 1.5f,
            person.Transform.Forward, out _, Nose, walls, Triggers.Ignore), 2);
        var isInOther = false;
        foreach (var other in people)
            isInOther |= other != person && Vector3.Distance(other.Transform.Position, place) < InEachOther;
        Note(person, "is in somebody else", isInOther, 0.5f);
    }

    void Note(SceneObject person, string fault, bool isSo, float allowed)
    {
        if (!lasting.IsTooLong(person, fault, isSo, allowed))
            return;
        Count++;
        findings.Add(fault, $"{Account.Of(person)}, {Account.Doing(person)}");
    }
}
