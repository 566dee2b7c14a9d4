namespace App.Core;

/// <summary>Gives the <see cref="ConfigContainer"/> beside it the edition that belongs to the installed app.</summary>
[CreationOrder(WakeOrder.App)]
public sealed class CheckAppContainer : Component
{
    /// <summary>The edition of the app at the same place in <see cref="appId"/>.</summary>
    public GameConfigAsset[] containers = [];
    public string[] appId = [];

    protected override void OnCreated()
    {
        var match = Array.LastIndexOf(appId, InstalledApp.Identifier);
        if (match >= 0 && match < containers.Length && TryFind(out ConfigContainer? container))
            container.gameConfig = containers[match];
    }
}
