namespace App.Player;

/// <summary>Keeps the hero's wanted level.</summary>
public sealed class CrimeManager : Component, IResetable
{
    /// <summary>What a second of peace takes off.</summary>
    public float decreaseCriminalitySpeed = 2;
    public float maxCrime = 1000;

    /// <summary>What each star needs, rising.</summary>
    public float[] criminalityTresholds = [0, 0, 0, 0];

    /// <summary>Seconds from one war machine to the next.</summary>
    public float extraForcesSpawnInterval = 120;
    public float killPersonWeight = 110, killPersonGansterWeight = 35, punchPersonWeight = 5, shotPersonWeight = 25;
    public float hitPersonByVehicleWeight = 5, stealVehicleWeight = 35, destroyVehicleWeight = 80;
    public AudioClip? Alarm;

    /// <summary>Others change it as they like.</summary>
    public float criminalityValue { get; set; }

    public float CriminalityValue => criminalityValue;

    public int starCount { get; private set; }

    public int StarCount => starCount;

    public bool Busted { get; private set; }

    public void MarkCrime(CrimeType type) { } // open

    public void SetCrime(float crime) => criminalityValue = crime;

    public void SetBusted(bool busted) => Busted = busted; // open

    public void ResetStates() // open
    {
        criminalityValue = 0;
        starCount = 0;
    }
}
