namespace App.AI;

/// <summary>Two people who have met. They face each other and speak in turns.</summary>
sealed class Conversation(PastimeAIModule first, PastimeAIModule second)
{
    /// <summary>Seconds that one speaks.</summary>
    const float Turn = 4.5f;

    /// <summary>Metres between the two.</summary>
    public const float Distance = 1.1f;

    readonly float beganAt = Time.Now;
    readonly float endsAt = Time.Now + Chance.Range(12f, 30);

    /// <summary>Also when one of them has something else to do.</summary>
    public bool IsOver => Time.Now > endsAt || !first.IsTalkingIn(this) || !second.IsTalkingIn(this);

    bool hasFirstGreeted, hasSecondGreeted;

    /// <summary>Answers true from the second time on.</summary>
    public bool HasGreeted(PastimeAIModule one)
    {
        ref var hasGreeted = ref one == first ? ref hasFirstGreeted : ref hasSecondGreeted;
        return hasGreeted || !(hasGreeted = true);
    }

    public PastimeAIModule PartnerOf(PastimeAIModule one) => one == first ? second : first;

    public bool IsFirst(PastimeAIModule one) => one == first;

    public bool IsSpeaking(PastimeAIModule one) => (int)((Time.Now - beganAt) / Turn) % 2 == (one == first ? 0 : 1);
}
