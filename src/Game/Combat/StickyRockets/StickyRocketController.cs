/*
 * Casts a ray from the camera through the crosshair, asks StickyRocket whether a rocket would hold
 * there, shows the preview and answers the two buttons. Stick puts a rocket on the target, takes
 * one from the save and starts the arm's throw; Launch lights those that wait in the list and
 * empties it. OnFrame leaves its findings in CanStickRocket and CanLaunchRockets, from which
 * ExplainRefusal picks its text. OnFirstFrame has to find crosshair, template and save, or the
 * component turns itself off.
 */
namespace App.Weapons;

/// <summary>The hero sticks rockets onto cars and people and launches them together.</summary>
public sealed class StickyRocketController : Component, IResetable
{
    /// <summary>Metres from the eye.</summary>
    const float Reach = 8;

    const int NoRockets = 270700, NothingNear = 270701, NoneStuck = 270702;

    public StickyRocket? rocketTemplate;

    /// <summary>Shows where a rocket would sit.</summary>
    public SceneObject? previewTemplate;

    /// <summary>
    /// Stuck on but not yet lit. A rocket destroys itself when it is disabled, even while it is
    /// listed here, so each pass asks Exists first.
    /// </summary>
    readonly List<StickyRocket> unlaunchedRockets = [];

    /// <summary>Feeling for somebody's limbs is dear, and nobody moves far between two looks.</summary>
    readonly FrameCounter lookCounter = new(fetchIndex: 3, currentFrameNum: 3);
    PlayerAnimatorHandler animatorHandler = null!;
    PlayerController playerController = null!;
    SceneObject? crosshair, preview;
    GunSaveEntity? save;
    /// <summary>
    /// The spot from the last look; the preview goes on using it in the frames between two looks.
    /// </summary>
    Vector3 point, direction;

    public bool CanStickRocket { get; private set; }

    public bool CanLaunchRockets { get; private set; }

    public int AvailableRocketCount { get; private set; }

    /// <summary>His arm moves, and holds no weapon meanwhile.</summary>
    public bool IsSticking { get; private set; }

    public void RefreshRocketCount() => AvailableRocketCount = save?.ammo ?? 0;

    /// <summary>
    /// Each frame, for the screen that has the buttons: it hides them while they do nothing, but their keys can be pressed all the same.
    /// </summary>
    public void ExplainRefusal()
    {
        if (playerController.UseVehicle || !playerController.Controlled)
            return;
        // An empty stock outranks a missing target: at 0 rockets the text is NoRockets, from 1 up
        // it is NothingNear.
        if (!CanStickRocket && InputUtils.StickRocket.IsAskedFor)
            Tell(AvailableRocketCount > 0 ? NothingNear : NoRockets);
        else if (!CanLaunchRockets && InputUtils.LaunchStickyRockets.IsAskedFor)
            Tell(AvailableRocketCount > 0 ? NoneStuck : NoRockets);
    }

    /// <summary>What still waits is lost.</summary>
    public void ResetStates()
    {
        foreach (var rocket in unlaunchedRockets)
            if (rocket.Exists() && !rocket.Launched)
                rocket.Object.Destroy();
        unlaunchedRockets.Clear();
        CanLaunchRockets = false;
    }

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        playerController = this.GetComponentSafe<PlayerController>()!;
    }

    protected override void OnFirstFrame()
    {
        crosshair = ServiceLocator.GetGameObject(Tags.CrossHair);
        save = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave.GetGunSave(GunType.StickyRocket);
        RefreshRocketCount();
        // Later code uses these three without a null check, so no frame may run when one is
        // missing. The preview may be missing.
        if (!crosshair.Exists() || !rocketTemplate.Exists() || save is null)
        {
            Enabled = false;
            return;
        }
        preview = previewTemplate.OrNull()?.Instantiate(Vector3.Zero, Quaternion.Identity);
        preview.SetActiveSafe(false);
    }

    protected override void OnFrame()
    {
        if (playerController.UseVehicle || !Camera.Main.Exists())
        {
            CanStickRocket = false;
            preview.SetActiveSafe(false);
            return;
        }
        var controlled = playerController.Controlled;
        // Taken before Launch empties the list, so it stays true for the rest of the frame in
        // which the rockets are lit.
        CanLaunchRockets = unlaunchedRockets.Exists(static rocket => rocket.Exists());
        if (controlled && CanLaunchRockets && InputUtils.LaunchStickyRockets.IsDown)
            Launch();

        var mark = crosshair!.Transform.Position;
        var ray = Camera.Main.SightRay(new(mark.X, mark.Y));
        // A press forces a fresh look, so that Stick doesn't act on an answer some frames old.
        // Without ammunition or a visible crosshair the cast is skipped, and point and direction
        // keep their old values.
        if (lookCounter.Fetch() || InputUtils.StickRocket.IsDown)
            CanStickRocket = AvailableRocketCount > 0 && crosshair.ActiveInHierarchy
                && StickyRocket.CanStickRocket(ray, Reach, out point, out direction);
        preview.SetActiveSafe(controlled && CanStickRocket && InputUtils.StickRocket.IsOffered && !InputUtils.GetIsGamePaused());
        if (controlled && CanStickRocket)
        {
            preview.OrNull()?.Transform.SetPose(point, Maths.LookRotation(direction));
            if (InputUtils.StickRocket.IsDown)
                Stick(ray);
        }
        // Stick lowers only the save: with 3 rockets it leaves 2 there, and this brings
        // AvailableRocketCount to 2 in the same frame.
        RefreshRocketCount();
    }

    protected override void OnLateFrame()
    {
        if (!IsSticking)
            return;
        IsSticking = animatorHandler.GrenadeThrowState.RunningNowOrNext;
        if (!IsSticking)
            return;
        animatorHandler.GrenadeLayerWeight = 1;
        // Takes over the camera's yaw alone, so he turns to where the player looks without
        // tilting.
        if (Camera.Main.Exists())
            Transform.Rotation = Maths.Euler(0, Camera.Main.Transform.EulerAngles.Y);
    }

    protected override void OnDestroyed() => preview.OrNull()?.Destroy();

    void Tell(int textID) =>
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(textID));

    void Launch()
    {
        foreach (var rocket in unlaunchedRockets)
            if (rocket.Exists())
                rocket.Launch();
        unlaunchedRockets.Clear();
    }

    void Stick(Ray ray)
    {
        // Casts the ray again; on null the save, the list and the arm stay untouched, so a miss
        // costs no rocket.
        if (StickyRocket.TryStickRocket(ray, Reach, rocketTemplate!).OrNull() is not { } rocket)
            return;
        rocket.Owner = Object;
        unlaunchedRockets.Add(rocket);
        save!.ammo--;
        save.Save();
        animatorHandler.GrenadeLayerWeight = 1;
        animatorHandler.TriggerThrowGrenade();
        IsSticking = true;
    }
}
