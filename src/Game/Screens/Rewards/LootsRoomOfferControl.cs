namespace App.GUI;

/// <summary>Perhaps there is something in one of the player's boxes.</summary>
public sealed class LootsRoomOfferControl : IAPOfferControlBase
{
    protected override void OnStart()
    {
        base.OnStart();
        Object.Active = GameConfigProvider.Instance.GameConfig.IsAllowedLoots;
    }

    protected override void OnClick()
    {
        ViewsManager.BackNestedView();
        FindBelow<ImmediateEnterTriggerZone>(includeInactive: true)!.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
    }
}
