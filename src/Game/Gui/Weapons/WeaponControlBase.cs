/*
 * Passes clicks and pointer events of one weapon button on to subscribers, with the control itself
 * as argument, so one handler can serve many buttons. Register and Unregister switch the click
 * listening on and off; pointer events don't depend on them. The public methods lead to protected
 * ones ending in _Internal, where a subclass supplies the settings item for a gun type and the
 * description.
 */
namespace App.GUI.Controls.Weapons;

/// <summary>A button for one weapon, or for one place of weapons.</summary>
public abstract class WeaponControlBase : Component, IPointerEnter, IPointerExit
{
    public Button? m_Button;
    public Image? m_Image;

    /// <summary>Coloured like the button.</summary>
    public Image? m_ChildImage;

    /// <summary>Counts for nothing yet.</summary>
    public bool IsPrimaryControl;

    public event Action<WeaponControlBase>? OnButtonClick;
    public event Action<WeaponControlBase>? OnPointerEnterEvent;
    public event Action<WeaponControlBase>? OnPointerExitEvent;

    public bool IsActive { get; protected set; } = true;

    /// <summary>
    /// Built by the subclass on first reading and then kept, so later changes in its sources don't
    /// show here.
    /// </summary>
    public DescriptionData DescriptionData => field ??= CreateDescriptionData_Internal();

    public bool IsAvailable
    {
        get;
        set
        {
            // Kept even without a button; only the look is skipped then.
            field = value;
            if (!m_Button.Exists())
                return;
            m_Button.interactable = value;
            if (m_ChildImage.Exists())
                m_ChildImage.color = value ? m_Button.colors.Normal : m_Button.colors.Disabled;
        }
    }

    public void Register() => Register_Internal();

    public void Unregister() => Unregister_Internal();

    public WeaponSettingsItem? FindWeaponInSettings(GunType type) => FindWeaponSettingsItem_Internal(type);

    public void SetImage(Picture? sprite)
    {
        if (m_Image.Exists())
            m_Image.picture = sprite;
    }

    public void SetColor(Color normal, Color? highlighted = null, Color? selected = null, Color? disabled = null)
    {
        // Colours left out keep the button's present value. A later change of IsAvailable tints
        // the child image from what is stored here.
        if (m_Button.Exists())
            m_Button.colors = m_Button.colors with
            {
                Normal = normal, Highlighted = highlighted ?? m_Button.colors.Highlighted,
                Selected = selected ?? m_Button.colors.Selected, Disabled = disabled ?? m_Button.colors.Disabled,
            };
        if (m_ChildImage.Exists())
            m_ChildImage.color = normal;
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => OnPointerEnterEvent?.Invoke(this);

    public virtual void OnPointerExit(PointerEvent pointer) => OnPointerExitEvent?.Invoke(this);

    protected virtual void Register_Internal() => m_Button.AddClickListener(OnButtonClick_Internal);

    /// <summary>
    /// Clears the button's listeners as a whole, not just the one that Register_Internal added.
    /// </summary>
    protected virtual void Unregister_Internal() => m_Button.RemoveAllListeners();

    protected virtual void OnButtonClick_Internal() => OnButtonClick?.Invoke(this);

    protected abstract WeaponSettingsItem? FindWeaponSettingsItem_Internal(GunType type);

    protected abstract DescriptionData CreateDescriptionData_Internal();
}
