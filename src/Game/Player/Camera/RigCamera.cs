namespace App.Player;

/// <summary>Follows the hero, or the vehicle he drives.</summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class RigCamera : Component
{
    /// <summary>From the feet to the middle of the body.</summary>
    static readonly Vector3 middle = new(0, 1, 0);

    public CameraRigController? cameraController;

    PlayerModel player = null!;

    public bool TargetingWreck() => false; // open

    public void SetVehicle(VehicleComponents vehicle) { } // open

    public void SetWreck(WreckHelper wreck) { } // open

    public void ClearVehicle() { } // open

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        Follow();
        if (cameraController.Exists() && player.Transform.Exists())
            cameraController.LookAhead(player.Transform);
    }

    protected override void OnFrame() => Follow();

    void Follow()
    {
        if (!cameraController.Exists())
            return;
        var isLimp = player.RagdollHelper.Exists() && player.RagdollHelper.VeryRagdolled;
        (cameraController.Anchor, cameraController.AnchorOffset) =
            isLimp ? (player.PelvisTransform, Vector3.Zero) : (player.Transform, middle);
    }
}
