namespace App.Player;

/// <summary>A shot that takes the main camera for a few seconds and brings it back to where it hung.</summary>
public abstract class CameraAnimationBase : Component
{
    /// <summary>Cosine of the angle to its target: looking farther away, the camera turns there at once.</summary>
    const float InView = 0.6f;

    /// <summary>Shares of the way that it makes good in a second, and degrees.</summary>
    const float TurnRate = 2, ZoomRate = 0.3f, WidestView = 90;

    public bool Loop;

    /// <summary>Seconds.</summary>
    public float Duration = 1;
    public Transform? LookAtTarget;
    public bool PlayOnEnable = true;

    /// <summary>Narrows the view with the distance to what is looked at.</summary>
    public bool dynamicZooming;

    /// <summary>Degrees for each square metre.</summary>
    public float dynamicZoomingDistanceMultiplier = 0.2f;
    public float minFov = 25;

    /// <summary>The same for all shots: one may begin while another still has the camera.</summary>
    static (Transform Parent, Vector3 Position, Quaternion Rotation)? home;

    CameraRigController? cameraController;
    CameraManager? manager;
    float initFov;
    bool inited;

    public event Action? OnAnimationFinished;

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the present run.</summary>
    protected float PlayedTime { get; set; }

    protected Transform Eye { get; private set; } = null!;

    protected Camera View { get; private set; } = null!;

    /// <summary>Once more from the start when it plays already.</summary>
    public virtual void Play()
    {
        Prepare();
        CancelInvoke(Stop);
        if (!IsPlaying)
            initFov = View.fieldOfView;
        IsPlaying = true;
        SwitchRig(false);
        View.showsEffects = false;
        PlayedTime = 0;
        if (!Loop)
            Invoke(Stop, Duration);
        if (LookAtTarget.Exists())
            Eye.LookAt(LookAtTarget.Position);
        UpdateAnimation();
    }

    public virtual void Stop()
    {
        if (!IsPlaying)
            return;
        CancelInvoke(Stop);
        IsPlaying = false;
        View.showsEffects = true;
        if (home is { } place && place.Parent.Exists())
        {
            Eye.Object.SetParent(place.Parent.Object, keepWorldPose: false);
            Eye.SetLocalPose(place.Position, place.Rotation);
            CameraShake.Forget(Eye.Object);
        }
        SwitchRig(true);
        View.fieldOfView = initFov;
        OnAnimationFinished?.Invoke();
    }

    protected virtual void UpdateAnimation()
    {
        if (LookAtTarget.Exists() && IsPlaying)
            FollowTarget(LookAtTarget.Position);
        if (!Loop)
            PlayedTime += Time.Delta;
        if (!Loop && PlayedTime >= Duration)
            Stop();
        if (dynamicZooming && LookAtTarget.Exists() && IsPlaying)
            Zoom(Vector3.DistanceSquared(Eye.Position, LookAtTarget.Position));
    }

    protected override void OnFirstFrame()
    {
        Remember();
        ServiceLocator.SubscribeMessage(MessageID.GameEvents.StopAllCamerasAnimations, this, HandleStopMessage);
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable && !IsPlaying)
            Play();
    }

    protected override void OnFrame()
    {
        if (IsPlaying)
            UpdateAnimation();
    }

    /// <summary>Before a shot takes the camera away: nobody looks through a scope any more.</summary>
    protected void Prepare()
    {
        Remember();
        ServiceLocator.GetPlayerModel().AimingController.OrNull()?.ResetStates();
        manager.OrNull()?.BeginShot();
    }

    /// <summary>Where the camera belongs.</summary>
    void Remember()
    {
        if (inited)
            return;
        inited = true;
        cameraController = ServiceLocator.Get<CameraRigController>();
        View = ServiceLocator.GetCamera()!;
        Eye = View.Transform;
        manager = Eye.Find<CameraManager>();
        if (!(home?.Parent).Exists() && Eye.Parent.Exists())
            home = (Eye.Parent, Eye.LocalPosition, Eye.LocalRotation);
    }

    void HandleStopMessage() => Stop();

    void FollowTarget(Vector3 target)
    {
        if (Vector3.Dot(Eye.Forward, Maths.SafeNormalize(target - Eye.Position)) < InView)
            Eye.LookAt(target);
        var wanted = Maths.LookRotation(target - Eye.Position);
        Eye.Rotation = Quaternion.Lerp(Eye.Rotation, wanted, Math.Clamp(TurnRate * Time.Delta, 0, 1));
    }

    void Zoom(float squareMetres)
    {
        var wanted = initFov - squareMetres * dynamicZoomingDistanceMultiplier;
        View.fieldOfView = Math.Clamp(Maths.Lerp(View.fieldOfView, wanted, ZoomRate * Time.Delta), minFov, WidestView);
    }

    void SwitchRig(bool isOn)
    {
        if (isOn)
            manager.OrNull()?.EndShot();
        manager.OrNull()?.rigCamera.OrNull()?.IsZoomedByShot = !isOn && dynamicZooming;
        if (cameraController.Exists())
            cameraController.Enabled = isOn && manager.OrNull()?.rigCamera.OrNull()?.Enabled != false;
    }
}
