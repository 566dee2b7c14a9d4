namespace App.Player.PlayerActionResolvers;

/// <summary>Holds the hero where he is.</summary>
public sealed class PlayerStayOnPositionController : IActionController
{
    const float SecondsToFreeze = 0.1f;

    PlayerModel? player;

    public ControllerType ControllerType => ControllerType.PlayerStayOnPositionController;

    public void Initialize(PlayerModel playerModel, Bounds bounds) => player = playerModel;

    public void Activate()
    {
        SetControlled(false);
        player?.PlayerController.OrNull()?.Paralyze(SecondsToFreeze);
        player?.CharacterModesHandler.OrNull()?.TryStopAll();
    }

    public void Update(float time) { }

    public void Deactivate() => SetControlled(true);

    void SetControlled(bool isControlled)
    {
        var hero = player?.PlayerController;
        if (hero.Exists())
            hero.controlled = isControlled;
    }
}
