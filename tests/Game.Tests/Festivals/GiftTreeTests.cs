/*
 * Follows the gift tree from asking to taking, across days, scene changes and full places. Grow
 * places the tree and collects its notices, Ask sends the message that requests gifts, and the
 * tests then count Things in the world and payouts in Record. Pass moves the calendar while Run
 * plays frames, so waiting a day costs no play time. ComeBack ends the scene and grows the tree
 * again, which shows what the save has kept.
 */
using App.Scenery;
using Content.Festivals;

namespace Game.Tests.Festivals;

public sealed class GiftTreeTests() : FeastTest(new(2026, 12, 27, 15, 0, 0))
{
    /// <summary>
    /// Filled by the subscription in Grow; the tests read the last entry, the answer to the latest
    /// Ask.
    /// </summary>
    readonly List<string> notices = [];

    static GameEventSettingsItem Feast => FeastCalendar.TreeFeast.Event;

    [Fact]
    public void Gives_three_times_a_day_apart_and_ends_with_fireworks()
    {
        Grow();
        for (var payout = 1; payout <= 3; payout++)
        {
            // The payout is counted at once, but the gifts come later: half a second on there are
            // still none, then four.
            Ask();
            Assert.Equal(payout, Record.RepeatedCount);
            Run(0.5f);
            Assert.Equal(0, Things);
            RunUntil(() => Things == 4);
            Run(2);
            Assert.Equal(payout == 3, World.Find<FireworksChristmas>().Exists());
            if (payout == 3)
                break;
            // Asking again on the same day gives nothing but the time left, just under 24 hours
            // since only seconds have been played.
            Ask();
            Assert.Contains("23 h 59 min", notices[^1]);
            // Gifts left lying would keep their places and hold up the third payout.
            TakeAll();
            Pass(1);
        }
        Assert.True(Record.IsTerminated);
        RunUntil(() => !World.Find<ChristmasTreeRocket>().Exists(), 15);
        RunUntil(() => World.FindAll<Firework>().Count > 0, 20);

        TakeAll();
        // After the third payout the record is terminated, so a tree built anew has no generator.
        ComeBack();
        Assert.False(World.Find<ChristmasGiftGenerator>().Exists());
        Assert.Empty(Log.Errors);
    }

    /// <summary>The last ones keep the tree there, which celebrates once.</summary>
    [Theory]
    [InlineData(1, 0.1f, 4, false)]
    [InlineData(1, 8, 3, false)]
    [InlineData(3, 0.1f, 4, true)]
    [InlineData(3, 8, 3, false)]
    public void Gifts_wait_for_whoever_had_to_go_before_he_took_them(int payout, float secondsLater, int left, bool hasFireworks)
    {
        // The tree must grow first: Record expects exactly one event in the save.
        Grow();
        // Sets the payouts already made, so that the next Ask is number payout; the day passed
        // after it makes that Ask allowed.
        Record.SetRepeated(payout - 1);
        Pass(1);
        Ask();
        Run(secondsLater);
        // After 0.1 seconds no gift has come yet and all four must be there on the return. After 8
        // seconds they lie there, the hero takes one and three remain.
        if (World.Find<CollectableLootItem>().OrNull() is { } gift)
        {
            Meet(gift.Transform.Position with { Y = 0 });
            RunUntil(() => Things == 3);
        }
        ComeBack();
        Run(8);
        Assert.Equal((left, payout), (Things, Record.RepeatedCount));
        // Only the third payout that was cut short after 0.1 seconds still has its fireworks to
        // come; after 8 seconds they have already begun before the scene changed.
        Assert.Equal(hasFireworks, World.Find<FireworksChristmas>().Exists());
    }

    [Fact]
    public void Old_gifts_come_first_and_those_without_a_place_or_no_longer_made_are_forgotten()
    {
        // Ten old entries meet eight places: the unknown name is dropped, eight of the cash gifts
        // are laid out and the ninth is forgotten. This Ask doesn't count as a payout, so
        // RepeatedCount stays 0.
        Save.untakenGifts.AddRange(["no longer made", .. Enumerable.Repeat("stackOfCash", 9)]);
        Grow();
        Ask();
        Run(12);
        Assert.Equal((8, 0), (Things, Record.RepeatedCount));
        Assert.Equal(Enumerable.Repeat("stackOfCash", 8), Save.untakenGifts);
    }

    [Fact]
    public void A_ring_of_light_on_the_ground_shows_from_where_on_one_can_ask()
    {
        var hero = Meet();
        Grow();
        var zone = World.Find<ChristmasTreeTriggerZone>()!;
        hero.Transform.Position = zone.Transform.Position + Vector3.UnitX * 90;
        Run(0.1f);
        var ring = World.FindAll<GameplayEffect>().First(static light => light.ring.Exists()).ring!;
        // The ring has radius 1 in its own space, so these two points lie one percent inside and
        // outside its edge, whatever its scale in the world.
        Assert.True(zone.IsInReach(ring.TransformPoint(new(0.99f, 0, 0))));
        Assert.False(zone.IsInReach(ring.TransformPoint(new(1.01f, 0, 0))));
    }

