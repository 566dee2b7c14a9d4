/*
 * Plays through the loot scene by keys: A and D choose a box, Enter buys it, opens it and leads
 * back to the shop. The constructor loads the scene before each test and takes the first boxes
 * away, so a test owns only what it adds or buys. Since one key does several things, the order of
 * presses and the waits between them decide what an Enter means. Results are read from the save,
 * the count of boxes and the words on the HUD.
 */
namespace Game.Tests.Loot;

/// <summary>In the real vault, with the keys that a player presses.</summary>
public sealed class LootRoomTests : GameTest
{
    public LootRoomTests()
    {
        SceneLoader.Load(SceneNames.LootScene);
        RunUntil(() => IsShown(PanelType.LootShop));
        // The first boxes are a gift; the tests are about others.
        Save.lootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes.Clear();
        Run(0.5f);
    }

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static int Boxes => LootSystemManager.Instance.GetTotalCount();

    [Fact]
    public void A_box_is_bought_opened_and_what_was_in_it_belongs_to_the_player()
    {
        // This box costs 15000, so 14900 is refused with exactly 100 missing, and 15000 leaves
        // nothing.
        Save.score = 14900;
        Press(Key.A);
        Press(Key.Enter);
        Assert.True(IsTold("100 more needed"));
        Save.score = 15000;
        Press(Key.Enter);
        Assert.Equal((0, 1), (Save.score, LootSystemManager.Instance.GetCountByRarity(RarityType.Legendary)));
        // He learns from it as he does in the city.
        Assert.Equal((15000, true), (Save.experience, Save.skillPoints > 0));
        Press(Key.Enter);
        RunUntil(() => Boxes == 0);
        // Gathered before the next Enter, after which the items are gone from the room. Airplanes
        // are left out, as the list compared below holds the shared vehicles only.
        var vehicles = World.FindAll<CollectableLootItemVehicleIDBase>().Where(item => item is not ICollectableAirplane)
            .Select(item => item.VehicleID).Order().ToArray();
        Press(Key.Enter);
        RunUntil(() => IsShown(PanelType.LootShop));

        // Buying left him at zero, so this cash came out of the box.
        Assert.InRange(Save.score, 4000, 10000);
        Assert.Equal(vehicles, OwnedItemsManager.Instance.GetSharedVehicleIDs().Order());
        Assert.Empty(World.FindAll<CollectableLootItem>());
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_press_that_has_opened_the_last_box_buys_none_before_the_player_has_chosen_one()
    {
        LootSystemManager.Instance.Add(new() { lootBoxID = "starter", rarityType = RarityType.Common });
        // The other one is too dear for him.
        Save.score = 0;
        Press(Key.D, Key.Enter, Key.A, Key.Enter);
        RunUntil(() => Boxes == 0);
        Press(Key.Enter);
        RunUntil(() => IsShown(PanelType.LootShop));
        Run(0.5f);
        // The box costs 500. The refusal at 400 shows that the press is heard, so the silence at
        // 600 below is not a lost key.
        Save.score = 400;
        Press(Key.Enter);
        Assert.True(IsTold("100 more needed"));
        Save.score = 600;
        Press(0.6f, Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal((600, 0), (Save.score, Boxes));

        // Going away and back counts as choosing; now the same Enter buys, and 600 less 500 leaves
        // 100.
        Press(Key.D, Key.A, Key.Enter);
        Assert.Equal((100, 1), (Save.score, Boxes));
    }

    [Fact]
    public void Whoever_hammers_on_the_key_pays_for_one_box_and_not_for_the_next_when_it_has_been_opened()
    {
        Save.score = 9000;
        // Moves away and back, so that the box counts as chosen and the first Enter buys.
        Press(Key.D, Key.A);
        for (var presses = 0; presses < 150; presses++)
            Press(Key.Enter);
        Assert.True(IsShown(PanelType.LootShop));
        Assert.Equal(0, Boxes);
        // There may have been money in it.
        var left = Save.score;
        // 9000 less one box at 500 is 8500. The loot may add to that, so only the lower bound is
        // fixed.
        Assert.True(left >= 8500);

        // After half a second without a press, Enter buys again.
        Run(0.5f);
        Press(Key.Enter);
        Assert.Equal((left - 500, 1), (Save.score, Boxes));
    }

    [Fact]
    public void Whoever_rises_by_buying_reads_of_his_skill_point_when_he_is_back_in_the_city()
    {
        Save.score = 15000;
        Press(Key.A, Key.Enter);
        Assert.False(IsTold("your skill point"));
        LoadQuietCity();
        RunUntil(static () => IsTold("your skill point"), 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whenever_the_game_ends_the_player_has_either_the_box_or_all_that_was_in_it(bool isEverythingOut)
    {
        Save.score = 5000;
        Press(Key.D);
        Press(Key.D);
        Press(Key.Enter);
        Press(Key.Enter);
        // Stops at one of two moments: with four items out while the box still counts as owned, or
        // once the box is gone.
        RunUntil(() => isEverythingOut ? Boxes == 0 : World.FindAll<CollectableLootItem>().Count() == 4);

        // A new instance stands for the next start of the game, instead of the one living in the
        // world.
        var saved = new SaveEntities().PlayerSave;
        Assert.Equal(isEverythingOut ? 0 : 1, saved.lootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes.Count);
        // The purchase leaves less than 1000 of the 5000, so a saved score of 1000 or more shows
        // that the loot was stored.
        Assert.Equal(isEverythingOut, saved.score >= 1000);
    }

    [Fact]
    public void A_box_that_nobody_knows_any_more_stays_shut()
    {
        LootSystemManager.Instance.Add(new() { lootBoxID = "forgotten", rarityType = RarityType.Common });
        Press(Key.D);
        Press(Key.A);
        Press(Key.Enter);
        // The button may appear later than its view, and an Enter before that would not confirm
        // anything.
        RunUntil(() => World.Find<LootConfirmView>().Exists() && World.Find<LootConfirmView>()!.confirmButton.Object.Active);
        Press(Key.Enter);
        RunUntil(() => IsShown(PanelType.LootShop));
        Assert.Equal(1, Boxes);
        // Single demands exactly one error, and it has to name the unknown box.
        Assert.Contains("forgotten", Assert.Single(Log.Errors));
    }

    [Fact]
    public void Whoever_comes_for_the_first_time_finds_boxes_to_open()
    {
        // The constructor has already used up the first visit, so the game has to begin anew for
        // the gift to come.
        StartAgain();
        SceneLoader.Load(SceneNames.LootScene);
        RunUntil(() => IsShown(PanelType.LootShop));
        Assert.Equal(3, Boxes);
    }

    /// <summary>
    /// Searches the labels below the HUD text for a part of a line, with case counting.
    /// </summary>
    static bool IsTold(string words) => World.Find<App.GUI.HUD.HUDText>()!.FindAllBelow<Label>()
        .Exists(line => line.text.Contains(words, StringComparison.Ordinal));

    static bool IsShown(PanelType screen) => World.Find<ViewsManager>()!.CompareActiveViewType(screen);
}
