namespace App.Powers;

/// <summary>What is heard when a power throws somebody or something about.</summary>
public sealed class AbilitySounds
{
    public AudioClip[] HumanImpacts = [];
    public AudioClip[] VehicleImpacts = [];
    public AudioClip[] Throws = [];
}
