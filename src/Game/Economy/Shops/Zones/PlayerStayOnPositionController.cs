/*
 * Marks the hero as shopping from Activate until Deactivate. Activation also paralyses him for a
 * tenth of a second and tries to stop his character modes. The bounds play no part.
 */
namespace App.Player.PlayerActionResolvers;

/// <summary>Holds the hero where he is, and lets nobody hurt him.</summary>
public sealed class PlayerStayOnPositionController : IActionController
{
    const float SecondsToFreeze = 0.1f;

    PlayerModel? player;

    public ControllerType ControllerType => ControllerType.PlayerStayOnPositionController;

    public void Initialize(PlayerModel playerModel, Bounds bounds) => player = playerModel;

    public void Activate()
    {
        player?.SetShopping(true);
        player?.PlayerController.OrNull()?.Paralyze(SecondsToFreeze);
        player?.CharacterModesHandler.OrNull()?.TryStopAll();
    }

    /// <summary>
    /// Nothing to repeat, as the mark lasts until Deactivate.
    /// </summary>
    public void Update(float time) { }

    public void Deactivate() => player?.SetShopping(false);
}
