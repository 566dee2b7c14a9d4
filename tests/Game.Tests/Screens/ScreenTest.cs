namespace Game.Tests.Screens;

/// <summary>A scene with nothing but what leads its screens, and the screens that a test gives it.</summary>
public abstract class ScreenTest : GameTest
{
    protected ViewsManager Views => World.Find<ViewsManager>()!;

    /// <summary>The parts of the HUD have to be in it before the screens are opened.</summary>
    protected SharedGui Shared { get; } = new();

    protected MvcApp Open(SceneType scene, PanelType first, params SceneObject[] screens)
    {
        if (!World.Find<SaveEntities>().Exists())
            Place(new SaveEntities());
        var root = new SceneObject("Screens")
        {
            Components =
            {
                new SharedGuiManager(), Shared, new VarsManager(), new ViewsManager { defaultViewType = first },
                new MissionLabel(), new MissionTimer(),
            },
            Children = { screens },
        };
        var app = new MvcApp { sceneType = scene, componentRoots = [root.Transform] };
        root.Components.Add(app);
        World.Place(root);
        return app;
    }

    protected static SceneObject Screen(params Component[] parts)
    {
        var screen = new SceneObject("Screen") { Active = false };
        foreach (var part in parts)
            screen.Components.Add(part);
        return screen;
    }
}
