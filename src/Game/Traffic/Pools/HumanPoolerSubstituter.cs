namespace App.Spawn;

/// <summary>Puts a scene's own people in the place of the common ones.</summary>
public sealed class HumanPoolerSubstituter : Component
{
    [Authored] public EnemyType m_EnemyType;
}
