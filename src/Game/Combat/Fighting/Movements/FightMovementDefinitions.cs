namespace App.Fighting;

/// <summary>Every movement of hand-to-hand fighting; all fighters share one such catalogue.</summary>
public sealed class FightMovementDefinitions : Asset
{
    /// <summary>Ordinary attacks; each fighter knows some of them.</summary>
    public List<FightMovementDefinition> definitions = [];

    public List<FightMovementDefinition> grabDefinitions = [];

    /// <summary>How a victim reacts to an ordinary strike.</summary>
    public List<FightMovementDefinition> hitDefinitions = [];

    /// <summary>The victim's side of the grabs.</summary>
    public List<FightMovementDefinition> customHitDefinitions = [];

    public List<FightMovementDefinition> katanaDefinitions = [];
}
