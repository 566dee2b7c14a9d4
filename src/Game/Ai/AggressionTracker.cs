namespace App.AI;

/// <summary>Remembers when a person was provoked, and reports crimes against him.</summary>
public sealed class AggressionTracker : AbstractAIScript, IResetable
{
    /// <summary>Killing a gangster is a lesser crime.</summary>
    public bool Ganster;

    /// <summary>Shots make this person angry but never afraid.</summary>
    public bool IgnoreShots;

    /// <summary>Until the next reset.</summary>
    public bool IgnoreCrimeReporting { get; set; }

    public bool AttackedRecently(float interval) => false; // open

    public bool ShotRecently(float interval) => false; // open

    public bool PunchedRecently(float interval) => false; // open

    public bool HitByVehicleRecently(float interval) => false; // open

    public bool KickedOutOffVehicleRecently(float interval) => false; // open

    /// <summary>Any aggression, however long ago.</summary>
    public bool GetAggresion() => false; // open

    public void SetAggresion() { } // open

    public void ClearAggresion() { } // open

    /// <summary>Behaves as if shot at.</summary>
    public void AttackByObjective() { } // open

    public void ReportCrime(CrimeType crimeType) { } // open

    public void ResetStates() { } // open
}
