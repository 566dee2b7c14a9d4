using static Content.Screens.SceneScreens;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Takes the HUD away as soon as the way to another scene begins; the page with the tips comes over it.</summary>
static class LoadingPage
{
    public static SceneObject Build() => Waiting(Screen("Loading", Veil(1)))
        .With(new LoadingView()).With(new LoadingViewController());
}
