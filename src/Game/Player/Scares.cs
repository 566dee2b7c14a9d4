namespace App.Player;

/// <summary>Where something was fired or has blown up just now, whoever did it. People run from there.</summary>
public static class Scares
{
    /// <summary>Metres within which two are one.</summary>
    const float Same = 4;

    const int Most = 8;

    static readonly Kept<List<(Vector3 Place, float Time, bool IsGreat)>> all = new(() => new(Most));

    /// <param name="isGreat">One's own gun doesn't help against it.</param>
    public static void Add(Vector3 place, bool isGreat = false)
    {
        var scares = all.Value;
        for (var i = scares.Count - 1; i >= 0; i--)
            if (Vector3.DistanceSquared(scares[i].Place, place) < Same * Same)
            {
                isGreat |= scares[i].IsGreat;
                scares.RemoveAt(i);
            }
        if (scares.Count == Most)
            scares.RemoveAt(0);
        scares.Add((place, Time.Now, isGreat));
    }

    /// <summary>The last one within so many metres and seconds.</summary>
    public static Vector3? Near(Vector3 ear, float distance, float seconds, bool isArmed)
    {
        var scares = all.Value;
        for (var i = scares.Count - 1; i >= 0 && Time.Now - scares[i].Time < seconds; i--)
            if ((scares[i].IsGreat || !isArmed) && Vector3.DistanceSquared(scares[i].Place, ear) < distance * distance)
                return scares[i].Place;
        return null;
    }
}
