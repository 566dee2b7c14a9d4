namespace App.Spawn;

/// <summary>All people of the city. Nobody is created or destroyed while it runs: they are lent and given back.</summary>
public sealed class EnemyPooler : Component
{
    public HumanPooler? civilPooler;
    public HumanPooler? policePooler;
    public HumanPooler? rescuerPooler;

    HumanPooler[] poolers = [];

    /// <summary>One person of this kind will be needed as a driver.</summary>
    public bool Reserved { get; set; }
    public EnemyType ReservedType { get; set; }

    protected override void OnCreated()
    {
        poolers = [civilPooler!, policePooler!, rescuerPooler!];
        // Perhaps nobody has asked for a service yet, and then there is no bus for the message.
        ServiceLocator.Begin();
        ServiceLocator.SendMessage(MessageID.EnemyPooler.OnAwake, this);
    }

    public HumanPooler? GetPooler(EnemyType type)
    {
        if ((uint)type < (uint)poolers.Length)
            return poolers[(int)type];
        Log.Info($"Not Supported EnemyType {type}");
        return null;
    }

    /// <summary>As new; null when nobody of that kind is left.</summary>
    public Resetor? Pop(EnemyType type) => GetPooler(type).OrNull()?.Pop();

    public void Push(Transform? human) => Push(human.OrNull()?.Find<Resetor>());

    public void Push(Resetor? human)
    {
        if (!human.Exists())
            return;
        human.ResetStates();
        TryGetHumanType(human, out var type);
        GetPooler(type)!.Push(human);
    }

    /// <summary>He is one of the city's own people, and out.</summary>
    public bool HasSentOut(Resetor? human)
    {
        if (human.Exists())
            foreach (var pooler in poolers)
                if (pooler.IsLent(human))
                    return true;
        return false;
    }

    public bool HasCiviles(bool includeReserved) => HasEnemy(EnemyType.Civil, includeReserved);

    public bool HasPolices(bool includeReserved) => HasEnemy(EnemyType.Police, includeReserved);

    public bool HasRescuers(bool includeReserved) => HasEnemy(EnemyType.Rescuer, includeReserved);

    public bool HasEnemy(EnemyType type, bool includeReserved) => HasAvailableItem(includeReserved, type, GetPooler(type));

    /// <summary>The last one may be reserved.</summary>
    public bool HasAvailableItem(bool includeReserved, EnemyType type, HumanPooler? pooler) => pooler.OrNull()?.Count() switch
    {
        null or 0 => false,
        1 => includeReserved || !Reserved || ReservedType != type,
        _ => true,
    };

    /// <summary>Keeps the last one of a kind for a driver who will be needed.</summary>
    public void ReserveItem(EnemyType type) => (Reserved, ReservedType) = (true, type);

    public void ClearReservation() => Reserved = false;

    /// <summary>Strangers count as civilians.</summary>
    public bool TryGetHumanType(Resetor human, out EnemyType type)
    {
        for (var i = 0; i < poolers.Length; i++)
            if (poolers[i].OwningItem(human))
            {
                type = (EnemyType)i;
                return true;
            }
        type = EnemyType.Civil;
        return false;
    }

    public void GetAllHumans(List<Resetor> into)
    {
        foreach (var pooler in poolers)
            pooler.GetSpawned(into, includeHumansInOtherObjects: true);
    }

    public void GetAllSpawned(List<Resetor> into, bool includeEnemyInOtherObjects)
    {
        foreach (var pooler in poolers)
            pooler.GetSpawned(into, includeEnemyInOtherObjects);
    }
}
