namespace App.Player;

/// <summary>Decides when a human falls and when he gets up.</summary>
public sealed class RagdollInteractor : Component, IResetable
{
    public List<AudioClip> deathSoundClips = [];

    /// <summary>While set, he stays down.</summary>
    public bool standUpBlocked { get; set; }

    public DurationTimer standUpTimer { get; } = new();

    public void SetStandUpTimer(float time) => standUpTimer.Run(time);

    public void ResetStates()
    {
        standUpTimer.Stop();
        standUpBlocked = false;
    }
}
