namespace App.Player.PlayerActionResolvers;

public enum ControllerType
{
    PeaceZoneController = 10,
    PlayerStayOnPositionController = 11,
}

/// <summary>One thing that a zone does while it is active.</summary>
public interface IActionController
{
    ControllerType ControllerType { get; }
    void Initialize(PlayerModel playerModel, Bounds bounds);
    void Activate();
    void Update(float time);
    void Deactivate();
}
