namespace App.AI;

public enum FightAILevel
{
    Lame = 0,
    Gangster = 1,
}
