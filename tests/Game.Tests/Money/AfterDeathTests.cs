/*
 * Lets the hero die in the loaded city and goes through the respawn screen by keyboard alone. Die
 * brings him there; key presses then choose rewards or leave, and the tests check money, weapons,
 * cars and whether an AdCard opens. Clock.Source is moved forward by hand to refill the stock of
 * videos between deaths.
 */
using App.Ads;

namespace Game.Tests.Money;

/// <summary>In the real city, with a player's hands.</summary>
public sealed class AfterDeathTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly SceneObject hero;

    public AfterDeathTests()
    {
        LoadQuietCity();
        (save, hero) = (World.Find<SaveEntities>()!.PlayerSave, World.FindByTag(Tags.Player)!);
    }

    [Fact]
    public void Videos_bring_back_what_was_lost_and_more_and_without_them_comes_an_interruption()
    {
        save.score = 1200;
        Die();
        // Death costs 300 of the 1200, and the videos have to bring back exactly that.
        Assert.Equal(900, save.score);
        Press(ScreenChange, Key.Left, Key.Enter);
        for (var reward = 0; reward < 3; reward++)
        {
            Press(ScreenChange, Key.Up, Key.Enter);
            Assert.True(World.Find<AdCard>().Exists());
            RunUntil(() => !World.Find<AdCard>().Exists());
        }
        Assert.Equal(1200, save.score);
        Assert.Contains(save.guns, gun => gun.SaveEntity is { IsGun: true, buyed: true, ammoReserve: > 0 });
        // Noted before he leaves the screen, so that the car he is given can be told from those
        // already in the city.
        var before = Cars();
        Press(ScreenChange, Key.Escape, Key.Escape);
        Assert.Contains(Cars(), car => !before.Contains(car) && Vector3.Distance(car.Transform.Position, hero.Transform.Position) < 30);
        Run(6);
        Assert.False(World.Find<AdCard>().Exists());

        // He has seen them all, and is not made to watch one, nor the only one that has come since.
        for (var left = 0; left < 2; left++)
        {
            Die();
            Press(ScreenChange, Key.Escape);
            Run(6);
            Assert.False(World.Find<AdCard>().Exists());
            ((SetClock)Clock.Source).Now += VideoSupply.Next;
        }

        // There are others by now, and he doesn't want them.
        Die();
        Press(ScreenChange, Key.Escape);
        RunUntil(() => World.Find<AdCard>().Exists());
        // While the card is open W must not move him, apart from less than 0.1 m of settling.
        // Afterwards the key is pressed afresh and has to carry him more than a metre, which shows
        // that he has his controls back.
        var place = hero.Transform.Position;
        Hands.Hold(Key.W);
        Run(2);
        Assert.Equal(place, hero.Transform.Position, Near);
        Hands.Release(Key.W);
        RunUntil(() => !World.Find<AdCard>().Exists());
        Hands.Hold(Key.W);
        RunUntil(() => Vector3.Distance(place, hero.Transform.Position) > 1);
    }

    [Fact]
    public void Whoever_has_lost_nothing_gets_a_weapon_for_his_first_video()
    {
        save.score = 0;
        Die();
        Press(ScreenChange, Key.Left, Key.Enter, Key.Up, Key.Enter);
        RunUntil(static () => !World.Find<AdCard>().Exists());
        Assert.Contains(save.guns, static gun => gun.SaveEntity is { IsGun: true, buyed: true });
    }

    [Fact]
    public void No_second_reward_is_on_offer_after_the_only_video()
    {
        // The stock is shared with the game and not held by this object, so taking from it here
        // leaves the respawn screen with a single video.
        var videos = new VideoSupply();
        while (videos.Count > 1)
            videos.Take();
        Die();
        Press(ScreenChange, Key.Left, Key.Enter, Key.Up, Key.Enter);
        RunUntil(static () => !World.Find<AdCard>().Exists());
        Run(0.6f);
        // A reward counts as on offer only if its button is both visible and can be pressed; a
        // greyed one may remain.
        Assert.DoesNotContain(World.FindAll<RewardItemControl>(), static reward => reward.buttonWatchAd!.Object.ActiveInHierarchy
            && reward.buttonWatchAd.interactable);
    }

    /// <summary>
    /// The respawn screen comes some time after the kill. The extra half second lets it settle
    /// before a test presses keys.
    /// </summary>
    void Die()
    {
        hero.Find<Health>()!.Kill(0, null);
        RunUntil(static () => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Respawn));
        Run(0.5f);
    }

    static bool Near(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.1f;

    static List<SceneObject> Cars() => World.FindAllByTag(Tags.Vehicle);
}
