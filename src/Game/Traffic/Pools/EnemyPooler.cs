namespace App.Spawn;

/// <summary>All people of the city. Nobody is created or destroyed while it runs: they are lent and given back.</summary>
public sealed class EnemyPooler : Component
{
    public HumanPooler? civilPooler;
    public HumanPooler? policePooler;
    public HumanPooler? rescuerPooler;

    public bool Reserved { get; set; }
    public EnemyType ReservedType { get; set; }

    public HumanPooler? GetPooler(EnemyType type) => null; // open

    public Resetor? Pop(EnemyType type) => null; // open

    public void Push(Resetor? human) { } // open

    public void Push(Transform? human) => Push(human.OrNull()?.Find<Resetor>());

    public bool HasCiviles(bool includeReserved) => HasEnemy(EnemyType.Civil, includeReserved);

    public bool HasPolices(bool includeReserved) => HasEnemy(EnemyType.Police, includeReserved);

    public bool HasRescuers(bool includeReserved) => HasEnemy(EnemyType.Rescuer, includeReserved);

    public bool HasEnemy(EnemyType type, bool includeReserved) => false; // open

    /// <summary>Keeps the last one of a kind for a driver who will be needed.</summary>
    public void ReserveItem(EnemyType type) => (Reserved, ReservedType) = (true, type);

    public void ClearReservation() => Reserved = false;

    public bool TryGetHumanType(Resetor human, out EnemyType type)
    {
        type = default; // open
        return false;
    }

    public void GetAllHumans(List<Resetor> into) { } // open

    public void GetAllSpawned(List<Resetor> into, bool includeEnemyInOtherObjects) { } // open
}
