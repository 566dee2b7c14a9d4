namespace App.AI;

/// <summary>Whom somebody comes across on his way, and what comes of it.</summary>
sealed class Meetings(PastimeAIModule person)
{
    /// <summary>Metres to somebody one talks to, and to a bag that a thief has seen.</summary>
    const float MeetDistance = 3.5f, TemptingDistance = 9;

    /// <summary>Seconds from one talk to the next.</summary>
    const float TalkPause = 45;

    /// <summary>Metres from which one notices a hero who stands there, seconds until one does so again, and how many do anything.</summary>
    const float NearestHero = 1, FarthestHero = 13, HeroPause = 40;
    const int OneInNotices = 2, OneInWaves = 2;

    /// <summary>Metres a second of somebody who stands, metres around the hero, and how many fans find room there.</summary>
    const float Standing = 0.3f, Crowd = 3.4f;
    const int MostFans = 2;

    /// <summary>Degrees to either side in which one notices the hero, and seconds for which one waves to him.</summary>
    const float Sight = 60, Wave = 2.6f;

    static readonly int peopleMask = Layers.Mask(Layers.Enemy);
    static readonly NameHash wave = "Base Layer.WaitMachine.Wave";
    static readonly Collider[] near = new Collider[12];

    readonly DurationTimer talkTimer = new(), heroTimer = new();
    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    readonly Conversation conversation = new(person);
    readonly Theft theft = new(person);
    readonly Admiration? admiration = person.admiration is { } way ? new(person, way) : null;
    Encounter? now;

    public bool IsOver => now is null;

    public bool IsIn(Encounter encounter) => now == encounter;

    public void Begin() => talkTimer.Run(Chance.Range(3, TalkPause));

    /// <summary>Every now and then, for somebody who only strolls.</summary>
    public void Look()
    {
        if (talkTimer.Done())
            MeetSomebody();
        if (now is null && !heroTimer.InProgress())
            MeetHero();
    }

    public void Play()
    {
        if (now!.IsOver)
            End(isFrightened: false);
        else
            now.Play(person);
    }

    public void End(bool isFrightened)
    {
        if (now is not { } encounter)
            return;
        now = null;
        talkTimer.Run(TalkPause);
        encounter.Leave(person, isFrightened);
    }

    void MeetSomebody()
    {
        talkTimer.Run(Chance.Range(1f, 4));
        var isThief = person.IsGangster && person.Bag.AreEmpty && PlayerView.Sees(person.ComponentsRoot.Position);
        // Somebody of the last time may still be in it.
        if (!(isThief ? theft.IsFree : conversation.IsFree))
            return;
        var count = PhysicsQuery.OverlapSphere(person.ComponentsRoot.Position, isThief ? TemptingDistance : MeetDistance, near, peopleMask,
            Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (near[i].Object != person.ComponentsRoot.Object
                && near[i].FindBelow<PastimeAIModule>().OrNull() is { IsStrolling: true, IsInRoad: false } other
                && (!isThief || !other.Bag.AreEmpty))
            {
                now = other.Meetings.now = isThief ? theft.From(other) : conversation.With(other);
                person.Legs.Stop();
                if (!isThief)
                    other.Legs.Stop();
                return;
            }
    }

    /// <summary>He is famous. Whoever has a camera with him wants a picture.</summary>
    void MeetHero()
    {
        if (!person.SeesHero(FarthestHero, Sight, out var way) || way.Length() < NearestHero)
            return;
        heroTimer.Run(HeroPause);
        if (!Chance.OneIn(OneInNotices))
            return;
        person.Legs.Stop();
        // Whoever came from behind would take his picture before the player's eyes.
        if (admiration is not null && Vector3.Dot(way, ViewDirections.Now.Ahead) <= 0 && HasTimeForFans())
            now = admiration.Anew();
        else if (Chance.OneIn(OneInWaves))
            person.StandAndShow(wave, Wave);
    }

    bool HasTimeForFans() => !person.IsRoad(player.Transform!.Position)
        && player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() != true
        && player.Rigidbody.OrNull()?.Velocity.Length() < Standing
        && PhysicsQuery.OverlapSphere(player.Transform.Position, Crowd, near, peopleMask, Triggers.Ignore) < MostFans;
}
