namespace App.Player;

/// <summary>Lets a human fall limp and get up again.</summary>
public sealed class RagdollHelper : Component, IResetable
{
    public float ragdollToAnimationBlendTime = 0.5f;
    public HipsForwardDirection hipsForwardDirection;

    /// <summary>Told at every fall and every rising, also of somebody who lies already.</summary>
    public event Action<bool>? OnRaggdolled;

    public event Action? OnStandUpDone;

    /// <summary>Lies or is getting up. Writing it lets him fall or rise.</summary>
    public bool Ragdolled { get; set { field = value; OnRaggdolled?.Invoke(value); OnStandUpDone?.Invoke(); } } // open

    public bool VeryRagdolled => false; // open

    public bool StandingUp => false; // open

    public List<BodyPart> BodyParts { get; } = [];

    public List<BodyPart> bodyParts => BodyParts;

    public Transform HipsTransform => Transform; // open

    /// <summary>The hips, of another skeleton while another body is shown.</summary>
    public Transform? pelvis { get; set; }

    public void SetRagdollVelocity(Vector3 velocity) { } // open

    public float GetTotalBodyMass() => 0; // open

    public void AddForceBody(float damage) { } // open

    public void AddForceBodyLife(float damage) { } // open

    public void Explosion(Vector3 explosionPos) { } // open

    public void ResetStates() { } // open
}
