namespace App.Dogs;

/// <summary>What a dog's movements tell its mind.</summary>
public sealed class DogBlackboard : Blackboard
{
    /// <summary>The movement of a bite plays.</summary>
    public bool IsAttacking { get; set; }

    protected override void OnReset() => IsAttacking = false;
}
