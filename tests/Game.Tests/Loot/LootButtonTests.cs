/*
 * Drives the loot button in a running city: which box it pictures, when it pulses, and when the
 * question that leads to the loot room opens, by key or by itself. Begin loads the city with a
 * short delay for the first boxes, and Run and RunUntil then let the game's time pass. The tests
 * in which nobody is asked share one course: the hero is kept busy while the three boxes come, no
 * question may open, and once he is free the test waits for one. That last wait proves that the
 * silence before it came from what he was doing.
 */
using App.GUI;
using App.GUI.Effects;
using Content.Hud;

namespace Game.Tests.Loot;

/// <summary>The sign on the HUD that leads into the loot room.</summary>
public sealed class LootButtonTests : GameTest
{
    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static LootSceneEnterButton Button => World.Find<LootSceneEnterButton>()!;

    /// <summary>
    /// Compares only the kind of the active view, so a yes/no question about anything else would
    /// count too.
    /// </summary>
    static bool IsAsking => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.YesNoView);

    /// <summary>
    /// Cash alone can decide the picture: without a box, 100 shows the common one at rest, while
    /// 2000 shows the rare one and pulses.
    /// </summary>
    [Theory]
    [InlineData(100, null, RarityType.Common, false)]
    [InlineData(2000, null, RarityType.Rare, true)]
    [InlineData(90000, RarityType.Epic, RarityType.Epic, true)]
    public void Shows_the_best_box_there_is(int cash, RarityType? owned, RarityType shown, bool isPulsing)
    {
        Begin();
        Save.score = cash;
        if (owned is { } rarity)
            LootSystemManager.Instance.Add(new() { rarityType = rarity });
        Save.Save();
        Run(0.1f);
        Assert.Equal(Button.textures.GetLootBoxTexture(shown)!.Texture, Button.face.picture);
        Assert.Equal(isPulsing, Button.Find<UIScaleEffect>()!.isActivatedOnStart);
    }

    [Fact]
    public void Pulses_for_each_box_that_comes_and_not_for_cash()
    {
        // Not Begin, whose short delay would bring the first boxes in among the two added here.
        LoadQuietCity();
        var pulse = Button.Find<UIScaleEffect>()!;
        Save.score = 100;
        for (var box = 1; box <= 2; box++)
        {
            LootSystemManager.Instance.Add(new() { rarityType = RarityType.Common });
            Save.Save();
            Run(0.1f);
            Assert.True(pulse.isActivatedOnStart, $"Box {box}");
            // The pulse has to end within each round, or the second box would pass on the pulse of
            // the first.
            RunUntil(() => !pulse.isActivatedOnStart);
        }
        // From 100 to 101, saved just as the boxes were, so only the kind of change differs.
        Save.score++;
        Save.Save();
        Run(0.1f);
        Assert.False(pulse.isActivatedOnStart);
    }

    [Fact]
    public void Asks_before_it_leads_away_and_by_itself_when_the_first_boxes_have_come()
    {
        Begin();
        Press(Key.L);
        Assert.True(IsAsking);
        Press(Key.Escape);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Game));

        RunUntil(() => IsAsking);
        Assert.Equal(3, LootSystemManager.Instance.GetTotalCount());
        // He was about to jump.
        Press(0.5f, Key.Space);
        Assert.True(IsAsking);
        // Nor has he read it.
        Press(0.5f, Key.Enter);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Game));

        // Enter on the question that came by itself only brought the game view back. On the one he
        // called with L it leads to the loot scene.
        Press(Key.L, Key.Enter);
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.LootScene);
    }

    [Fact]
    public void Asks_nobody_whom_the_police_are_after()
    {
        Begin();
        Want(stars: 1);
        RunUntil(() => LootSystemManager.Instance.GetTotalCount() == 3);
        // The boxes are there already, so four more seconds of silence are owed to the star.
        Run(4);
        Assert.False(IsAsking);

        Want(stars: 0);
        RunUntil(() => IsAsking);
    }

    [Fact]
    public void Asks_nobody_amid_a_fist_fight_nor_right_after_it()
    {
        Begin();
        var hero = World.FindByTag(Tags.Player)!;
        var thug = Resources.Load<SceneObject>("Citizens/Gangster")!
            .Instantiate(hero.Transform.TransformPoint(new(0, 0, 5)), hero.Transform.Rotation);
        // With a maximum of a million the hero outlasts twelve seconds of blows; his death would
        // end the fight too early.
        hero.Find<Health>()!.MaxHealth = 1e6f;
        hero.Find<Health>()!.ResetHealth(1);
        thug.FindBelow<AITransitions>(includeInactive: true)!.TurnHostile();
        // Looks after each second, as a single look at the end could miss a question that had
        // closed again. The first boxes fall due within these twelve seconds.
        for (var second = 0; second < 12; second++)
        {
            Run(1);
            Assert.False(IsAsking);
        }
        Assert.Equal(3, LootSystemManager.Instance.GetTotalCount());

        thug.Destroy();
        Run(1.5f);
        Assert.False(IsAsking);
        RunUntil(() => IsAsking);
    }

    [Theory]
    [InlineData(Key.S)]
    [InlineData(Key.Space)]
    public void Asks_nobody_who_runs_or_jumps(Key key)
    {
        Begin();
        RunUntil(() => LootSystemManager.Instance.GetTotalCount() == 3);
        // The look comes after half a second without the key, so short pauses between presses must
        // not bring the question either.
        for (var press = 0; press < 5; press++)
        {
            Hands.Hold(key);
            Run(0.5f);
            Hands.Release(key);
            Run(0.5f);
            Assert.False(IsAsking);
        }
        RunUntil(() => IsAsking);
    }

    [Fact]
    public void Asks_nobody_who_is_getting_out_of_a_car()
    {
        Begin();
        var hero = World.FindByTag(Tags.Player)!;
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(hero.Transform.Position, hero.Transform.Rotation);
        var driver = hero.Find<CarDriver>()!;
        driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
        RunUntil(() => LootSystemManager.Instance.GetTotalCount() == 3);
        Run(4);

        driver.Stop();
        // Getting out takes time. A question that opens meanwhile also ends this wait, and the
        // assertion below then reports it.
        RunUntil(() => IsAsking || !driver.Running());
        Run(1.5f);
        Assert.False(IsAsking);
        RunUntil(() => IsAsking);
    }

    [Fact]
    public void Asks_nobody_amid_an_errand_nor_right_after_it()
    {
        Begin();
        var quests = World.Find<QuestManager>()!;
        quests.StartQuest("umbrella");
        // Brings the gameplay view to the front, so that no view opened by the errand is what
        // holds the question back.
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        RunUntil(() => LootSystemManager.Instance.GetTotalCount() == 3);
        Run(4);
        Assert.False(IsAsking);

        quests.AbandonActiveQuest();
        Run(1.5f);
        Assert.False(IsAsking);
        RunUntil(() => IsAsking);
    }

    [Fact]
    public void Asks_nobody_who_still_looks_at_the_end_of_the_story()
    {
        Begin();
        var (quests, views) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!);
        quests.StartQuest("theBayRemembers");
        // Finishes one objective after another. The loop ends when the quest is finished or when
        // there is no current one left.
        while (quests.CurrentQuest.OrNull() is { IsFinished: false } story)
        {
            views.ShowLastGameplayView();
            story.CurrentObjective!.Finish();
        }
        RunUntil(() => views.CompareActiveViewType(PanelType.QuestCompleted));
        views.ShowLastGameplayView();
        Run(25);
        // Both are compared at once: the boxes did come during the 25 seconds, and still nobody
        // asked.
        Assert.Equal((3, false), (LootSystemManager.Instance.GetTotalCount(), IsAsking));
        RunUntil(() => IsAsking);
    }

    [Fact]
    public void Nobody_is_taken_to_his_boxes_amid_an_errand_without_being_asked()
    {
        Begin();
        var quests = World.Find<QuestManager>()!;
        quests.StartQuest("insurance");
        var views = World.Find<ViewsManager>()!;
        views.ShowLastGameplayView();
        Assert.True(quests.IsOnErrand);

        views.ShowNestedView(PanelType.NoIAPOffers);
        Run(0.1f);
        // Raises the click directly on the offer's button, so the errand alone has to keep him
        // from leaving.
        World.Find<LootsRoomOfferControl>()!.button.Clicked.Raise();
        Run(0.1f);
        Assert.False(World.Find<SceneLoadManager>()!.IsLeaving);
    }

    /// <summary>As in the city, but with the first boxes soon, and with somebody who is no longer called to his first errand.</summary>
    void Begin()
    {
        // The city comes first, because the save and the service are looked up in the loaded
        // world. Single also fails if there is not exactly one checker.
        LoadQuietCity();
        Save.experience = 1;
        World.Find<StartUpCheckerService>()!.Checkers.Single().StartDelay = 5;
    }
}
