/*
 * Shows a fighter's name and stats beside a picture that a camera takes of him as he stands in the
 * scene. OnCreated joins camera and image through one texture and leaves the camera off;
 * Initialize then hangs it on the fighter and turns it on.
 */
namespace App.GUI;

/// <summary>The card of a fighter, with a living picture of him.</summary>
public sealed class PrisonFightFighterSubView : Component
{
    /// <summary>In pixels.</summary>
    const int Width = 512, Height = 1024;

    /// <summary>Before the fighter, looking back at him.</summary>
    static readonly Vector3 cameraPlace = new(0, 0.86f, 5.66f);

    public Image fighterRenderImage = null!;
    public Label fighterNameText = null!, fighterStatsText = null!;
    public Light? spotlight;
    public Camera renderCamera = null!;

    public void Initialize(BaseFighter fighter)
    {
        fighterNameText.text = fighter.Stats.NameDificulty;
        fighterStatsText.text = fighter.Stats.ToString();
        fighter.Object.Active = true;
        fighter.EnterRingController!.SwitchToCameraPreviewMode();
        // As a child of the fighter the camera moves with him, and the pose below counts from
        // where he stands; the half turn makes it look back at him.
        renderCamera.Object.SetParent(fighter.Object, keepWorldPose: false);
        renderCamera.Transform.SetLocalPose(cameraPlace, Maths.Euler(0, 180));
        renderCamera.Enabled = true;
        (spotlight.OrNull()?.Object).SetActiveSafe(true);
    }

    public void TurnOffCamera()
    {
        renderCamera.Enabled = false;
        (spotlight.OrNull()?.Object).SetActiveSafe(false);
    }

    /// <summary>
    /// After Initialize the camera hangs on the fighter and no longer on this card, so it must be
    /// destroyed separately.
    /// </summary>
    public void CleanUp() => renderCamera.Object.Destroy();

    protected override void OnCreated()
    {
        var picture = new RenderTexture(Width, Height);
        renderCamera.target = picture;
        fighterRenderImage.picture = picture;
        TurnOffCamera();
    }
}
