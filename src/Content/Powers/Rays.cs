using Content.Effects;

namespace Content.Powers;

/// <summary>Where rays leave the hero's body.</summary>
static class Rays
{
    static readonly Vector3 palm = new(0, -0.1f, 0);

    public static void HangOn(SceneObject hero)
    {
        var bones = HumanSkeleton.BonesBelow(hero);
        bones[(int)HumanBone.RightHand].Children.Add(new SceneObject("Rays") { Transform = { LocalPosition = palm }, Components = { new BeamAbilityHolder { isHand = true } } });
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
        var ray = Resources.Load<SceneObject>("Beams/Heat")!.Copy();
        ray.Transform.LocalPosition = new(aside, 0, 0);
        return ray;
    }

    /// <summary>The power that holds a ray.</summary>
    public static SceneObject Power(string name, string sound, SceneObject ray, AbilityBeam power) => new(name)
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>($"Sounds/Powers/{sound}"), loop = true, spatialBlend = 1, minDistance = 8, maxDistance = 100 }, power,
        },
        Children = { ray },
    };
}
