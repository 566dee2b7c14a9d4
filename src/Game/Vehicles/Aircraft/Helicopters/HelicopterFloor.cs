namespace App.Vehicles;

/// <summary>
/// Holds the player's helicopter above the streets until it lands. It is no wider than the machine and stays below it, so that nothing
/// else meets it.
/// </summary>
public sealed class HelicopterFloor : Component
{
    PlayerModel player = null!;

    protected override void OnFirstFrame() => player = ServiceLocator.GetPlayerModel();

    protected override void OnPhysicsStep()
    {
        if (player.Transform.Exists())
            Transform.Position = player.Transform.Position with { Y = Transform.Position.Y };
    }
}
