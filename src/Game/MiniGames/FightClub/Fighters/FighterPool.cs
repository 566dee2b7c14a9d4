namespace App.Minigames;

/// <summary>The bodies of all opponents, made once a visit and lent out for fights.</summary>
sealed class FighterPool
{
    /// <summary>Fifteen for the tournament, and two teams of five to bet on.</summary>
    public const int MAX_NPCS_POOL_COUNT = 25;

    static readonly Vector3 waitingPlace = new(300, 300, 300);

    readonly List<SceneObject> fighters = [];
    readonly HashSet<SceneObject> lent = [];

    public FighterPool(SceneObject[] templates)
    {
        SceneObject[] looks = [.. templates];
        for (var i = 0; i < MAX_NPCS_POOL_COUNT; i++)
        {
            // Neighbours in the pool often meet, and should not look alike.
            if (i % looks.Length == 0)
                looks.Shuffle();
            // Asleep: each wakes when he is first needed.
            var fighter = looks[i % looks.Length].Copy();
            (fighter.Name, fighter.Active, fighter.Transform.Position) = ($"Enemy {i}", false, waitingPlace);
            fighters.Add(World.Place(fighter));
        }
    }

    /// <summary>Null when all are in use.</summary>
    public SceneObject? Take()
    {
        var free = fighters.Find(fighter => !lent.Contains(fighter));
        if (free.Exists())
            lent.Add(free);
        return free;
    }

    /// <summary>False for somebody who was not lent.</summary>
    public bool Release(BaseFighter fighter) => lent.Remove(fighter.Object);
}
