namespace App.Minigames;

/// <summary>Tells when a fighter has finished his show. Runs with each state in which he gives one.</summary>
public sealed class FightEntranceBehavior : StateScript
{
    public Action? Exit { get; set; }

    public override void OnExit(Animator animator, PlayingState state, int layer) => Exit?.Invoke();
}
