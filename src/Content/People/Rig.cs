using Content.Weapons;

namespace Content.People;

/// <summary>
/// What every person of the city has who acts: legs, a health, hands for weapons and for steering wheels. The hero has more, and
/// those who act by themselves get a mind on top.
/// </summary>
static class Rig
{
    static readonly AudioClip[] steps =
        [.. ((string[])["Stone", "StoneHeel", "StoneToe"]).Select(name => Resources.Load<AudioClip>($"Sounds/Steps/{name}")!)];

    /// <param name="figure">Alive already: see <see cref="Person.Alive"/>.</param>
    /// <param name="weapons">What he can hold.</param>
    public static SceneObject Acting(this SceneObject figure, params GunType[] weapons)
    {
        var isPlayer = figure.Tag == Tags.Player;
        figure.Vulnerable();
        var (throat, voice) = (figure.Find<Throat>()!, figure.Find<AudioSource>());
        foreach (var component in (Component[])
            [
                new CharacterControl
                {
                    optimizedForAI = !isPlayer, m_FootstepSounds = [.. steps], m_GravityMultiplier = 1.5f,
                    jumpSound = Resources.Load<AudioClip>("Sounds/Movement/Jump"),
                    landSound = Resources.Load<AudioClip>("Sounds/Movement/Land"),
                },
                new CharacterModesHandler(), new VehicleHandleSensor(),
                new CarDriver { isPlayer = isPlayer }, new BikeDriver { isPlayer = isPlayer }, new BicycleDriver { isPlayer = isPlayer },
                new GyroboardDriver { isPlayer = isPlayer }, new SkateboardDriver { isPlayer = isPlayer },
                new ThrowOutActorSounds { clips = throat.efforts, audioSource = voice },
                new ThrowOutVictimSounds { clips = throat.yells, audioSource = voice },
            ])
            figure.Components.Add(component);
        return figure.Fighting().Armed(weapons);
    }

    /// <summary>Can be hurt: he falls when he is run over, and gets up again. Enough for those who stay where they are.</summary>
    public static SceneObject Vulnerable(this SceneObject figure)
    {
        var isPlayer = figure.Tag == Tags.Player;
        figure.AddAll(
            new AudioSource { spatialBlend = isPlayer ? 0 : 1, volume = isPlayer ? 0.7f : 1, minDistance = 4, maxDistance = 60 },
            new PlayerAnimatorHandler(), new RigidbodyHelper(), new RagdollHelper(),
            new RagdollInteractor
            {
                deathSoundClips = [.. figure.Find<Throat>()!.yells.clips], shortestRest = isPlayer ? 0.5f : 2,
            },
            new Health());
        return figure;
    }
}
