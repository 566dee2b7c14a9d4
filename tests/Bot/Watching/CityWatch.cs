namespace Bots;

/// <summary>Looks over the city while somebody plays, and writes down what must never be.</summary>
public sealed class CityWatch
{
    /// <summary>Frames between two looks: everybody is seen before he has gone far.</summary>
    const int Interval = 5;

    readonly Findings findings = new();
    readonly List<SceneObject> people = new(128), vehicles = new(128);
    readonly CapWatch caps;
    readonly DoorWatch doors;
    readonly DrownWatch drowned;
    readonly FootingWatch footing;
    readonly IdleWatch idlers;
    readonly MindWatch minds;
    readonly PoseWatch poses;
    readonly HeroWatch hero;
    readonly SightWatch sight;
    bool wasAway;
    int frame;

    public CityWatch()
    {
        caps = new(findings);
        doors = new(findings);
        drowned = new(findings);
        footing = new(findings);
        idlers = new(findings);
        minds = new(findings);
        poses = new(findings);
        hero = new(findings);
        sight = new(findings);
    }

    public IEnumerable<string> Faults => findings.All;

    /// <summary>The most that were out at once.</summary>
    public string Crowd => string.Join(", ", caps.Most.Select(static kind => $"{kind.Value} {kind.Key}"));

    /// <summary>Between two bouts the hero is seen on a card and on his way into the ring, or not at all.</summary>
    static bool IsOnShow => World.Find<PrisonFightManager>().Exists() && !World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Game);

    /// <summary>Called after every frame.</summary>
    public void Look(Bot bot)
    {
        wasAway |= bot.IsAway;
        if (frame++ % Interval != 0 || bot.IsAway)
            return;
        // Behind another door, or back from there or from the menu, everybody is somebody else.
        if (wasAway)
            Forget();
        World.FindAllByTag(Tags.Enemy, people);
        World.FindAllByTag(Tags.Vehicle, vehicles);
        if (SceneLoader.ActiveScene.Name == SceneNames.GameScene)
            caps.Look(people, vehicles);
        doors.Look(vehicles);
        drowned.Look(people, bot.Position);
        footing.Look(people, vehicles, bot);
        idlers.Look(people);
        minds.Look(people);
        poses.Look(people, vehicles);
        if (IsOnShow)
        {
            hero.Forget();
            sight.Forget();
            return;
        }
        hero.Look(bot);
        sight.Look(bot);
    }

    void Forget()
    {
        wasAway = false;
        caps.Forget();
        doors.Forget();
        drowned.Forget();
        footing.Forget();
        idlers.Forget();
        minds.Forget();
        poses.Forget();
        hero.Forget();
        sight.Forget();
    }
}
