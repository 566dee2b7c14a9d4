/*
 * Gives the hero a shepherd and a husky, kills the husky and checks the ways in which it returns:
 * by a video, by a key, or when its time is up during a minigame. The party is written to the save
 * in one scene and comes to life in the next, so the constructor has to save before it loads
 * again. The tests then look things up anew, since some of them change the scene once more.
 */
using App.Dogs;

namespace Game.Tests.Dogs;

/// <summary>The hero comes back from the dead, and the second of his dogs doesn't.</summary>
public sealed class DogReviveTests : GameTest
{
    public DogReviveTests()
    {
        SceneLoader.Load("Square");
        // The slots set the order of the dogs: the shepherd in 1 becomes Dogs[0] and the husky in
        // 2 becomes Dogs[1]. Slot 0 leaves a dog at home.
        foreach (var dog in World.Find<SaveEntities>()!.PlayerSave.dogs)
            dog.Slot = dog.SettingsID switch { "shepherd" => 1, "husky" => 2, _ => 0 };
        World.Find<SaveEntities>()!.PlayerSave.Save();
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        Husky.Health!.ApplyDamage(5000, DamageTypes.Shot, null);
        Run(0.1f);
    }

    static DogManager Manager => World.Find<DogManager>()!;

    static Dog Husky => Manager.Dogs[1];

    static DogReviveView? View => World.Find<DogReviveView>();

    [Fact]
    public void A_video_brings_back_who_is_still_dead_after_the_respawn()
    {
        ServiceLocator.SendMessage(MessageID.GUI.RespawnDialogClosed, this);
        Run(0.1f);
        var rows = View!.FindAllBelow<DogReviveControl>();
        Assert.Equal(("Husky", DogReviveControl.State.Available), (Assert.Single(rows).Name, rows[0].CurrentState));

        rows[0].button!.Clicked.Raise();
        RunUntil(() => Husky.IsAlive);
        RunUntil(() => !View.Exists());
        Assert.True(Vector3.Distance(Husky.Position, Manager.Transform.Position) < 4);

        // The same message with no dead dog left must not open the view again.
        ServiceLocator.SendMessage(MessageID.GUI.RespawnDialogClosed, this);
        Run(0.1f);
        Assert.Null(View);
        Assert.Empty(Log.Errors);
    }

    /// <summary>There is no room for dogs where he is now.</summary>
    [Theory]
    [InlineData(SceneNames.AirTracksMinigameScene)]
    [InlineData(SceneNames.DancingMinigameScene)]
    public void A_dog_whose_time_comes_while_the_hero_plays_waits_in_the_city(string scene)
    {
        SceneLoader.Load(scene);
        Run(1);
        // The six minutes added next are more than the five a dead dog stays away.
        Assert.False(Husky.IsAlive || Husky.Object.Active);
        ((SetClock)Clock.Source).Now += TimeSpan.FromMinutes(6);
        Run(2);
        // Its life comes back on time, but its object stays inactive as long as the minigame is
        // on.
        Assert.Equal((true, false), (Husky.IsAlive, Husky.Object.Active));
    }

    [Fact]
    public void A_key_brings_a_dog_back_while_the_hero_plays_on()
    {
        InputMap.Buttons["DogRevive"] = [Key.Y];
        // The key is held for 0.1 seconds so that the game has pictures in which to notice it.
        Hands.Hold(Key.Y);
        Run(0.1f);
        Hands.Release(Key.Y);
        RunUntil(() => Husky.IsAlive);
    }
}
