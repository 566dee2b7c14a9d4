namespace App.Spawn;

/// <summary>Keeps people on the pavements around the player.</summary>
public sealed class HumanSpawner : Component
{
    /// <summary>Places a person; null when there is none left. By force, somebody who is out already is taken.</summary>
    public Resetor? Spawn(EnemyType type, Vector3 position, bool isWalking, bool force,
        Func<List<Resetor>, Resetor?>? selectHumanTospawn = null) => null; // open

    public void Despawn(SceneObject? human, bool despawnRelatedVehicle) =>
        Despawn(human.OrNull()?.Find<Resetor>(), despawnRelatedVehicle);

    public void Despawn(Resetor? human, bool despawnRelatedVehicle) { } // open

    /// <summary>Free ground near the origin, or near the player without one.</summary>
    public bool TryFindPosition(out Vector3 position, Transform? origin, int layerMask, float maxDistanceExtra,
        bool useMinimalDistance, bool skipCollisionTest)
    {
        position = default; // open
        return false;
    }

    public bool TryGetEnemyType(Resetor human, out EnemyType type)
    {
        type = default; // open
        return false;
    }
}
