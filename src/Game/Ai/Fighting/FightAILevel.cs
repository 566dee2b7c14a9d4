namespace App.AI;

/// <summary>How well somebody in the street uses his fists.</summary>
public enum FightAILevel
{
    Lame = 0,
    Gangster = 1,
}
