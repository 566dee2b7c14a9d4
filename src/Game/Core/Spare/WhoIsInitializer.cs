namespace App.Core;

/// <summary>Gives its scene new tables of what can be told apart. Powers that took theirs before no longer know whom they strike.</summary>
public sealed class WhoIsInitializer : Component
{
    protected override void OnCreated() => WhoIs.Initialize();
}
