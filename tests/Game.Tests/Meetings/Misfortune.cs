/*
 * Names the misfortunes, inflicts them and recognises them. Befall brings one about directly,
 * without the hazard that would cause it in play, and Of reads from somebody's state which one he
 * has suffered. HazardTests uses Of to judge real dangers, while IndispensableTests uses Befall to
 * strike people.
 */
using App.AI;

namespace Game.Tests.Meetings;

/// <summary>What can happen to anybody in this city. All hazards come down to these.</summary>
public enum Misfortune
{
    /// <summary>
    /// The order is a scale from harmless to worst: HazardTests compares the numbers and keeps the
    /// highest, so a new value has to go where it belongs in severity.
    /// </summary>
    None,
    LeftBehind,
    Thrown,
    Killed,
    Swallowed,
}

static class Misfortunes
{
    /// <summary>Metres.</summary>
    const float Throw = 60, Away = 300;

    public static void Befall(this Misfortune misfortune, SceneObject somebody)
    {
        // The guarded cases are tried from top to bottom. The one for the boss has to stay before
        // the one for IRemovable, or a boss who is removable would be removed.
        switch (misfortune)
        {
            // Moves the hero and not the person, together with the vehicle if he sits in one.
            case Misfortune.LeftBehind:
                var hero = ServiceLocator.GetPlayerModel();
                var vehicle = hero.PlayerMonitor!.GetVehicle();
                (vehicle.Exists() ? vehicle.Transform : hero.Transform!).Position = NextGround(somebody.Transform.Position, Away);
                break;
            case Misfortune.Thrown:
                somebody.Transform.Position = NextGround(somebody.Transform.Position, Throw);
                if (somebody.TryFind(out App.Player.RagdollHelper? ragdoll))
                    ragdoll.Ragdolled = true;
                break;
            // Too strong for every hole.
            case Misfortune.Swallowed when somebody.Tag == Tags.Boss:
                break;
            case Misfortune.Swallowed when somebody.TryFind(out IRemovable? removable):
                removable.Remove();
                break;
            case Misfortune.Swallowed:
                somebody.Destroy();
                break;
            case Misfortune.Killed:
                somebody.Find<Health>()!.Kill(DamageTypes.Explosion, null);
                break;
        }
    }

    /// <summary>The worst that has happened to somebody who stood there.</summary>
    public static Misfortune Of(SceneObject somebody, Vector3 stoodAt)
    {
        // Asked first, since somebody who is gone has no health left to look at. LeftBehind is
        // never the answer, as it can't be read from the person.
        if (!somebody.Exists() || !somebody.ActiveInHierarchy)
            return Misfortune.Swallowed;
        if (somebody.Find<Health>()!.Dead())
            return Misfortune.Killed;
        var body = somebody.Find<App.Player.RagdollHelper>()!;
        // Lying as a ragdoll is enough; otherwise he must be more than 3 m from where he stood, so
        // a small step isn't taken for a throw.
        return body.Ragdolled || Vector3.Distance(body.Whereabouts, stoodAt) > 3 ? Misfortune.Thrown : Misfortune.None;
    }

    /// <summary>Towards the middle of the city, where there is ground.</summary>
    static Vector3 NextGround(Vector3 from, float distance)
    {
        // From (661, 722) the way to the middle is (39, -172), about 176 m long. A throw of 60 m
        // thus aims at about (674, 663), and 300 m lead beyond the middle. Exactly at the middle
        // there is no direction, so X is taken.
        var way = Maths.SafeNormalize(Maths.Flat(new Vector3(700, 0, 550) - from));
        var goal = from + (way == Vector3.Zero ? Vector3.UnitX : way) * distance;
        // With no ground within 40 m the bare goal is used, at the height of the start.
        return NavigationMesh.SamplePosition(goal, 40, out var ground) ? ground.Position + Vector3.UnitY * 0.1f : goal;
    }
}
