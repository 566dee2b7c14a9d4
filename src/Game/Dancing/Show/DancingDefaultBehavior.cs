namespace App.Dancing;

/// <summary>Draws a dancer back to his place, when a dance takes him away from it.</summary>
public sealed class DancingDefaultBehavior : StateScript
{
    /// <summary>Share of the way a second.</summary>
    const float Pull = 2;

    IDancer? dancer;

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (!dancer.Exists())
            dancer = animator.Find<IDancer>();
        if (dancer.Exists())
            animator.Transform.Position = Vector3.Lerp(animator.Transform.Position, dancer.InitPosition, Pull * Time.Delta);
    }
}
