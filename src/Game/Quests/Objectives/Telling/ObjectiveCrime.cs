namespace App.Quests;

/// <summary>Sets how much the police want the hero.</summary>
public sealed class ObjectiveCrime : GameplayObjective
{
    /// <summary>0 for an innocent.</summary>
    public int numberOfStars;

    /// <summary>Against what the stars need, so that they last a while.</summary>
    const float Weight = 1.2f;

    CrimeManager? crimeManager;
    float crime;

    protected override void OnInitialized()
    {
        crimeManager = ServiceLocator.Get<CrimeManager>();
        if (crimeManager.Exists() && numberOfStars > 0)
            crime = crimeManager.criminalityTresholds[Math.Clamp(numberOfStars, 1, crimeManager.criminalityTresholds.Length) - 1];
    }

    protected override void OnActivated()
    {
        crimeManager.OrNull()?.SetCrime(crime * Weight);
        Finish();
    }
}
