namespace App.AI;

/// <summary>Nobody plays on while lying on the ground.</summary>
public sealed class SoundWhileStanding : Component
{
    protected override void OnFrame()
    {
        var sound = Find<AudioSource>()!;
        if (!Find<RagdollHelper>()!.Ragdolled)
            sound.Resume();
        else if (sound.IsPlaying)
            sound.Pause();
    }
}
