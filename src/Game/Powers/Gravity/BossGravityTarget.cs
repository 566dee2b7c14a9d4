namespace App.Powers;

/// <summary>Too strong to be moved: the power notices him, and lets him go at once.</summary>
public sealed class BossGravityTarget(AudioClip[] impactSounds) : GravityTarget(impactSounds)
{
    public override Body? HoldRigidbody => null;
}
