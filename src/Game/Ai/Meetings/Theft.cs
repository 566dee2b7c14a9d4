namespace App.AI;

/// <summary>
/// A thief snatches somebody's bag and runs. The brave run after him, the fearful cry for help. Whoever stops him is applauded.
/// </summary>
sealed class Theft(PastimeAIModule thief) : Encounter
{
    /// <summary>Seconds until he gives up.</summary>
    const float Patience = 8;

    /// <summary>Seconds that these last.</summary>
    const float Flight = 16, Shock = 0.9f, Applause = 7;

    /// <summary>Metres.</summary>
    const float ArmsLength = 1.1f;

    static readonly NameHash wave = "Base Layer.WaitMachine.Wave", applaud = "Base Layer.StreetMachine.Applaud";

    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    PastimeAIModule victim = null!;

    /// <summary>When he took the bag, 0 until he has it; and when this is over in any case.</summary>
    float snatchedAt, endsAt;
    bool isCaught;

    /// <summary>Nobody of the last time is in it any more, and it can begin anew.</summary>
    public bool IsFree => !victim.Exists() || !victim.IsIn(this);

    public override bool IsOver => Time.Now > endsAt || !isCaught && !thief.IsIn(this) || snatchedAt == 0 && !victim.IsIn(this);

    public Theft From(PastimeAIModule other)
    {
        (victim, snatchedAt, endsAt, isCaught) = (other, 0, Time.Now + Patience, false);
        return this;
    }

    public override void Play(PastimeAIModule one)
    {
        if (one == thief)
            Steal();
        else if (isCaught)
            Thank();
        else if (snatchedAt > 0 && Time.Now > snatchedAt + Shock)
            Chase();
    }

    public override void Leave(PastimeAIModule one, bool isFrightened)
    {
        if (one != thief || snatchedAt == 0)
            return;
        thief.Bag.Empty(isFrightened);
        // Whoever only got out of sight hasn't been stopped.
        if (isFrightened && !PlayerView.Overlooks(thief.ComponentsRoot.Position))
            (isCaught, endsAt) = (true, Time.Now + Applause);
    }

    void Steal()
    {
        var way = victim.ComponentsRoot.Position - thief.ComponentsRoot.Position;
        if (snatchedAt > 0)
        {
            if (thief.Legs.State == NavmeshWalkerState.Stay)
                thief.Legs.GoRandom(thief, NavmeshWalkerSpeed.RunFast);
        }
        else if (way.Length() > ArmsLength)
        {
            if (thief.Legs.TargetTransform != victim.ComponentsRoot)
                thief.Legs.FollowTransform(thief, victim.ComponentsRoot, NavmeshWalkerSpeed.Run);
        }
        else
        {
            (snatchedAt, endsAt) = (Time.Now, Time.Now + Flight);
            victim.Bag.LoseTo(thief.Bag);
            victim.Yell();
            victim.Legs.Stop();
            thief.BecomeFairGame();
            thief.Legs.GoRandom(thief, NavmeshWalkerSpeed.RunFast);
        }
    }

    void Chase()
    {
        if (victim.IsHotTempered)
        {
            if (victim.Legs.TargetTransform != thief.ComponentsRoot)
                victim.Legs.FollowTransform(victim, thief.ComponentsRoot, NavmeshWalkerSpeed.Run);
        }
        else if (victim.FacesTo(Maths.Flat(thief.ComponentsRoot.Position - victim.ComponentsRoot.Position)))
        {
            victim.Gesture(wave);
        }
    }

    void Thank()
    {
        victim.Legs.Stop();
        if (player.Transform.Exists() && victim.FacesTo(Maths.Flat(player.Transform.Position - victim.ComponentsRoot.Position)))
            victim.Gesture(applaud);
    }
}
