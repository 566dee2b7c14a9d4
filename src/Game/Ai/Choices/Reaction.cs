namespace App.AI;

/// <summary>What somebody does about his opponent.</summary>
enum Reaction
{
    None,
    Flee,
    Shoot,
    Fight,
}
