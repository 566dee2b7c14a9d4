/*
 * Hangs one copy of the template under the bone of each foot and hand, then moves and replays that
 * copy whenever Play is called. Play therefore creates no objects. Without a template, or for a
 * limb without a bone, there is no entry and Play does nothing.
 */
namespace App.Player;

/// <summary>One splash for each hand and foot, used again and again.</summary>
sealed class SwimSplashes
{
    readonly Dictionary<HumanBone, SplashableBodyPart> parts = [];

    public SwimSplashes(Animator animator, SceneObject? template)
    {
        if (!template.Exists())
            return;
        foreach (var limb in (HumanBone[])[HumanBone.LeftFoot, HumanBone.RightFoot, HumanBone.LeftHand, HumanBone.RightHand])
            if (animator.GetBone(limb).OrNull() is { } bone)
            {
                var splash = template.Instantiate(bone.Object);
                splash.Transform.LocalPosition = Vector3.Zero;
                parts[limb] = new([.. splash.FindAllBelow<ParticleSystem>(includeInactive: true)], splash.FindBelow<AudioSource>(), splash);
            }
    }

    /// <param name="surface">The height of the water; the limb's own when it is not known.</param>
    public void Play(HumanBone limb, float? surface, float size, AudioClip[] sounds)
    {
        if (!parts.TryGetValue(limb, out var part) || !part.Parent.Exists())
            return;
        var place = part.Parent.Transform;
        // The last call left it at the water's height, so it must return to the bone to take the
        // limb's present X and Z. A hand at height 1.2 with the surface at 1.5 splashes at 1.5,
        // straight above itself.
        place.LocalPosition = Vector3.Zero;
        place.SetPose(place.Position with { Y = surface ?? place.Position.Y }, Quaternion.Identity);
        place.WorldScale = new(size);
        foreach (var particles in part.SplashParticles)
        {
            particles.Clear();
            particles.Play();
        }
        if (sounds.Length == 0 || !part.SplashSound.Exists())
            return;
        part.SplashSound.pitch = 1 + Chance.Range(-0.1f, 0.1f);
        part.SplashSound.PlayOneShot(Chance.Of(sounds));
    }
}

readonly record struct SplashableBodyPart(ParticleSystem[] SplashParticles, AudioSource? SplashSound, SceneObject Parent);
