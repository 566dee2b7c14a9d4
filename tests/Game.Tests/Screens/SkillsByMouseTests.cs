/*
 * Clicks through the real skills screen to learn a power, put it on a button, reset the skills and
 * scroll the list. The constructor loads the proving ground through `Begin`, which the first case
 * calls again to see what outlasts a new start. `Click` does all the mouse work and leaves time
 * for the screen to react. `AssertReady` compares the hero's slot with the button in the game's
 * view.
 */
using Content.Boot;

namespace Game.Tests.Screens;

/// <summary>The real screen of skills, in the hands of somebody who only has a mouse.</summary>
public sealed class SkillsByMouseTests : GameTest
{
    /// <summary>
    /// Counted from zero, so this is the third slot. It has to fit the tertiary button that
    /// `AssertReady` looks at.
    /// </summary>
    const int Slot = 2;

    public SkillsByMouseTests() => Begin();

    /// <summary>
    /// Looked up on each use, so after another `Begin` it belongs to the hero of the newly loaded
    /// scene.
    /// </summary>
    static AbilityManager Powers => ServiceLocator.GetPlayerModel().Agent!.AbilityManager!;

    [Fact]
    public void A_power_is_learned_and_put_on_a_button_where_it_stays()
    {
        ServiceLocator.GetPlayerModel().Agent!.Saves.skillPoints = 1;
        // With no powers left and a single point, the power found later can only come from the
        // clicks below.
        Powers.ClearAllAbilities();
        Run(0.1f);
        Hands.Tap(Key.K);
        Run(0.5f);
        var view = World.Find<SkillsView>()!;
        Click(view.buttonTabAbilities);
        var row = World.FindAll<SkillItemControl>().First(static row => row.CanUpgrade && row.Level == 0);
        var power = row.Settings.abilityID;
        Click(row.buttonUpgrade);
        Assert.Equal(1, row.Level);

        // A click on the slot brings up the choice of powers, and the next one puts the learned
        // power there.
        Click(view.AbilitySlots[Slot].Find<Button>());
        Click(World.FindAll<AbilityItemControl>().Single(row => row.Data!.AbilityID == power).button);
        Click(view.buttonClose);
        AssertReady(power);

        StartEdition(Editions.Shipped);
        Begin();
        AssertReady(power);
    }

    [Fact]
    public void Nobody_pays_for_forgetting_before_he_has_learned_something()
    {
        var hero = ServiceLocator.GetPlayerModel().Agent!;
        (hero.Saves.score, hero.Saves.skillPoints) = (5000, 1);
        Hands.Tap(Key.K);
        Run(0.5f);
        var view = World.Find<SkillsView>()!;
        Click(view.buttonResetSkills);
        // With nothing learned the reset costs no score and isn't counted.
        Assert.Equal((5000, 0), (hero.Saves.score, hero.Saves.skillResetHistory));

        Click(World.FindAll<SkillItemControl>().First(static row => row.CanUpgrade).buttonUpgrade);
        // Only the first click finds something to forget: 5000 becomes 4500, one reset is counted
        // and the spent point comes back. The second must change nothing.
        for (var time = 0; time < 2; time++)
            Click(view.buttonResetSkills);
        Assert.Equal((4500, 1, 1), (hero.Saves.score, hero.Saves.skillResetHistory, hero.Saves.skillPoints));
    }

    [Fact]
    public void The_list_begins_at_its_top_unless_one_comes_back_from_putting_a_power_on_a_button()
    {
        Press(0.5f, Key.K);
        var (view, views) = (World.Find<SkillsView>()!, World.Find<ViewsManager>()!);
        var list = view.FindBelow<ScrollView>()!;
        ScrollDown();
        Click(view.buttonTabAbilities);
        // A position of 1 is the top of the list and 0 its bottom, so changing the tab has brought
        // it back up.
        Assert.Equal(1, list.Position.Y, 0.01f);

        ScrollDown();
        Click(view.AbilitySlots[Slot].Find<Button>());
        Assert.True(views.CompareActiveViewType(PanelType.AbilitySelection));
        Press(0.5f, Key.Escape);
        Assert.Equal(0, list.Position.Y, 0.01f);
        // The first K closes the screen and the second opens it anew, which has to start at the
        // top again, unlike the return from the choice of a power.
        Press(0.5f, Key.K, Key.K);
        Assert.Equal(1, list.Position.Y, 0.01f);

        void ScrollDown()
        {
            list.Position = Vector2.Zero;
            Run(0.1f);
            // Makes sure that the list really can be scrolled, since a list stuck at the top would
            // pass the checks for 1.
            Assert.Equal(0, list.Position.Y, 0.01f);
        }
    }

    static void AssertReady(string power)
    {
        // An empty slot gives null here, so the comparison below fails with the expected power in
        // its message.
        var settings = Powers.ActiveAbilities[Slot].OrNull()?.Settings;
        Assert.Equal(power, settings?.id);
        var button = World.Find<GameView>()!.tertiaryAbilityButton!;
        Assert.True(button.ActiveInHierarchy);
        Assert.Same(settings!.icon, button.FindBelow<AbilityPicture>()!.Find<Image>()!.picture);
    }

    void Begin()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.3f);
    }

    void Click(Button? button)
    {
        var place = button!.Find<UiRect>()!;
        // The middle is taken in the button's own space and then transformed, so its scale and
        // place on the screen are included.
        var middle = place.Transform.TransformPoint(new((place.Area.Min + place.Area.Max) / 2, 0));
        Hands.MoveMouse(new(middle.X, middle.Y));
        Run(0.1f);
        Hands.Hold(Key.MouseLeft);
        Run(0.1f);
        Hands.Release(Key.MouseLeft);
        Run(0.5f);
    }
}
