namespace App.AI;

/// <summary>A customer of the player's taxi.</summary>
public sealed class TaxiStopperAIModule : AbstractAIScript, IResetable
{
    public Transform? TargetHandle { get; set; }
    public Body? CarRigidbody { get; set; }
    public int MissionKey { get; set; }

    public void ResetStates() => (TargetHandle, CarRigidbody) = (null, null);
}
