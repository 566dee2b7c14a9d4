namespace App.GUI;

/// <summary>The dot in the middle. Without a gun it only hints where a rope would go.</summary>
public sealed class AimDot : BaseSnippet
{
    const float Faint = 0.3f;

    protected override void OnRefresh(bool force)
    {
        var weapon = vars.player.weapon;
        if (VarIsDirty(weapon.hasWeapon, weapon.isMeleeWeapon) && TryFind(out Image? dot))
            dot.color = dot.color with { A = weapon.hasWeapon.Value && !weapon.isMeleeWeapon.Value ? 1 : Faint };
    }
}
