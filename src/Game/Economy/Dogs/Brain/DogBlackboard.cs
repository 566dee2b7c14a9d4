namespace App.Dogs;

public sealed class DogBlackboard : Blackboard
{
    /// <summary>The movement of a bite plays.</summary>
    public bool IsAttacking { get; set; }

    protected override void OnReset() => IsAttacking = false;
}
