/*
 * Walks through the menus by key and checks mostly where the selection lands, because a player
 * without a mouse is stuck once it is lost. The constructor loads a scene and lets it settle; each
 * test then opens a view, presses keys and compares Selection.Current or the active view.
 */
namespace Game.Tests.Screens;

/// <summary>The screens of a newcomer who plays with nothing but keys.</summary>
public sealed class FirstStepsInMenusTests : GameTest
{
    public FirstStepsInMenusTests()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.3f);
    }

    /// <summary>
    /// Looked up at each use, since one test loads another scene after the constructor.
    /// </summary>
    static ViewsManager Views => World.Find<ViewsManager>()!;

    [Fact]
    public void The_key_that_played_a_song_stops_it_and_plays_it_again()
    {
        Views.ShowNestedView(PanelType.MusicSelection);
        Run(0.5f);
        // Rows without data have no song to play and are passed over.
        var row = World.FindAll<SongListItemControl>().First(static row => row.Data is not null);
        Selection.Select(row.buttonPlay!.Object);
        Press(Key.Enter);
        // The selection moves on to the stop button, so the same key works as a switch without an
        // arrow key in between.
        Assert.Same(row.buttonStop!.Object, Selection.Current);
        Press(Key.Enter);
        Assert.Same(row.buttonPlay.Object, Selection.Current);
        // Stopping a song here must not turn off the music in the settings.
        Assert.True(World.Find<SaveEntities>()!.SettingsSave.musicEnabled);
    }

    [Fact]
    public void Whoever_has_put_a_power_on_a_button_still_has_that_button_chosen()
    {
        Press(0.5f, Key.K);
        var slot = World.Find<SkillsView>()!.AbilitySlots[1].Object;
        Selection.Select(slot);
        Press(0.5f, Key.Enter);
        Assert.True(Views.CompareActiveViewType(PanelType.AbilitySelection));
        // Takes the power that is selected when the view opens; the selection must then return to
        // the slot it was opened from.
        Press(0.5f, Key.Enter);
        Assert.Same(slot, Selection.Current);
        // Opens the choice again and leaves it without taking anything, which must lead back to
        // the same slot.
        Press(0.5f, Key.Enter, Key.Escape);
        Assert.Same(slot, Selection.Current);
    }

    [Fact]
    public void Whoever_comes_back_to_the_main_menu_has_chosen_what_he_comes_from()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.5f);
        Press(0.5f, Key.Down, Key.Down);
        var wardrobe = Selection.Current;
        Press(0.5f, Key.Enter);
        Assert.True(Views.CompareActiveViewType(PanelType.ClothesShop));
        Press(0.5f, Key.Escape);
        Assert.Same(wardrobe, Selection.Current);
    }

    [Fact]
    public void Whoever_has_leafed_through_the_guide_closes_it_with_Enter()
    {
        Press(0.5f, Key.F1, Key.Right, Key.Right, Key.Left);
        Assert.True(Views.CompareActiveViewType(PanelType.PlayersGuide));
        Press(0.5f, Key.Enter);
        Assert.True(Views.CompareActiveViewType(PanelType.Game));
    }

    [Fact]
    public void What_a_skill_brings_stays_above_the_powers()
    {
        var hero = ServiceLocator.GetPlayerModel().Agent!;
        // Enough points to try one upgrade of each skill, so the rows describe learned skills too.
        hero.Saves.skillPoints = 99;
        foreach (var skill in hero.Saves.skills)
            hero.SkillsManager.TryUpgrade(skill.SettingsID, out _);
        Press(0.5f, Key.K);
        var text = World.Find<SkillsView>()!.textAttributesDescription!;
        // A label that shrinks may go down to its smallest size, so its natural height is scaled
        // by that ratio; other labels must fit at full size.
        var smallest = text.overflow == TextOverflow.Shrink ? text.smallestSize / text.fontSize : 1;
        // The condition does work of its own: it selects the row, lets the text change and then
        // measures it. A match is a row whose description is too high for its box, and hidden rows
        // are tried as well.
        Assert.DoesNotContain(World.Find<SkillsView>()!.FindAllBelow<SkillItemControl>(includeInactive: true), row =>
        {
            row.Select();
            Run(0.05f);
            return text.NaturalSize(text.Rect.Size.X).Y * smallest > text.Rect.Size.Y;
        });
    }
}
