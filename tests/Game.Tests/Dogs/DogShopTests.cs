/*
 * Opens the dog shop from the main menu and works it with keys and mouse as a player would:
 * browsing, buying, choosing the party and naming. What the player sees is read from the labels,
 * and what is kept from the save, so that the two are checked against each other. The first test
 * goes on into a scene, where the chosen dog has to appear under its new name.
 */
using App.Dogs;

namespace Game.Tests.Dogs;

/// <summary>The menu, where dogs wait for a master.</summary>
public sealed class DogShopTests : GameTest
{
    /// <summary>
    /// The menu loads in the background, so its view has to exist before the message that opens the
    /// shop is sent.
    /// </summary>
    public DogShopTests()
    {
        SceneLoader.LoadAsync(SceneNames.MenuScene);
        RunUntil(static () => World.Find<MainMenuView>().Exists());
        Run(0.1f);
        ServiceLocator.SendMessage(MessageID.InputSignal.DogShopClicked, null);
        Run(0.1f);
    }

    static DogShopView View => World.Find<DogShopView>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static (string, string) Shown => (View.textBreed!.text, View.buttonAction!.FindBelow<Label>()!.text);

    /// <summary>
    /// Lists the dogs that come along in the order of their slots, as in "shepherd husky"; those in
    /// slot 0 are left out.
    /// </summary>
    static string Party =>
        string.Join(' ', Save.dogs.Where(static dog => dog.Slot > 0).OrderBy(static dog => dog.Slot).Select(static dog => dog.SettingsID));

    [Fact]
    public void A_dog_is_bought_once_named_and_comes_along_into_the_next_scene()
    {
        Assert.Equal(("Shepherd", "LEAVE IT AT HOME"), Shown);
        Press(Key.Left);
        Press(Key.Left);
        Assert.Equal(("Bulldog", "BUY"), Shown);
        // The bulldog costs 4000: with 3999 nothing happens, and of 4001 there is 1 left.
        Save.score = 3999;
        Press(Key.Enter);
        Assert.Equal((3999, ("Bulldog", "BUY")), (Save.score, Shown));
        Save.score = 4001;
        Press(Key.Enter);
        Assert.Equal((1, ("Bulldog", "TAKE IT ALONG")), (Save.score, Shown));

        // The first Enter only begins the choice, and Escape gives it up with the shepherd still
        // in the party. It takes a second Enter to put the bulldog in the shepherd's place.
        Press(Key.Enter);
        Press(Key.Escape);
        Assert.Equal("shepherd", Party);
        Press(Key.Enter);
        Press(Key.Enter);
        Assert.Equal(("bulldog", ("Bulldog", "LEAVE IT AT HOME")), (Party, Shown));

        Name("Crumb");
        // An empty name isn't accepted; the dog is still called Crumb in the next scene.
        Name("");
        Press(Key.Escape);
        Assert.True(ServiceLocator.GetPlayerModel().HeroObject!.Active);
        Assert.Empty(Log.Errors);

        SceneLoader.Load("Square");
        Run(0.2f);
        Assert.Equal(["Crumb"], World.Find<DogManager>()!.Dogs.Select(static dog => dog.DisplayName));
    }

    /// <summary>Enter buys the dog, whatever was clicked last.</summary>
    [Fact]
    public void Whoever_clicks_on_to_the_next_dog_sees_which_button_Enter_presses()
    {
        var next = View.buttonNext!;
        // The mouse needs a place on the screen, while the button's area is given relative to the
        // button itself.
        var middle = next.Transform.TransformPoint(new(next.Rect.Area.Center, 0));
        Hands.MoveMouse(new(middle.X, middle.Y));
        Press(Key.MouseLeft);
        Assert.NotEqual("Shepherd", Shown.Item1);
        // If the clicked button kept the selection, Enter would turn the page again where the
        // player expects to buy.
        Assert.NotEqual(ControlState.Selected, next.State);
        Assert.Contains(View.buttonAction!.FindAllBelow<Label>(), static label => label.text == "Enter");
    }

    [Fact]
    public void A_dead_dog_shows_for_how_long_it_stays_away()
    {
        Save.GetDogSave("shepherd")!.SetReviveTime(3725);
        Run(0.1f);
        Assert.Equal((true, "02:05"), (View.textReviveTime!.Object.ActiveInHierarchy, View.textReviveTime.text));
        Save.GetDogSave("shepherd")!.SetReviveTime(0);
        Run(0.1f);
        Assert.False(View.textReviveTime.Object.ActiveInHierarchy);
    }

    void Name(string name)
    {
        View.buttonRename!.Clicked.Raise();
        Run(0.1f);
        // The length is read once before the first backspace; reading it again while the text
        // shrinks would stop halfway.
        for (var i = World.Find<DogRenameView>()!.inputField.text.Length; i > 0; i--)
            Hands.Type("\b");
        Hands.Type(name);
        Run(0.1f);
        Press(Key.Enter);
    }
}
