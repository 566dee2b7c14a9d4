namespace App.Player;

/// <summary>Lets steps be heard, never the same one twice in a row.</summary>
sealed class Footsteps(List<AudioClip> clips)
{
    float cycle, nextStep;

    /// <param name="phase">Of the legs, counted in whole cycles of two steps.</param>
    /// <param name="interval">From one footfall to the next, in cycles.</param>
    /// <returns>Whether a foot came down.</returns>
    public bool Advance(float phase, float interval)
    {
        // Another movement began at its start.
        if (phase < cycle)
            nextStep = 0;
        cycle = phase;
        if (cycle < nextStep)
            return false;
        nextStep = (MathF.Floor(cycle / interval) + 1) * interval;
        return true;
    }

    public void Play(AudioSource voice)
    {
        if (clips.Count == 0)
            return;
        var index = Chance.Range(1, clips.Count);
        if (index >= clips.Count)
            index = 0;
        voice.PlayOneShot(clips[index]);
        (clips[0], clips[index]) = (clips[index], clips[0]);
    }
}
