namespace App.GUI;

/// <summary>While the hero rests, until the player has had enough.</summary>
public sealed class RestingViewController : BaseController<RestingView, IRestContext>
{
    protected override void OnInitialize() => view.FinishRest = () =>
    {
        if (context.Exists())
            context.StopRest();
    };

    protected override void OnShow(bool resume) =>
        shared.Show(shared.miniMap, shared.crimeMeterSnippet, shared.playerStatsSnippet, shared.scoreSnippet);
}
