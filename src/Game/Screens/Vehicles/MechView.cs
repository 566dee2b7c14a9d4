/*
 * Shows a mech's weapon switches, its fly buttons and a technology button with a changing picture.
 * The switches are collected once at initialization, and a switch's place in that list is the
 * weapon index given to the three delegates. MechViewController supplies the delegates, and
 * without GetWeapon a show hides the switches.
 */
namespace App.GUI;

/// <summary>At the controls of a mech.</summary>
public sealed class MechView : MovingView
{
    public readonly BoolVar isFlyButton = new(), isFlying = new();

    public SceneObject? buttonFlyUp, buttonFlyDown, buttonTechnology;
    public Picture? imageFly, imageTransform;

    readonly List<WeaponSwitchControl> controls = new(2);
    Image? technologyImage;

    public override PanelType GetViewType() => PanelType.Mech;

    /// <summary>Each switches the weapons at one place and answers the name of the present one; none without such a place.</summary>
    public Func<int, string?>? NextWeapon { get; set; }

    public Func<int, string?>? PrevWeapon { get; set; }

    public Func<int, string?>? GetWeapon { get; set; }

    protected override void OnInitialize()
    {
        base.OnInitialize();
        FindAllBelow(controls, includeInactive: true);
        foreach (var control in controls)
        {
            // The index is looked up when the switch is used, and the answer becomes its new
            // label; a missing delegate or weapon gives an empty one.
            control.NextWeapon = chosen => chosen.WeaponName = NextWeapon?.Invoke(controls.IndexOf(chosen)) ?? "";
            control.PrevWeapon = chosen => chosen.WeaponName = PrevWeapon?.Invoke(controls.IndexOf(chosen)) ?? "";
        }
        technologyImage = buttonTechnology.OrNull()?.FindBelow<AbilityPicture>(includeInactive: true).OrNull()?.Find<Image>();
    }

    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap, shared.leftJoystick,
            shared.crosshair, shared.fastMissionSnippet, shared.vehicleButton, shared.questInfo);
        for (var i = 0; i < controls.Count; i++)
        {
            var name = GetWeapon?.Invoke(i);
            controls[i].WeaponName = name ?? "";
            // Only null hides a switch; an empty name would leave it visible. With two switches
            // and one armed weapon place, index 1 gets null and disappears.
            controls[i].Object.Active = name is not null;
        }
    }

    protected override void OnRefresh(bool force)
    {
        if (technologyImage.Exists() && VarIsDirty(isFlyButton))
            technologyImage.picture = isFlyButton.Value ? imageFly : imageTransform;
        // Past this point code runs only when the flying state has changed.
        if (!VarIsDirty(isFlying))
            return;
        buttonFlyUp.SetActiveSafe(isFlying.Value);
        buttonFlyDown.SetActiveSafe(isFlying.Value);
    }
}
