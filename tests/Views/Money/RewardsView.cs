namespace Views.Money;

/// <summary>The hero dies, sees what it cost him, and gets it back for a video.</summary>
public class RewardsView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(Die), Await(() => Shows(PanelType.Respawn), 10), Wait(0.6f), Picture("lost"),
        Press(Key.Left), Press(Key.Enter), Wait(0.6f), Picture("choice"),
        Press(Key.Up), Press(Key.Enter), Wait(2), Picture("card"),
        Await(() => !World.Find<AdCard>().Exists(), 10), Wait(0.5f), Picture("got"),
        Press(Key.Escape), Wait(0.5f), Press(Key.Escape), Wait(2), Picture("street"),
    ];

    static bool Shows(PanelType screen) => World.Find<ViewsManager>()!.CompareActiveViewType(screen);

    static void Die()
    {
        World.Find<SaveEntities>()!.PlayerSave.score = 1200;
        World.FindByTag(Tags.Player)!.Find<Health>()!.Kill(0, null);
    }
}
