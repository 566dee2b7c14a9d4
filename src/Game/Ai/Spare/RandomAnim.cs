namespace App.AI;

/// <summary>Lets an idler begin anew each time, with any of seven movements.</summary>
public sealed class RandomAnim : Component
{
    const int Movements = 7;

    static readonly NameHash randomIdle = "RandomIdle", start = "Start";

    Animator animator = null!;

    protected override void OnFirstFrame()
    {
        animator = this.GetComponentSafe<Animator>()!;
        Choose();
    }

    protected override void OnFrame()
    {
        if (animator.GetState().NameHash == start.Value)
            Choose();
    }

    void Choose() => animator.SetInt(randomIdle, Chance.Range(0, Movements));
}
