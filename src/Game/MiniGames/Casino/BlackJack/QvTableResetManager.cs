namespace BlackJackMiniGame;

/// <summary>Takes the chips and then the cards of a game off the table.</summary>
public sealed class QvTableResetManager : Component
{
    /// <summary>Metres from its goal at which a thing is there, and no longer shown.</summary>
    const float Near = 0.05f;

    /// <summary>Where chips and cards fly.</summary>
    public SceneObject chipTray = null!, playerChips = null!, discardPile = null!;
    public QvChipManager chipManager = null!;

    /// <summary>Metres a second.</summary>
    public float SPEED = 10;

    /// <summary>Seconds between the chips and the cards.</summary>
    public float DELAY = 10;

    readonly List<Card> cards = [];
    readonly List<SceneObject> chips = [];
    bool cleanupCards, cleanupChips;

    /// <summary>The table is empty.</summary>
    public Action? done { get; set; }

    static QvTableResetManager instance => ServiceLocator.Get<QvTableResetManager>(showError: true)!;

    public static void AddCard(Card card) => instance.cards.Add(card);

    public static void RemoveCard(Card card) => instance.cards.Remove(card);

    public static void AddChip(SceneObject chip) => instance.chips.Add(chip);

    public static void RemoveChip(SceneObject chip) => instance.chips.Remove(chip);

    public static void Cleanup()
    {
        if (instance.chips.Count > 0)
            instance.Find<AudioSource>().OrNull()?.Play();
        instance.cleanupChips = true;
    }

    public void CleanupCards() => cleanupCards = true;

    protected override void OnFrame()
    {
        if (cleanupChips && AreAllAway(chips, chip => chipManager.IsWinning(chip) ? playerChips : chipTray))
        {
            cleanupChips = false;
            Invoke(CleanupCards, DELAY);
        }
        if (cleanupCards && AreAllAway(cards, _ => discardPile))
        {
            cleanupCards = false;
            done?.Invoke();
        }
    }

    /// <summary>Moves everything on towards its goal.</summary>
    bool AreAllAway<T>(List<T> things, Func<T, SceneObject> goalOf) where T : EngineObject
    {
        var areAway = true;
        foreach (var thing in things)
        {
            var (place, goal) = (thing.Object.Transform, goalOf(thing).Transform.Position);
            place.Position = Maths.MoveTowards(place.Position, goal, SPEED * Time.Delta);
            var isAway = Vector3.Distance(place.Position, goal) < Near;
            thing.Object.Active = !isAway;
            areAway &= isAway;
        }
        return areAway;
    }
}
