/*
 * Runs the peace controller and the one that holds the hero as a unit, passing each call to both
 * in array order. PlayerActionZone initialises and activates it, updates it each frame, and
 * deactivates it.
 */
namespace App.Player.PlayerActionResolvers;

/// <summary>What happens in a zone where the hero shops: nobody moves him, nobody fights.</summary>
public sealed class PlayerActionShoppingResolver
{
    readonly IActionController[] controllers = [new PeaceZoneController(), new PlayerStayOnPositionController()];
    bool isInitialized, isActive;

    public void Initialize(PlayerModel playerModel, Bounds bounds)
    {
        // PlayerActionZone calls this at every activation, but the first player and bounds stay in
        // force.
        if (isInitialized)
            return;
        isInitialized = true;
        foreach (var controller in controllers)
            controller.Initialize(playerModel, bounds);
    }

    public void Activate()
    {
        foreach (var controller in controllers)
            controller.Activate();
        isActive = true;
    }

    public void Update(float time)
    {
        if (!isInitialized || !isActive)
            return;
        foreach (var controller in controllers)
            controller.Update(time);
    }

    public void Deactivate()
    {
        foreach (var controller in controllers)
            controller.Deactivate();
        isActive = false;
    }
}
