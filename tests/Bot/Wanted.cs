namespace Bots;

/// <summary>Tests, views and benchmarks say with it how much the police want the hero.</summary>
static class Wanted
{
    /// <summary>The hero has just earned so many, and keeps them.</summary>
    public static CrimeManager Want(int stars)
    {
        var crime = World.Find<CrimeManager>()!;
        crime.decreaseCriminalitySpeed = 0;
        crime.SetCrime(crime.CrimeOf(stars));
        return crime;
    }
}
