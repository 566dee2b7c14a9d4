/*
 * Polls the ragdoll state each frame and pauses or resumes the sound to match.
 */
namespace App.AI;

/// <summary>Nobody plays on while lying on the ground.</summary>
public sealed class SoundWhileStanding : Component
{
    AudioSource sound = null!;
    RagdollHelper body = null!;

    protected override void OnCreated() => (sound, body) = (Find<AudioSource>()!, Find<RagdollHelper>()!);

    protected override void OnFrame()
    {
        // Resumes in every standing frame, not only after a fall, so pausing it elsewhere won't
        // last.
        if (!body.Ragdolled)
            sound.Resume();
        else if (sound.IsPlaying)
            sound.Pause();
    }
}
