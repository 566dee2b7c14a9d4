/*
 * Loads the salon for each test and looks at it from two sides. Some tests play: they put the hero
 * behind a chair with StandBehind, wait until the customer is offered, and press keys, with Browse
 * to pick a haircut. Others skip the cutting and hand a finished result to the result window, or
 * by Accept straight to the game. The properties search the world at each read, so a test that
 * follows one customer keeps him in a local variable.
 */
using App.Minigames.HairDressing;
using Content.Money;

namespace Game.Tests.Places;

/// <summary>The salon as it opens, with customers on their way.</summary>
public sealed class SalonTests : GameTest
{
    /// <summary>
    /// Only loads. No frame has run yet, so tests first wait for a customer or for the Play state.
    /// </summary>
    public SalonTests()
    {
        SceneLoader.Load(SceneNames.HairdressingSaloonScene);
    }

    static Customer Customer => World.Find<Customer>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    /// <summary>
    /// The type test is also false for null, so this holds only while a customer is what the sensor
    /// has found.
    /// </summary>
    static bool IsOffered => ServiceLocator.GetPlayerModel().PlayerMonitor!.InteractiveObjectSensor.InteractiveObject is Customer;

    [Fact]
    public void A_customer_is_served_once_between_sitting_down_and_getting_up()
    {
        RunUntil(static () => World.Find<Customer>().Exists());
        var (customer, wasOfferedEarly) = (Customer, false);
        // The condition does work each time it is asked. It first notes whether he was offered
        // before he waited, then puts the hero behind his chair. That has to be repeated, as
        // StandBehind does nothing until he has a barber chair.
        RunUntil(() =>
        {
            wasOfferedEarly |= IsOffered && !customer.IsWaiting;
            StandBehind(customer);
            return customer.IsWaiting;
        });
        Assert.False(wasOfferedEarly);
        RunUntil(static () => IsOffered);

        Press(Key.E);
        Assert.True(Screens.CompareActiveViewType(PanelType.HairDressingShop));
        Browse(customer, stars: 5);
        Press(Key.Enter);
        Assert.True(Screens.CompareActiveViewType(PanelType.HairDressingResult));
        // The result is only shown so far. Money comes when it is accepted with the next key.
        Assert.Equal(0, Save.score);
        Press(Key.Enter);

        Assert.True(Screens.CompareActiveViewType(PanelType.HairDresseingGame));
        Assert.True(Save.score > 0 && World.Find<LevelManager>()!.LevelProgress.Experience > 0);
        var paid = Save.score;
        // He is served but still there, so a second try is made on his way out. The score must
        // stay what it was.
        Press(Key.E);
        RunUntil(() => !customer.Exists());
        Assert.Equal(paid, Save.score);
        Assert.True(ServiceLocator.GetPlayerModel().PlayerController!.controlled);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Looks at the haircuts twice and backs out each time with Escape. The customer must have his
    /// old haircut again and still wait, and the hero must be free to move.
    /// </summary>
    [Fact]
    public void Whoever_puts_the_scissors_down_again_can_take_them_up_later_but_changes_nothing_and_wins_no_time()
    {
        RunUntil(static () => World.Find<Customer>().OrNull()?.IsWaiting == true);
        var customer = Customer;
        var haircut = customer.ClothesManager.Haircut;
        Run(20);
        StandBehind(customer);
        for (var time = 0; time < 2; time++)
        {
            RunUntil(static () => IsOffered);
            Press(Key.E);
            Assert.True(Screens.CompareActiveViewType(PanelType.HairDressingShop));
            Press(Key.D);
            Assert.NotSame(haircut, customer.ClothesManager.Haircut);
            Press(Key.Escape);
            Assert.Same(haircut, customer.ClothesManager.Haircut);
            Assert.True(Screens.CompareActiveViewType(PanelType.HairDresseingGame));
            Assert.True(customer.IsWaiting && ServiceLocator.GetPlayerModel().PlayerController!.controlled);
        }
        // With the 20 seconds from before this makes 61, just over the minute that a customer
        // waits. If a look started his minute anew, he would still be sitting here.
        Run(41);
        Assert.False(customer.IsWaiting);
        Assert.Equal(0, Save.score);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Nobody_waits_longer_than_a_minute_and_somebody_else_comes_instead()
    {
        RunUntil(static () => World.Find<Customer>().OrNull()?.IsWaiting == true);
        var customer = Customer;
        // 59 seconds and then 2.5 more enclose the limit of a minute from both sides.
        Run(59);
        Assert.True(customer.IsWaiting);
        Run(2.5f);
        Assert.False(customer.IsWaiting);
        Assert.Contains(World.FindAll<Customer>(), other => other != customer);
        Assert.Equal((0, 0), (Save.score, World.Find<LevelManager>()!.LevelProgress.Experience));
    }

    [Fact]
    public void Whoever_waits_complains_after_half_a_minute_also_when_the_hero_has_taken_a_look_at_him()
    {
        RunUntil(static () => World.Find<Customer>().OrNull()?.IsWaiting == true);
        var (customer, voice) = (Customer, Customer.Find<AudioSource>()!);
        // He may still be speaking from before. Without this wait the last condition could be met
        // at once by those words.
        RunUntil(() => !voice.IsPlaying);
        Run(20);
        customer.Cutting();
        customer.WaitOn();
        // 20 seconds have passed, so the complaint due at 30 fits into these 12. If the look had
        // started the count anew, it would come too late.
        RunUntil(() => voice.IsPlaying, 12);
    }

    /// <summary>
    /// The window is given a tip of 13 and 7 experience. With four stars the video makes them 26
    /// and 14; with three stars they stay 13 and 7, so only the good haircut is doubled.
    /// </summary>
    [Theory]
    [InlineData(4, 26, 14)]
    [InlineData(3, 13, 7)]
    public void A_good_haircut_brings_everything_twice_for_a_video(int stars, int tip, int experience)
    {
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        RunUntil(static () => World.Find<RewardManager>()!.IsAdAvailable);
        Screens.ShowView(PanelType.HairDressingResult, new ResultViewDataContext(stars, 50, 7, 13));
        World.Find<HairDressingResultView>()!.Reward!();
        RunUntil(static () => !World.Find<AdCard>().Exists());
        Hands.Tap(Key.Escape);
        Press(Key.Enter);

        Assert.Equal((tip, experience), (Save.score, World.Find<LevelManager>()!.LevelProgress.Experience));
    }

    [Fact]
    public void The_last_haircut_of_the_last_level_counts_and_leads_home_with_a_reward()
    {
        // Level 4 is the last one. It is set before any frame runs, so the salon reaches Play with
        // it already in the save.
        Save.playerSkillSaveEntity.PlayerSkillData.hairDresserLevelSkillData.levelID = 4;
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        Accept(new ResultViewDataContext(5, 100000, 100000, 7));
        Assert.True(Screens.CompareActiveViewType(PanelType.HairDressingCompletedGameResult));
        var reward = World.Find<HairCutResultManager>()!.CheckTotalResult();
        Assert.Equal(5, reward.StarsCount);
        Press(Key.Enter);

        // The tip of 7 from the last haircut and the reward for the whole salon are both paid.
        Assert.Equal(7 + reward.RewardMoney, Save.score);
        RunUntil(static () => World.Find<SceneLoadManager>()!.IsLeaving);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// The result is shown but not accepted by any key. Ending the run must still pay the tip of 7
    /// and the sum for completing the salon.
    /// </summary>
    [Fact]
    public void Whoever_closes_the_window_over_his_last_haircut_is_paid_for_it_and_for_the_evening()
    {
        Save.playerSkillSaveEntity.PlayerSkillData.hairDresserLevelSkillData.levelID = 4;
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        // Fetched before the run ends, so that the check afterwards needs no search in the world.
        var save = Save;
        Screens.ShowView(PanelType.HairDressingResult, new ResultViewDataContext(5, 100000, 100000, 7));
        GameRun.End();
        Assert.Equal(7 + Economy.SalonCompleted, save.score);
    }

    /// <summary>
    /// Goes through the four levels and, in each, tries every customer template against the game's
    /// own rating. Each customer must be offered a five-star haircut; one-star haircuts must be
    /// absent in level 1 and present from level 2 on. The tips are summed to see what careless
    /// choice costs.
    /// </summary>
    [Fact]
    public void Every_level_is_saved_and_offers_everybody_the_haircut_that_he_wants_and_soon_some_of_them_one_that_they_dread()
    {
        var (levels, tips, bestTips) = (World.Find<LevelManager>()!, 0f, 0f);
        for (var level = 1; level <= 4; level++)
        {
            // After a result is accepted the settings change only as frames run, and they may be
            // null at first.
            RunUntil(() => levels.LevelSettings?.levelID == level);
            var dreads = 0;
            foreach (var template in World.Find<SpawnManager>()!.customerTemplates)
            {
                var customer = template.Instantiate().Find<Customer>()!;
                Assert.Single(customer.ClothesManager.AvailableItems, static item => item.IsWeared);
                var wish = World.Find<CustomerRequirementProvider>()!.GetRequirement(customer);
                // Fills the offer to suit the wish, so it has to come before the offer is rated.
                customer.ClothesManager.ReloadByRequirement(wish);
                // The haircut that he already wears is left out, as it is no choice.
                var offer = customer.ClothesManager.AvailableItems.FindAll(static item => !item.IsWeared)
                    .ConvertAll(item => World.Find<HairCutResultManager>()!.CheckResult(item, wish));
                Assert.Contains(offer, static haircut => haircut.StarsCount == 5);
                dreads += offer.Exists(static haircut => haircut.StarsCount == 1) ? 1 : 0;
                // The average stands for picking blindly, the maximum for picking the best. Tips
                // of 0, 5 and 10 would add 5 here and 10 below.
                tips += (float)offer.Average(static haircut => haircut.PrivateBonus);
                bestTips += offer.Max(static haircut => haircut.PrivateBonus);
                // Removed at once, so that he is no longer in the world when the next one is
                // tried.
                customer.Object.DestroyNow();
            }
            Assert.Equal(level > 1, dreads > 0);
            // Not in level 4, where accepting such a result would complete the salon instead of
            // leading to another level.
            if (level < 4)
                Accept(new ResultViewDataContext(5, 100000, 100000, 0));
        }
        // Whoever doesn't listen gets about half.
        Assert.InRange(tips / bestTips, 0.4f, 0.6f);
        Assert.Equal(4, Save.playerSkillSaveEntity.PlayerSkillData.hairDresserLevelSkillData.levelID);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Runs the busiest level for 1500 frames of 0.1 seconds, 150 seconds in all, and keeps the
    /// smallest distances that walking customers had from chairs and from each other.
    /// </summary>
    [Fact]
    public void When_five_come_at_once_they_walk_through_nobody_and_through_no_chair()
    {
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        // Three accepted results lead from level 1 to level 4.
        for (var level = 1; level < 4; level++)
            Accept(new ResultViewDataContext(5, 100000, 100000, 0));
        // The distances start at 9, well above the limits below, so the first real ones replace
        // them.
        var (chairs, most, toChair, toOther) = (World.FindAll<ChairBase>(), 0, 9f, 9f);
        // Whoever came first leaves in anger meanwhile.
        for (var frame = 0; frame < 1500; frame++)
        {
            Loop.Frame(0.1f);
            var customers = World.FindAll<Customer>();
            most = Math.Max(most, customers.Count(static customer => customer.IsWaiting));
            // Only those who move are measured, since whoever sits is rightly close to his chair.
            // They are still compared with everybody, seated or not.
            foreach (var walking in customers.FindAll(static customer => customer.Find<NavigationAgent>()!.Velocity != default))
            {
                toChair = Math.Min(toChair, chairs.Min(chair => Apart(chair, walking)));
                // His distance from himself would be 0 and spoil the minimum, so it counts as 9.
                toOther = Math.Min(toOther, customers.Min(other => other == walking ? 9 : Apart(other, walking)));
            }
        }
        // Exactly five: the salon must fill up, and no sixth may wait at the same time.
        Assert.Equal(5, most);
        // Where it is narrow, they squeeze past each other.
        Assert.True(toChair > 0.6f && toOther > 0.35f, $"{toChair:0.00} m from a chair, {toOther:0.00} m from each other.");
        Assert.Empty(Log.Errors);

        static float Apart(Component a, Component b) => Maths.Flat(a.Transform.Position - b.Transform.Position).Length();
    }

    /// <summary>
    /// One customer uses a chair while another walks 3 m straight through the place before it, from
    /// 1.5 on one side to 1.5 on the other. The way is to be blocked by somebody sitting down in
    /// one case and getting up in the other.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Customers_walk_around_somebody_who_sits_down_or_gets_up(bool sitsDown)
    {
        RunUntil(static () => World.Find<SaloonManager>()!.GameState == GameState.Play);
        var chair = World.FindAll<WaitingChair>()[1];
        var (seated, passing) = (Come(chair.StayPosition), Come(chair.StayPosition + Vector3.UnitX * 1.5f));
        seated.Enter(chair);
        if (!sitsDown)
        {
            // He has to be seated before he can get up. In the other case the passer-by sets off
            // while he is still sitting down.
            RunUntil(() => seated.IsWaiting);
            seated.Exit();
        }

        var hasPassed = false;
        // Set before the walk begins, so that the arrival can't be missed.
        passing.CustomerNavMeshWalker.OnStandPosition = () => hasPassed = true;
        passing.CustomerNavMeshWalker.MoveTo(chair.StayPosition - Vector3.UnitX * 1.5f, isLeavePoint: false);
        RunUntil(() =>
        {
            // Checked each time the condition is asked, not just at the end, because they could
            // meet anywhere on the way.
            Assert.True(Maths.Flat(seated.Transform.Position - passing.Transform.Position).Length() > 0.3f, "One walks through the other.");
            return hasPassed;
        }, 8);
    }

    /// <summary>
    /// Makes a customer outside the usual spawning and puts him at the given place. The pose is set
    /// last, so that it holds whatever position the initializing gave him.
    /// </summary>
    static Customer Come(Vector3 place)
    {
        var (spawning, zone) = (World.Find<SpawnManager>()!, World.Find<CustomerSpawnZone>()!);
        var customer = spawning.customerTemplates[0].Instantiate().Find<Customer>()!;
        customer.SpawnInitialize(new(zone.RandomSpawnPoint, zone.LeavePoint));
        customer.Transform.SetPose(place, Maths.Euler(0, 180));
        return customer;
    }

    static ViewsManager Screens => World.Find<ViewsManager>()!;

    /// <summary>
    /// Sends what accepting in the result window leads to, without a window or a customer. Large
    /// sums in the result finish a level at once.
    /// </summary>
    static void Accept(ResultViewDataContext result) => ServiceLocator.SendMessage(MessageID.HairDressing.ResultAccept, null, result);

    static int Stars(HairDressingClothesItem item, CustomerRequirement wish) =>
        World.Find<HairCutResultManager>()!.CheckResult(item, wish).StarsCount;

    /// <summary>
    /// Does nothing while he has no chair or sits on a waiting chair, so it can be called in every
    /// frame until he reaches the barber's.
    /// </summary>
    static void StandBehind(Customer customer)
    {
        if (customer.Chair is BarberChair chair)
            ServiceLocator.GetPlayerModel().Transform!.SetPose(chair.BarberPosition, Maths.LookRotation(chair.BarberDirection));
    }

    /// <summary>
    /// Turns the page before it looks, so the haircut shown at the start counts only if it comes
    /// round again. On return the fitting one is still shown, ready to be confirmed. After 20 tries
    /// without one the test fails.
    /// </summary>
    void Browse(Customer customer, int stars)
    {
        for (var tries = 0; tries < 20; tries++)
        {
            Press(Key.D);
            if (customer.ClothesManager.GetActiveItem(ClothesKind.Hair) is HairDressingClothesItem shown
                && Stars(shown, customer.Requirement!) == stars)
                return;
        }
        Assert.Fail($"No haircut earns {stars} stars.");
    }
}
