namespace App.Vehicles;

/// <summary>Rubbish on the street, gone when the player has left it behind.</summary>
public sealed class TrashController : Component
{
    protected override void OnFrame()
    {
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && Vector3.Distance(player.Position, Transform.Position) > GarbageSettings.ClearDistance)
            Object.Destroy();
    }
}
