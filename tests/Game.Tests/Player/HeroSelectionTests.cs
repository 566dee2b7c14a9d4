/*
 * Checks how the stored index picks the hero of a scene, how browsing and saving change that
 * index, and that armour shows on whichever hero the menu presents. The first two tests use three
 * bare figures, as templates or as placed objects, while the last loads the real menu. The
 * SaveEntities come first, in the constructor, because the tests write to their PlayerSave or
 * compare with it.
 */
namespace Game.Tests.Player;

public sealed class HeroSelectionTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly SceneObject[] heroes = [Figure("One"), Figure("Two"), Figure("Three")];

    public HeroSelectionTests() => save = Place(new SaveEntities()).PlayerSave;

    [Theory]
    [InlineData(1, "Two")]
    [InlineData(7, "One")]
    [InlineData(-1, "One")]
    public void The_stored_hero_comes_into_a_scene_without_one(int stored, string expected)
    {
        save.characterIndex = stored;
        Place(new SceneObject("Start") { Tag = Tags.PlayerInitPosition, Transform = { LocalPosition = new(5, 0, 5) } });
        // Comes last, when the stored index and the starting place are already there for it to
        // find.
        Place(new PlayerCreator { playerTemplates = heroes });

        var hero = ServiceLocator.GetPlayerModel().HeroObject!;
        Assert.Equal((expected, new Vector3(5, 0, 5)), (hero.Name, hero.Transform.Position));
        // Only 0 to 2 are valid here: 7 and -1 fall back to the first figure and leave one
        // warning.
        Assert.Equal(stored == 1 ? 0 : 1, Log.Warnings.Count());
    }

    [Fact]
    public void Browsing_goes_round_and_only_saving_keeps_the_choice()
    {
        foreach (var hero in heroes)
            World.Place(hero);
        var choice = Place(new PlayerSwitch { players = heroes });
        // One step left of index 0 is the last figure, 2.
        choice.MoveLeft();
        Assert.Equal((2, true, false), (choice.currentIndex, heroes[2].Active, heroes[0].Active));
        choice.Revert();
        Assert.Equal(0, choice.currentIndex);
        choice.MoveRight();
        choice.SaveCurrent();
        choice.MoveRight();
        choice.MoveRight();
        // Index 1 was saved, and two more steps led over 2 round to 0; going back must give 1, not
        // the 0 of the beginning.
        choice.Revert();
        Assert.Equal((1, 1), (choice.currentIndex, save.characterIndex));
    }

    [Fact]
    public void Everybody_keeps_his_vest_while_one_looks_at_the_others()
    {
        save.armor = 1;
        save.Save();
        SceneLoader.LoadAsync(SceneNames.MenuScene);
        RunUntil(static () => World.Find<MainMenuView>().Exists());
        Run(0.1f);
        var choice = World.Find<PlayerSwitch>()!;
        // One step more than there are heroes, so that the first is looked at again after a full
        // round.
        for (var step = 0; step <= choice.players.Length; step++)
        {
            Assert.True(choice.players[choice.currentIndex].Find<Armor>()!.armorMesh!.Active, $"hero {choice.currentIndex} in step {step}");
            choice.MoveRight();
            Run(0.1f);
        }
    }

    static SceneObject Figure(string name) => new(name) { Tag = Tags.Player };

    static void Place(SceneObject item) => World.Place(item);
}
