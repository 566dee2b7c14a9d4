namespace App.Powers;

public sealed class AbilitySounds
{
    public AudioClip[] HumanImpacts = [];
    public AudioClip[] VehicleImpacts = [];
    public AudioClip[] Throws = [];
}
