namespace BlackJackMiniGame;

/// <summary>A card on its way from the shoe to its place, and from one face to the other.</summary>
public sealed class Card : Component
{
    public const string FLIP_UP = "FlipUp", FLIP_DOWN = "FlipDown", REVEAL = "Reveal";

    /// <summary>The last touches of a movement don't count.</summary>
    const float AlmostDone = 0.9f;

    /// <summary>Seconds from the shoe to the place.</summary>
    public float totalTime = 0.5f;

    Animator animator = null!;
    Vector3 startPosition;
    float startTime, journeyLength;
    string animationName = "";

    public delegate void FinishedAnimating(Card card);

    public delegate void FinishedMoving(Card card);

    public CardData cardData { get; set; } = null!;

    /// <summary>How it comes onto the table, and so whether it lies on its face.</summary>
    public string triggerName { get; set; } = FLIP_UP;

    public Vector3 endPosition { get; set; }

    public FinishedAnimating? animatingCallback { get; set; }

    public FinishedMoving? movingCallback { get; set; }

    public bool IsFacedown => triggerName == FLIP_DOWN;

    /// <summary>Whoever waits for its arrival waits for the turn alone.</summary>
    public bool AnimatedAndDidntMove => animatingCallback is not null && journeyLength == 0 && movingCallback is not null;

    bool HasTurned => animator.GetState() is var state && state.NameHash == Animator.Hash(animationName)
        && state.NormalizedTime > AlmostDone && !animator.IsInTransition();

    public void MoveToPosition(FinishedMoving callback)
    {
        (movingCallback, startTime) = (callback, Time.Now);
        journeyLength = Vector3.Distance(startPosition, endPosition);
    }

    public void Animate(string trigger)
    {
        if (trigger != REVEAL)
            Find<AudioSource>().OrNull()?.Play();
        animationName = trigger;
        animator.SetTrigger(trigger);
    }

    protected override void OnCreated()
    {
        animator = Find<Animator>()!;
        // Each of its clips takes a second.
        animator.speed = 1 / totalTime;
        startPosition = Transform.Position;
    }

    protected override void OnFrame()
    {
        if (animatingCallback is { } turned && HasTurned)
        {
            var arrived = AnimatedAndDidntMove ? movingCallback : null;
            animatingCallback = null;
            turned(this);
            arrived?.Invoke(this);
        }
        if (journeyLength > 0)
            Fly();
    }

    void Fly()
    {
        var part = (Time.Now - startTime) / totalTime;
        Transform.Position = Maths.Lerp(startPosition, endPosition, part);
        if (part < 1)
            return;
        (startPosition, journeyLength) = (endPosition, 0);
        movingCallback?.Invoke(this);
    }
}
