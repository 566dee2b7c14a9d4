/*
 * Gives tests about money a loaded scene with a cash machine and short ways to set balances, open
 * a screen and press its buttons. The constructor runs before each test, and Save, Shown and Own
 * look the managers up in the world each time, so they hold no stale reference after a change of
 * scene.
 */
namespace Game.Tests.Money;

/// <summary>The real screens, with a cash machine two steps before the hero.</summary>
public abstract class MoneyTest : GameTest
{
    protected MoneyTest()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.1f);
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        World.Place(new SceneObject("Machines")
        {
            Transform = { LocalPosition = hero.Position + hero.Forward * 2 }, Components = { new ATMManager() },
            Children = { new SceneObject("Machine") { Components = { new ATMInteractiveObject() } } },
        });
        Run(0.5f);
    }

    protected static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    protected static PanelType Shown => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    protected static void Own(int cash, int savings) => (Save.score, Save.bankDeposit) = (cash, savings);

    protected static void Open(PanelType screen, object? context = null)
    {
        World.Find<ViewsManager>()!.ShowView(screen, context);
        Run(0.05f);
    }

    /// <summary>As a finger does.</summary>
    protected static void Click(Button? button)
    {
        // A click on a disabled button does nothing and raises no error. A test notices it only by
        // what it checks afterwards, such as Shown.
        if (button!.IsInteractable)
            button.OnPointerClick(new());
        Run(0.05f);
    }
}
