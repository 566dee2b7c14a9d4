namespace App.Quests;

/// <summary>Opens the loot room from wherever the player is, in editions that have one.</summary>
public sealed class LootRoomButton : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) =>
        FindBelow<ImmediateEnterTriggerZone>()!.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);

    protected override void OnCreated() => Object.Active = GameConfigProvider.Instance.GameConfig.IsAllowedLoots;
}
