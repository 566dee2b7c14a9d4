using App.GUI;

namespace Game.Tests.Places;

public sealed class FightClubTests : GameTest
{
    readonly ScriptedInput hands = new();

    public FightClubTests()
    {
        Input.Source = hands;
        Enter();
    }

    static PrisonFightManager Fights => World.Find<PrisonFightManager>()!;

    static SaveEntities Saves => World.Find<SaveEntities>()!;

    static int Cash => Saves.PlayerSave.score;

    static PanelType Screen => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    [Fact]
    public void A_quick_fight_costs_its_fee_and_pays_whoever_wins_it()
    {
        Saves.PlayerSave.Earn(60, autoSave: true);
        Press(Key.Enter, Key.Enter);
        Assert.Equal((10, PanelType.PrisonFightPreFight), (Cash, Screen));
        Press(Key.Enter);
        Assert.Equal(PanelType.PrisonFightEntrance, Screen);
        Run(2);
        Press(Key.E);
        Assert.Equal(PanelType.Game, Screen);

        Win();
        Assert.Equal(PanelType.PrisonFightEntrance, Screen);
        Press(Key.Enter);
        Assert.Equal((110, PanelType.PrisonFightMainMenu), (Cash, Screen));
        Assert.Equal(1, Saves.PrisonFightMinigameSaveEntity.wins);
        Assert.Empty(Log.Errors);
    }

    static void Enter()
    {
        SceneLoader.Load(SceneNames.PrisonFightClubScene);
        Run(0.5f);
    }

    /// <summary>With time for each screen to come and go.</summary>
    void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            hands.Tap(key);
            Run(0.7f);
        }
    }

    /// <summary>With blows that nobody takes twice.</summary>
    void Win()
    {
        var hero = Fights.PlayerFighter;
        hero.Find<AdvancedFightController>()!.damageMultiplier = 100;
        hands.Hold(Key.MouseLeft);
        hands.Hold(Key.W);
        for (var step = 0; step < 600 && !Fights.IsMenu; step++)
        {
            if (Fights.FindNextTarget(targetLeftSide: false).OrNull() is { } opponent)
                World.Find<CameraRigController>()!.Yaw =
                    Maths.EulerOf(Maths.LookRotation(opponent.Transform.Position - hero.Transform.Position)).Y;
            Run(0.1f);
        }
        hands.Release(Key.MouseLeft);
        hands.Release(Key.W);
        Assert.True(Fights.IsMenu, "The fight never ends.");
        Run(0.7f);
    }
}
