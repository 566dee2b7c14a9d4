namespace App.Vehicles;

/// <summary>Pushes away what a train runs into.</summary>
public sealed class TrainBumper : Component
{
    /// <summary>For those who ride on the train.</summary>
    public void SetCollisionIgnore(Collider collider, bool isIgnored) { } // open
    public void ResetPlayer() { } // open
}