    [Fact]
    public void Keeps_its_gifts_while_there_is_no_room_for_them()
    {
        Grow();
        // Two places stay free, too few for the four gifts of a payout. Nothing is laid out by
        // halves and the payout isn't used up.
        foreach (var place in World.FindAll<LootSpawnPosition>().Skip(2))
            place.SetOccupy();
        Ask();
        Run(3);
        Assert.Equal((0, 0), (Record.RepeatedCount, Things));
        Assert.Contains(LocalizationManager.GetLocalizedText(4146), notices[^1]);
    }

    [Fact]
    public void Whoever_leaves_his_gifts_there_loses_none_of_those_of_the_next_days()
    {
        Grow();
        for (var day = 0; day < 3; day++)
        {
            Ask();
            Run(8);
            Pass(1);
        }
        // Days one and two put down four gifts each and fill the eight places. The third Ask finds
        // no room, so that payout is still owed.
        Assert.Equal((2, 8), (Record.RepeatedCount, Things));
    }

    [Fact]
    public void Stands_there_before_the_feast_and_tells_when_it_begins()
    {
        ((SetClock)Clock.Source).Now = new(Feast.Start.AddDays(-1), TimeZoneInfo.Local.GetUtcOffset(Feast.Start));
        Grow();
        Ask();
        Assert.Contains("1 d 0 h", notices[^1]);
        Assert.Equal(0, Record.RepeatedCount);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void No_gift_lies_behind_the_tree_for_whoever_asks_for_it(int side)
    {
        var hero = Meet();
        Grow();
        var tree = World.Find<ChristmasGiftGenerator>()!.Transform;
        // The hero stands 7 units before the tree or behind it, depending on the sign of side.
        hero.Transform.Position = tree.TransformPoint(new(0, 0, 7 * side));
        Ask();
        RunUntil(() => Things == 4);
        // Multiplying by side makes the hero's half positive in both cases; a gift may lie less
        // than one unit past the middle.
        Assert.All(World.FindAll<CollectableLootItem>(),
            gift => Assert.True(tree.InverseTransformPoint(gift.Transform.Position).Z * side > -1));
    }

    [Fact]
    public void The_hero_takes_a_gift_by_walking_into_it()
    {
        Grow();
        Ask();
        RunUntil(() => Things == 1);
        Run(2);
        Meet(World.Find<CollectableLootItem>()!.Transform.Position with { Y = 0 });
        RunUntil(() => Save.score > 0);
        Assert.InRange(Save.score, 200, 600);
    }

    [Fact]
    public void Whoever_stands_where_gifts_come_down_takes_them_and_nothing_is_left_hanging_there()
    {
        Grow();
        Meet(World.FindAll<LootSpawnPosition>()[0].Transform.Position with { Y = 0 });
        Ask();
        RunUntil(() => Things == 1);
        RunUntil(() => Save.score > 0);
        Run(6);
        Assert.Equal(0, Things);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Invites_those_who_have_not_been_there(bool hasBeenThere)
    {
        Grow();
        if (hasBeenThere)
            Ask();
        var invitations = 0;
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowStaticText, this, (_, _) => invitations++);
        Run(26);
        Assert.Equal(hasBeenThere ? 0 : 1, invitations);
    }

    [Fact]
    public void Invites_nobody_who_stands_before_a_mirror()
    {
        var mirror = new ClothesShopCamera();
        World.Place(new SceneObject("Shop camera") { Components = { mirror, new CameraManager() } });
        Grow();
        var invitations = 0;
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowStaticText, this, (_, _) => invitations++);
        Run(26);
        Assert.Equal(0, invitations);
        // The invitation was held back and not dropped: it comes within three seconds once the
        // shop camera is off.
        mirror.Enabled = false;
        Run(3);
        Assert.Equal(1, invitations);
    }

    /// <summary>It would hide the next crossing.</summary>
    [Fact]
    public void Invites_a_driver_when_he_has_got_out()
    {
        LoadQuietCity();
        var taxi = Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(new(659, 0.1f, 700), Quaternion.Identity);
        var driver = World.FindByTag(Tags.Player)!.Find<CarDriver>()!;
        driver.RunDirectlySitting(taxi.Find<VehicleComponents>()!);
        var invitations = 0;
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowStaticText, this, (_, _) => invitations++);
        Run(30);
        Assert.Equal(0, invitations);
        // Getting out is what releases the invitation, which 30 seconds of sitting in the taxi
        // didn't bring.
        driver.ResetStates();
        Run(3);
        Assert.Equal(1, invitations);
    }

    /// <summary>
    /// The short run at the end gives the tree its first frames before a test asks or looks for its
    /// parts.
    /// </summary>
    void Grow()
    {
        World.Place(GiftTree.Build());
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => notices.Add((string)text!));
        Run(0.1f);
    }

    /// <summary>
    /// The save has to be there before the tree, which decides by its record what to build and
    /// which gifts to lay out again.
    /// </summary>
    void ComeBack()
    {
        ChangeScene();
        Place(new SaveEntities());
        Grow();
    }

    static void Ask() => ServiceLocator.SendMessage(MessageID.Gifts.CheckGifts, null);

    /// <summary>
    /// Takes the gifts without a hero. The run afterwards lets them leave the world, so that the
    /// next count starts from zero.
    /// </summary>
    static void TakeAll()
    {
        foreach (var thing in World.FindAll<CollectableLootItem>())
        {
            thing.Collect();
            thing.Vanish();
        }
        Run(2);
    }
}
