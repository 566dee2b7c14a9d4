namespace App.AI;

/// <summary>What people who have met do with each other, or with the hero. Each of them plays his own part.</summary>
abstract class Encounter
{
    public abstract bool IsOver { get; }

    /// <summary>Every frame for each of them.</summary>
    public abstract void Play(PastimeAIModule one);

    /// <param name="isFrightened">Or fallen, or gone: it was not his wish.</param>
    public virtual void Leave(PastimeAIModule one, bool isFrightened) { }
}
