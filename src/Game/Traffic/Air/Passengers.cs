namespace App.Traffic;

/// <summary>Finds people for a flight among those who live in the city.</summary>
static class Passengers
{
    /// <summary>Of those who could come, the one farthest from the aeroplane: nobody vanishes beside it.</summary>
    public static Resetor? SpawnPassenger(this HumanSpawner spawner, Vector3 at, bool isWalking, Transform airplane) =>
        spawner.Spawn(EnemyType.Civil, at, isWalking, force: true, people => Farthest(people, airplane.Position));

    static Resetor? Farthest(List<Resetor> people, Vector3 from)
    {
        Resetor? farthest = null;
        var most = -1f;
        foreach (var person in people)
            if (Vector3.Distance(person.Transform.Position, from) is var distance && distance >= most)
                (farthest, most) = (person, distance);
        return farthest;
    }
}
