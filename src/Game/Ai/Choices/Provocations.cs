/*
 * Answers a single hit at once: React sorts it by damage type, TryShootBack switches to the gun
 * module if nothing stands in the way, and Blame records who did it. Damage types without a case
 * change nothing here.
 */
namespace App.AI;

/// <summary>What a person does in the very moment in which he is hurt.</summary>
sealed class Provocations(
    AITransitions person, BehaviourModules modules, VehicleDrivers drivers, Interruptions interruptions, Health health, AudioSource? voice)
{
    readonly PlayerModel player = ServiceLocator.GetPlayerModel();

    public void React(float damage, int damageType, SceneObject? agressor)
    {
        switch (damageType)
        {
            case DamageTypes.FiretruckWater:
                voice.OrNull()?.PlayOneShot(person.yellClips?.GetRandomClip());
                break;
            case DamageTypes.Shot or DamageTypes.Laser or DamageTypes.Explosion when agressor.Exists() && agressor == player.HeroObject:
                // Only from 5 metres on does he shoot back, and the hero is blamed only if the
                // switch to the gun succeeded: a hit from 3 metres does neither.
                if (Vector3.Distance(person.ComponentsRoot.Position, agressor.Transform.Position) >= Quarrel.FightDistance
                    && TryShootBack())
                    Blame(player.Health);
                break;
            case DamageTypes.Bite when agressor.CompareTagSafe(Tags.Dog) && !person.LastAttacker.Exists():
                Blame(agressor!.Find<Health>());
                TryShootBack();
                break;
            // His stones and mortars count like his blows. Others only miss somebody else: officers would shoot each other.
            case DamageTypes.Explosion when agressor.CompareTagSafe(Tags.Boss):
            case DamageTypes.Punch:
                Blame(agressor.OrNull()?.Find<Health>());
                break;
        }
    }

    bool TryShootBack()
    {
        // Somebody who is already shooting gets false as well, so a second bullet neither restarts
        // the module nor sets an attacker.
        if (!person.IsShooter || interruptions.IsDown || modules.Shot.Enabled || !modules.CanShoot || drivers.IsAnyRunning || health.Dead())
            return false;
        // Ends the 2.5 seconds without shooting after a fall, which Quarrel would otherwise still
        // respect.
        interruptions.PullTogether();
        modules.SwitchTo(modules.Shot);
        return true;
    }

    /// <summary>The first one counts.</summary>
    void Blame(Health? attacker)
    {
        // A later attacker is taken only once the stored one no longer exists.
        if (!person.LastAttacker.Exists())
            person.SetAttacker(attacker);
    }
}
