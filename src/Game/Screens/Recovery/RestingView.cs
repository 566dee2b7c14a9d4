/*
 * Listens to its button only while shown: the listener is added on showing and removed on hiding,
 * so that repeated showings don't pile up calls.
 */
namespace App.GUI;

/// <summary>While the hero rests.</summary>
public sealed class RestingView : BaseView
{
    public Button? buttonFinishRest;

    public Action? FinishRest { get; set; }

    public override PanelType GetViewType() => PanelType.Resting;

    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume) => buttonFinishRest.AddClickListener(() => FinishRest?.Invoke());

    protected override void OnHide(bool suspend) => buttonFinishRest.RemoveAllListeners();
}
