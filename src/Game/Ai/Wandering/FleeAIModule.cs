namespace App.AI;

/// <summary>Runs away from the player, screaming.</summary>
public sealed class FleeAIModule : AbstractAIScript
{
    public AudioClip[] clip = [];
}
