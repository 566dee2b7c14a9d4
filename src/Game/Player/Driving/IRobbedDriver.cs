namespace App.Player;

/// <summary>Remembers who took his vehicle from him.</summary>
public interface IRobbedDriver : IEngineObject
{
    /// <summary>The player has thrown him out from afar.</summary>
    /// <param name="driver">How he drove; boards are no loss.</param>
    void BlamePlayer(AbstractVehicleDriver driver);
}
