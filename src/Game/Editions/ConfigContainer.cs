namespace App.Core;

/// <summary>Brings a scene's edition. The one in the first scene counts for the whole run.</summary>
[CreationOrder(WakeOrder.Edition)]
public sealed class ConfigContainer : Component
{
    public GameConfigAsset gameConfig = null!;

    protected override void OnCreated() => GameConfigProvider.Instance.Initialize(gameConfig);
}
