namespace App.AirTracks;

/// <summary>The last picture of a run: the car behind the finish, and a word in the air.</summary>
public sealed class Finish : Component
{
    public CameraAnimationBase cameraAnimation = null!;

    /// <summary>Unrolls when it appears.</summary>
    public SceneObject? finish3DText;

    public void PlayFinishAnimation(Transform car)
    {
        cameraAnimation.LookAtTarget = car;
        cameraAnimation.Play();
        finish3DText.SetActiveSafe(true);
    }

    public void ShowFinishDialog()
    {
        finish3DText.SetActiveSafe(false);
        ServiceLocator.SendMessage(MessageID.AirTracks.TrackFinished, this);
    }

    protected override void OnCreated() => cameraAnimation.OnAnimationFinished += ShowFinishDialog;
}
