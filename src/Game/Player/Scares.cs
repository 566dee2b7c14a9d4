namespace App.Player;

/// <summary>Where something was fired or has blown up just now, whoever did it. People run from there.</summary>
public static class Scares
{
    /// <summary>Metres within which two are one.</summary>
    const float Same = 4;

    const int Most = 8;

    static readonly Kept<List<(Vector3 Place, float Time, bool IsGreat, float Reach)>> all = new(() => new(Most));

    /// <param name="isGreat">One's own gun doesn't help against it.</param>
    /// <param name="reach">Metres beyond which nobody minds it, however well he hears.</param>
    public static void Add(Vector3 place, bool isGreat = false, float reach = float.MaxValue)
    {
        var scares = all.Value;
        for (var i = scares.Count - 1; i >= 0; i--)
            if (scares[i].Reach == reach && Vector3.DistanceSquared(scares[i].Place, place) < Same * Same)
            {
                isGreat |= scares[i].IsGreat;
                scares.RemoveAt(i);
            }
        if (scares.Count == Most)
            scares.RemoveAt(0);
        scares.Add((place, Time.Now, isGreat, reach));
    }

    /// <summary>The last one within so many metres and seconds.</summary>
    public static Vector3? Near(Vector3 ear, float distance, float seconds, bool isArmed)
    {
        var scares = all.Value;
        for (var i = scares.Count - 1; i >= 0 && Time.Now - scares[i].Time < seconds; i--)
            if ((scares[i].IsGreat || !isArmed) && Vector3.Distance(scares[i].Place, ear) < MathF.Min(distance, scares[i].Reach))
                return scares[i].Place;
        return null;
    }
}
