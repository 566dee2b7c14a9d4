namespace App.AI;

/// <summary>Runs into range, stands and shoots.</summary>
public sealed class ShotAIModule : AbstractAIScript
{
    public const float ShootableDistance = 17;

    /// <summary>Seconds between two shots of a gun that is no automatic.</summary>
    public float shotInterval = 1;

    /// <summary>The gun of this life.</summary>
    public GunType GunType { get; set; }
}
