/*
 * Checks what ServiceLocator keeps and for how long: services it has looked up, subscriptions to
 * messages, and the model of the player. A change of scene is what clears the first two.
 */
namespace Game.Tests.Core;

public sealed class ServiceLocatorTests : GameTest
{
    [Fact]
    public void A_service_that_is_missing_at_first_stays_missing_until_the_next_scene()
    {
        Assert.Null(ServiceLocator.Get<SettingsContainer>(showError: true));
        var container = Place(new SettingsContainer());
        // The failed lookup is remembered, so a container placed afterwards is not found in this
        // scene. Only the first call asked for an error, hence a single one in the log.
        Assert.Null(ServiceLocator.Get<SettingsContainer>());
        Assert.Equal(["Service 'App.Core.SettingsContainer' was not found."], Log.Errors);

        ChangeScene();
        container = Place(new SettingsContainer());
        Assert.Same(container, ServiceLocator.Get<SettingsContainer>());
        Assert.Same(container, ServiceLocator.Get(typeof(SettingsContainer)));

        // A remembered service that has been destroyed must come back as null and not as a dead
        // object.
        container.Object.DestroyNow();
        Assert.Null(ServiceLocator.Get<SettingsContainer>());
    }

    [Fact]
    public void Subscriptions_end_with_their_scene()
    {
        var heard = 0;
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.Player.Died, this, (_, _) => heard++);
        ServiceLocator.SendMessage(MessageID.Player.Died, this);

        ChangeScene();
        // Between ChangeScene and the next Begin there is no bus, so sending only logs a warning.
        // The new bus does not know the old subscriber, and heard stays at 1.
        ServiceLocator.SendMessage(MessageID.Player.Died, this);
        ServiceLocator.Begin();
        ServiceLocator.SendMessage(MessageID.Player.Died, this);

        Assert.Equal(1, heard);
        Assert.Equal(["[SendMessage] request received, but Messages are not initialized."], Log.Warnings);
    }

    [Fact]
    public void The_player_model_follows_the_hero_and_remembers_the_one_before()
    {
        // The hero is placed before the model is asked for, as it is found by its tag.
        var hero = World.Place(new SceneObject("first") { Tag = Tags.Player });
        var model = ServiceLocator.GetPlayerModel();
        var successor = World.Place(new SceneObject("second"));
        PlayerModel? previous = null;
        model.OnSwitch += old => previous = old;

        model.SetPlayer(successor);

        Assert.Same(successor, model.HeroObject);
        // The handler gets a separate model that still holds the former hero, since the current
        // one already points to the successor.
        Assert.Same(hero, previous?.HeroObject);
    }
}
