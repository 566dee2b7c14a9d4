namespace App.AI;

/// <summary>Fights the opponent that the fight club gives him.</summary>
public sealed class FighterFightAIModule : FightAIModule
{
    public FightDifficulty Difficulty = FightDifficulty.Moderate;

    /// <summary>Setting it begins the fight, null ends it.</summary>
    public SceneObject? Target { get; set; } // open

    public void SetTimeDurations(FightDifficulty difficulty) => Difficulty = difficulty; // open
}
