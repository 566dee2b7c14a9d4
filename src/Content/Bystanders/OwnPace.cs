namespace Content.Bystanders;

/// <summary>Begins a <see cref="Solo"/> anywhere in it and does it faster or slower, so that no two people move alike.</summary>
sealed class OwnPace : Component
{
    protected override void OnFirstFrame()
    {
        var animator = Find<Animator>()!;
        animator.speed = Chance.Range(0.85f, 1.12f);
        animator.Play(Solo.State, time: Chance.Value);
    }
}
