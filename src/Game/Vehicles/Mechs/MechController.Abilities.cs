/*
 * Builds a mech's shock wave and shield from the settings ids and passes calls on to them.
 * CreateAbility runs from OnCreated and fills the list whose running entries OnFrame updates.
 * Without a shield no damage is blocked, and without a shock wave a landing sets none off.
 */
namespace App.Vehicles;

/// <summary>The powers that are built into a mech.</summary>
public sealed partial class MechController
{
    readonly List<Ability> abilities = new(2);
    AbilityShockWave? shockWave;
    AbilityAbsorbShield? shield;

    public bool IsDamageBlocked(float damage) => shield.Exists() && shield.IsRunning && shield.AbsorbDamage(damage);

    public void SetActiveShield(bool isOn)
    {
        if (!shield.Exists())
            return;
        if (isOn)
            shield.Activate((ShieldPosition.OrNull() ?? Transform).Position);
        else
            shield.Deactivate();
    }

    public void ActivateShockwave(Vector3 position) => shockWave.OrNull()?.Activate(position);

    Ability? CreateAbility(string id)
    {
        // An empty id, an id without settings or a path that loads no template gives null, so the
        // mech goes without that power.
        if (id == "" || SettingsManager.AbilitySettings[id] is not { } settings
            || Resources.Load<SceneObject>(settings.templatePath).OrNull() is not { } template)
            return null;
        var ability = template.Instantiate(Vector3.Zero, Quaternion.Identity, Object).GetComponentSafe<Ability>();
        if (!ability.Exists())
            return null;
        ability.Initialize(Object, null, settings, null);
        abilities.Add(ability);
        return ability;
    }
}
