namespace App.AI;

/// <summary>Fights the hero hand to hand, and drags him out of vehicles.</summary>
public class FightAIModule : AbstractAIScript
{
    public FightAILevel fightAILevel;
}
