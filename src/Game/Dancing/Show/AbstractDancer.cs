namespace App.Dancing;

/// <summary>Somebody who has another dance every few seconds.</summary>
public abstract class AbstractDancer : Component, IDancer
{
    static readonly NameHash rhythm = "CurrentRhytm", dance = "CurrentDanceID";

    /// <summary>Whole seconds; the longest is not reached.</summary>
    public int minDanceAnimChangeDelay, maxDanceAnimChangeDelay;

    /// <summary>How many dances there are of each kind.</summary>
    readonly Dictionary<RhytmType, int> rhytmCounts = new() { [RhytmType.Idle] = 0 };

    Animator animator = null!;
    float timer;

    public Vector3 InitPosition { get; set; }

    protected override void OnFirstFrame()
    {
        animator = Find<Animator>()!;
        InitPosition = Transform.Position;
        for (var type = RhytmType.VerySlowRhytm; type <= RhytmType.BreakdanceRhytm; type++)
            rhytmCounts[type] = animator.GetInt($"{type}AnimCount");
    }

    protected bool IsTired => Time.Now > timer;

    protected void Show(RhytmType type) => animator.SetInt(rhythm, (int)type);

    protected void ChangeDance(RhytmType type)
    {
        animator.SetInt(dance, Chance.Range(0, rhytmCounts[type]));
        timer = Time.Now + Chance.Range(minDanceAnimChangeDelay, maxDanceAnimChangeDelay);
    }
}
