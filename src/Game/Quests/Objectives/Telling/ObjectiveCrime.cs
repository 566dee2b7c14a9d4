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
        Finish();
    }
}
