namespace App.Spawn;

/// <summary>The kinds of people that the city keeps in its pools.</summary>
public enum EnemyType
{
    Civil = 0,
    Police = 1,
    Rescuer = 2,
}
