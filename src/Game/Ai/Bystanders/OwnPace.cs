namespace App.AI;

/// <summary>Begins what it does anywhere in it, and does it faster or slower, so that no two people move alike.</summary>
public sealed class OwnPace : Component
{
    static readonly NameHash pastime = "Base Layer.Grounded";

    protected override void OnFirstFrame()
    {
        var animator = Find<Animator>()!;
        animator.speed = Chance.Range(0.85f, 1.12f);
        animator.Play(pastime, time: Chance.Value);
    }
}
