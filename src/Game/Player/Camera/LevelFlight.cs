namespace App.Player;

/// <summary>
/// Brings the view level when the hero takes off: on foot it looks down a little, and who flies where he looks would soon be back on
/// the ground. Whoever looks up or down himself goes there.
/// </summary>
public sealed class LevelFlight : Component
{
    /// <summary>Degrees down that are no more than the usual view on foot.</summary>
    public float usualPitch = 25;

    /// <summary>Degrees a second.</summary>
    public float speed = 40;

    /// <summary>Degrees up or down that a hand turns without meaning it.</summary>
    const float Unmeant = 5;

    CameraRigController? rig;
    RigInputSource? input;
    bool isTurning;
    float meant;

    protected override void OnFirstFrame()
    {
        rig = ServiceLocator.Get<CameraRigController>();
        input = rig.OrNull()?.Find<RigInputSource>();
        ServiceLocator.SubscribeMessage(MessageID.Player.FlyingStarted, this, HandleTakeOff);
        ServiceLocator.SubscribeMessage(MessageID.Player.FlyingStopped, this, HandleLanding);
    }

    protected override void OnFrame()
    {
        if (!isTurning || !rig.Exists())
            return;
        meant += input.OrNull()?.ViewY ?? 0;
        rig.Pitch = Maths.MoveTowards(rig.Pitch, 0, speed * Time.Delta);
        isTurning = rig.Pitch != 0 && MathF.Abs(meant) < Unmeant;
    }

    void HandleTakeOff() =>
        (isTurning, meant) = (rig.Exists() && rig.Pitch > 0 && rig.Pitch <= usualPitch, 0);

    void HandleLanding() => isTurning = false;
}
