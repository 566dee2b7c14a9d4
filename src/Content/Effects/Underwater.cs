/*
 * Gives a camera what it needs below the surface and builds the sky and particles seen there.
 * Diving adds two sets of image effects and two sound filters, all disabled, and an inactive
 * object that holds the murk and the floating particles. It then hands the image effects and
 * objects to the camera's ImageEffectCam; nothing here switches them on.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

/// <summary>How the world looks and sounds to somebody below the surface.</summary>
static class Underwater
{
    /// <summary>
    /// These must stay above Distance: static fields are set in the order in which they are
    /// written, and Distance would otherwise be mixed from two unset colours.
    /// </summary>
    static readonly Color deep = Palette.Sea.Darker(0.3f), shallow = Palette.Sea.Lighter(0.1f);

    /// <summary>Lets a camera with <see cref="LightEffects"/> notice that it is under water.</summary>
    public static SceneObject Diving(this SceneObject camera)
    {
        var (water, plain) = (new ImageEffects
        {
            Enabled = false, tint = new(0.74f, 0.9f, 1.04f), saturation = 1.2f, contrast = 1.04f, vignette = 0.3f, blur = 0.25f,
        }, new ImageEffects { Enabled = false, tint = Palette.Haze, saturation = 0.35f });
        // The plain one is for low graphics quality.
        var floating = Floating();
        // The floating particles are a child of the murk but are also kept in a variable, because
        // the camera gets a reference of its own to them below.
        var murk = new SceneObject("Underwater") { Active = false, Components = { Murk() }, Children = { floating } };
        // The two sound filters are not handed to ImageEffectCam below, so whoever enables them
        // has to find them on the camera.
        camera.AddAll(water, plain, new ReverbFilter { Enabled = false, level = 0.35f },
            new LowPassFilter { Enabled = false, cutoff = 600 });
        // The camera must already carry an ImageEffectCam when Diving is called; without one the
        // next line throws.
        var looks = camera.Find<ImageEffectCam>()!;
        (looks.mPpWater, looks.desaturateEffect, looks.UnderwaterEffect, looks.StaticUnderwaterEffects) = (water, plain, murk, floating);
        return camera.With(murk);
    }

    /// <summary>The colour into which the sea fades, seen from below.</summary>
    public static readonly Color Distance = Color.Lerp(deep, shallow, 0.12f);

    /// <summary>Half of a thing is gone at a hundred metres, and all of it where it is no longer drawn.</summary>
    public static Sky Murk() => new()
    {
        zenith = shallow, horizon = deep, shade = Palette.Sea.Lighter(0.4f), ground = deep, ambient = 1.05f, haze = 0.008f, clouds = 0,
        sight = 310, isBelow = true,
    };

    /// <summary>
    /// Both systems wait to be played, so making the murk active is not enough to show specks or
    /// rays.
    /// </summary>
    static SceneObject Floating() => new("Floating")
    {
        Children =
        {
            new SceneObject("Specks")
            {
                Transform = { LocalPosition = new(0, -5, 0) },
                Components =
                {
                    new ParticleSystem
                    {
                        // About 42 a second with lives of 4 to 7 seconds keep some 230 specks
                        // alive, just under the cap of 260.
                        material = ParticleMaterials.Soft, rate = 42, maxCount = 260, playOnEnable = false,
                        shape = new BoxShape { size = new(30, 9, 30), axis = Vector3.UnitY }, startLife = (4, 7),
                        startSpeed = (0.02f, 0.15f), startSize = (0.03f, 0.08f),
                        startColors = [Palette.Haze.Lighter(0.5f) with { A = 0.6f }],
                        turbulence = 0.25f, drag = 0.3f, colorOverLife = comesAndGoes,
                    },
                },
            },
            new SceneObject("Rays")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        // The box is nearly flat, so the rays start in one sheet and drift down at
                        // a slant; the streak makes them long. Seven a second for at most 6
                        // seconds are 42, which the cap of 50 leaves room for.
                        material = EffectPictures.Glow, rate = 7, maxCount = 50, playOnEnable = false,
                        shape = new BoxShape { size = new(34, 0.1f, 34), axis = Vector3.Normalize(new(0.25f, -1, 0.15f)) },
                        startLife = (3, 6), startSpeed = 0.35f, startSize = (0.5f, 1.6f), streak = 15,
                        startColors = [Palette.Haze.Lighter(0.6f) with { A = 0.07f }], colorOverLife = comesAndGoes,
                    },
                },
            },
        },
    };

    /// <summary>
    /// Clear at both ends, so that specks and rays neither pop up nor vanish at a stroke.
    /// </summary>
    static readonly Color[] comesAndGoes = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }];
}
