namespace App.AI;

/// <summary>What a state may ask of its entity and tell it to do.</summary>
public interface IAIEntity
{
    SceneObject Owner { get; }
    ITargetManager TargetManager { get; }
    NavigationAgent? NavMeshAgent { get; }

    /// <summary>The share that is left, 0 to 1; 0 without a health component.</summary>
    float Health { get; }

    /// <summary>Null when it keeps none.</summary>
    Blackboard? Blackboard { get; }

    void Move(Vector3 direction);

    /// <summary>Turns towards a place in the world.</summary>
    void RotateTo(Vector3 position);

    void Attack(SceneObject target);

    /// <summary>Metres from which it attacks.</summary>
    float GetWeaponRange();
}
