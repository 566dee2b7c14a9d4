/*
 * Turns clicks on two arrows into calls of its owner's delegates and shows the name the owner
 * writes; it keeps no weapons itself.
 */
namespace App.GUI.Controls;

/// <summary>The name of a weapon between two arrows.</summary>
public sealed class WeaponSwitchControl : Component
{
    public Label? textWeapon;
    public Button? buttonNext, buttonPrev;

    public Action<WeaponSwitchControl>? NextWeapon { get; set; }

    public Action<WeaponSwitchControl>? PrevWeapon { get; set; }

    public string WeaponName
    {
        get => textWeapon.OrNull()?.text ?? "";
        set
        {
            if (textWeapon.Exists())
                textWeapon.text = value;
        }
    }

    protected override void OnEnabled()
    {
        // The delegate is read at the click, so the owner may set it after enabling.
        buttonNext.AddClickListener(() => NextWeapon?.Invoke(this));
        buttonPrev.AddClickListener(() => PrevWeapon?.Invoke(this));
    }

    protected override void OnDisabled()
    {
        buttonNext.RemoveAllListeners();
        buttonPrev.RemoveAllListeners();
    }
}
