/*
 * Fits the hero with the places his rays come from and offers Power, the wrapper for a beam power
 * with its looping sound. HangOn adds a holder to the right hand and a pair of burning eyes to the
 * head, then gives the eyes to a controller on the hero. It needs a hero whose skeleton is already
 * built, and is meant for one call per hero, as each call adds another set.
 */
using Content.Effects;

namespace Content.Powers;

/// <summary>Where rays leave the hero's body.</summary>
static class Rays
{
    static readonly Vector3 palm = new(0, -0.1f, 0);

    public static void HangOn(SceneObject hero)
    {
        // Indexed by HumanBone, so the bones have to come in the order of that enum.
        var bones = HumanSkeleton.BonesBelow(hero);
        bones[(int)HumanBone.RightHand].Children.Add(new SceneObject("Rays") { Transform = { LocalPosition = palm },
            Components = { new BeamAbilityHolder { isHand = true } } });
        // Off until activated, and the voice starts with it. Only the first eye is given a laser;
        // the second is there for the eye, so one look does not strike twice.
        var look = new SceneObject("Burning look")
        {
            Active = false, Transform = { LocalPosition = new(0, 0.11f, 0.12f) }, Components = { Looks.Voice("HeatRay", loop: true) },
            Children = { Eye(-0.035f).Felt(new laser(), 0.3f), Eye(0.035f) },
        };
        bones[(int)HumanBone.Head].Children.Add(look);
        hero.Components.Add(new LaserEyesController { laser = look });
    }

    static SceneObject Eye(float aside)
    {
        // The copy keeps the loaded beam unchanged and lets the two eyes have different offsets;
        // without it both would be one object at the last position set. A missing asset fails
        // here, at the call of Copy.
        var ray = Resources.Load<SceneObject>("Beams/Heat")!.Copy();
        ray.Transform.LocalPosition = new(aside, 0, 0);
        return ray;
    }

    [Asset("Icons/BurningEyes")]
    static Icon Icon() => new(
        IconLayer.Fill(
            "M1.6 9 C4.6 4.4 9.4 4.4 11.4 9 C9.4 12.6 4.6 12.6 1.6 9 Z M12.6 9 C14.6 4.4 19.4 4.4 22.4 9 C19.4 12.6 14.6 12.6 12.6 9 Z",
            round: 1),
        IconLayer.Dot(6.6f, 8.8f, 1.7f).AsCut(), IconLayer.Dot(17.4f, 8.8f, 1.7f).AsCut(),
        IconLayer.Stroke("M6.6 14.4 L6.6 21.6 M17.4 14.4 L17.4 21.6", 2.2f));

    /// <summary>The power that holds a ray.</summary>
    public static SceneObject Power(string name, string sound, SceneObject ray, AbilityBeam power) => new(name)
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>($"Sounds/Powers/{sound}"), loop = true, spatialBlend = 1, minDistance = 8,
                maxDistance = 100 }, power,
        },
        Children = { ray },
    };
}
