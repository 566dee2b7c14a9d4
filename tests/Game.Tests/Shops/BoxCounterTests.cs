/*
 * Tests the moment between pressing the key at the loot shop and the coming of its screen. The
 * constructor sets the hero at the counter, taps E and returns one picture later, while the screen
 * is still on its way. One test waits for the shop and then lays other screens over it, one puts
 * something else before the hero in the meantime, and one holds the walking key. Shown tells them
 * which panel is active.
 */
namespace Game.Tests.Shops;

/// <summary>The shop for boxes in the city, whose screen comes a moment after the key.</summary>
public sealed class BoxCounterTests : GameTest
{
    public BoxCounterTests()
    {
        LoadQuietCity();
        // Cancels what the first errand has scheduled, so that it cannot come between while a test
        // waits.
        World.Find<FirstErrand>()!.CancelInvokes();
        World.Find<SaveEntities>()!.PlayerSave.score = 5000;
        var counter = World.FindAll<ShoppingZone>().Find(static zone => zone.GetPanelType() == PanelType.LootShop)!.Transform;
        ServiceLocator.GetPlayerModel().Transform!.SetPose(counter.Position + new Vector3(0, 0.2f, 0), counter.Rotation);
        Run(0.5f);
        Hands.Tap(Key.E);
        // Just one picture: a longer run here could bring the shop's screen before a test has had
        // its chance to interfere.
        Run(Picture);
    }

    /// <summary>
    /// Needs an active view; reading it while none is shown throws.
    /// </summary>
    static PanelType Shown => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    [Fact]
    public void Name_and_price_are_there_again_after_another_screen()
    {
        RunUntil(static () => Shown == PanelType.LootShop);
        Run(0.5f);
        var view = World.Find<LootShopView>()!;
        Assert.True(view.nameLabel.Object.ActiveInHierarchy && view.priceLabel.Object.ActiveInHierarchy);

        var quests = World.Find<QuestManager>()!;
        quests.StartQuest("insurance");
        Run(0.1f);
        // The quest may announce itself more than once, so Escape is pressed until something other
        // than a notification is on top.
        while (Shown == PanelType.QuestNotification)
            Press(Key.Escape);
        quests.CurrentQuest!.CurrentObjective!.SetState(GameplayObjective.State.Failed);
        RunUntil(static () => Shown == PanelType.QuestFailed);
        Run(0.5f);
        Press(Key.Escape);
        Run(2);
        // The failure screen lay over the shop, so closing it must lead back there and not to the
        // game.
        Assert.Equal(PanelType.LootShop, Shown);
        Assert.True(view.nameLabel.Object.ActiveInHierarchy && view.priceLabel.Object.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(PanelType.Pause)]
    [InlineData(PanelType.Busted)]
    [InlineData(PanelType.Dead)]
    public void It_stays_shut_for_whoever_has_something_else_before_him_by_then(PanelType other)
    {
        if (other == PanelType.Pause)
            Press(Key.Escape);
        else if (other == PanelType.Busted)
            World.Find<CrimeManager>()!.SetBusted(true);
        else
            ServiceLocator.GetPlayerModel().Health!.ApplyDamage(float.MaxValue, DamageTypes.Shot, null);
        // Looks 15 times at intervals of 0.1 s, so a shop screen that comes late within these 1.5
        // s is noticed too.
        for (var wait = 0; wait < 15; wait++)
        {
            Run(0.1f);
            Assert.NotEqual(PanelType.LootShop, Shown);
        }
    }

    [Fact]
    public void Whoever_looks_at_the_boxes_does_not_walk_into_his_picture()
    {
        Run(0.2f);
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        var from = hero.Position;
        Hands.Hold(Key.W);
        Run(1.5f);
        // W was held for 1.5 s, yet he may be no more than 0.3 m from where he stood.
        Assert.Equal(0, Vector3.Distance(from, hero.Position), 0.3f);
    }
}
