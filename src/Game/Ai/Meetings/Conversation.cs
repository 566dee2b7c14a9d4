namespace App.AI;

/// <summary>Two people face each other and speak in turns. Two hotheads may part in anger, and one of them on the ground.</summary>
sealed class Conversation(PastimeAIModule first) : Encounter
{
    /// <summary>Seconds that one speaks, for which both shout in the end, from the push to the fall, and for both of these.</summary>
    const float Turn = 4.5f, Quarrel = 7, Shove = 0.32f, Parting = 1;

    /// <summary>Seconds for which two have something to say to each other.</summary>
    const float Shortest = 14, Longest = 30;

    /// <summary>
    /// Metres between the two, from their middle to a hero who is in the way, and a second of somebody who is pushed over.
    /// </summary>
    const float Distance = 1.2f, Between = 0.6f, Push = 2.6f;

    static readonly NameHash greet = "Base Layer.WaitMachine.Greet", talk = "Base Layer.WaitMachine.Talk",
        listen = "Base Layer.WaitMachine.Listen";
    static readonly NameHash argue = "Base Layer.WaitMachine.Argue", shove = "Base Layer.WaitMachine.Shove";

    PastimeAIModule second = null!;
    Transform? hero;
    float beganAt, endsAt, pushedAt;
    bool endsBadly, hasFirstGreeted, hasSecondGreeted;

    /// <summary>Nobody of the last time is in it any more, and it can begin anew.</summary>
    public bool IsFree => !second.Exists() || !second.IsIn(this);

    /// <summary>Also when one of them has something else to do.</summary>
    public override bool IsOver => Time.Now > endsAt + (endsBadly ? Parting : 0)
        || !first.IsIn(this) || !second.IsIn(this) || IsHeroBetween;

    bool IsHeroBetween => hero.Exists()
        && Vector3.Distance(hero.Position, (first.ComponentsRoot.Position + second.ComponentsRoot.Position) / 2) < Between;

    public Conversation With(PastimeAIModule other)
    {
        (second, hero) = (other, ServiceLocator.GetPlayerModel().Transform);
        (beganAt, endsAt, pushedAt) = (Time.Now, Time.Now + Chance.Range(Shortest, Longest), float.MaxValue);
        endsBadly = first.IsHotTempered && second.IsHotTempered && Chance.OneIn(2);
        hasFirstGreeted = hasSecondGreeted = false;
        return this;
    }

    public override void Play(PastimeAIModule one)
    {
        var way = Maths.Flat((one == first ? second : first).ComponentsRoot.Position - one.ComponentsRoot.Position);
        if (one == first && way.Length() > Distance * 1.5f)
        {
            if (one.Legs.State == NavmeshWalkerState.Stay)
                one.Legs.GoToPosition(one, one.ComponentsRoot.Position + way - Vector3.Normalize(way) * Distance, NavmeshWalkerSpeed.Walk);
            return;
        }
        one.Legs.Stop();
        if (!one.FacesTo(way))
            return;
        if (endsBadly && Time.Now > endsAt && one == first)
            PushOver(way);
        else
            one.Gesture(GreetsNow(one) ? greet : endsBadly && Time.Now > endsAt - Quarrel ? argue : IsSpeaking(one) ? talk : listen);
    }

    void PushOver(Vector3 way)
    {
        if (pushedAt == float.MaxValue)
        {
            pushedAt = Time.Now;
            first.Gesture(shove, atOnce: true);
        }
        else if (Time.Now > pushedAt + Shove)
        {
            second.Yell();
            second.Fall(Vector3.Normalize(way) * Push);
        }
    }

    /// <summary>Once for each of them, as soon as he can.</summary>
    bool GreetsNow(PastimeAIModule one)
    {
        ref var hasGreeted = ref one == first ? ref hasFirstGreeted : ref hasSecondGreeted;
        if (hasGreeted || !one.IsFreeToMove)
            return false;
        return hasGreeted = true;
    }

    bool IsSpeaking(PastimeAIModule one) => (int)((Time.Now - beganAt) / Turn) % 2 == (one == first ? 0 : 1);
}
