namespace App.Quests;

/// <summary>Sets how much the police want the hero.</summary>
public sealed class ObjectiveCrime : GameplayObjective
{
    /// <summary>0 for an innocent.</summary>
    public int numberOfStars;

    protected override void OnActivated()
    {
        if (ServiceLocator.Get<CrimeManager>().OrNull() is { } law)
            law.SetCrime(law.CrimeOf(numberOfStars));
        if (numberOfStars <= 0)
            Reconcile();
        Finish();
    }

    /// <summary>Officers whom he has struck on the way would arrest him all the same.</summary>
    static void Reconcile()
    {
        foreach (var mind in World.FindAll<AITransitions>())
            if (mind.IsOfficer)
                mind.AggressionTracker.ClearAggresion();
    }
}
