/*
 * Fires four steam jets and two paper cannons once, at the moment the mood of the beat reaches 1.
 * Build hangs the particle systems below one object that carries this component, and OnFrame finds
 * them there and starts them. They neither loop nor play by themselves, so without that call
 * nothing is seen.
 */
using Engine.Particles.Emitters;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>White steam and paper shoot up along the stage when the tune comes to full power.</summary>
sealed class Jets : BeatFollower
{
    /// <summary>
    /// The answer of the last frame, kept so that a mood staying at 1 doesn't fire again.
    /// </summary>
    bool isWild;

    public static SceneObject Build()
    {
        var jets = new SceneObject("Jets") { Components = { new Jets() } };
        foreach (var x in (ReadOnlySpan<float>)[-6, -2.2f, 2.2f, 6])
            jets.Children.Add(new SceneObject("Steam") { Components = { Steam() } }.At(x, 0, 0));
        foreach (var x in (ReadOnlySpan<float>)[-4, 4])
            jets.Children.Add(new SceneObject("Paper") { Components = { Paper() } }.At(x, 0, 0));
        return jets;
    }

    /// <summary>
    /// At 45 a second for 1.6 s, a jet gives about 72 puffs.
    /// </summary>
    static ParticleSystem Steam() => new()
    {
        material = ParticleMaterials.Soft, playOnEnable = false, loop = false, duration = 1.6f, rate = 45, castsShadow = false,
        shape = new ConeShape { radius = 0.05f, angle = 5, axis = new(0, 1, -0.15f) },
        startLife = (0.7f, 1.1f), startSpeed = (6, 8), startSize = (0.35f, 0.6f), startColors = [Color.White with { A = 0.4f }],
        drag = 1.6f, sizeOverLife = [0.4f, 1.6f, 2.6f], colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    };

    /// <summary>
    /// With a rate of 0 the paper comes from the bursts alone, 60 + 50 pieces. The duration must
    /// stay above 0.2, or the second burst would be cut off.
    /// </summary>
    static ParticleSystem Paper() => new()
    {
        material = ParticleMaterials.Paper, playOnEnable = false, loop = false, duration = 0.4f, rate = 0, castsShadow = false,
        bursts = [new(60), new(50, Time: 0.2f)], shape = new ConeShape { radius = 0.1f, angle = 30, axis = new(0, 1, -0.7f) },
        startLife = (3, 5), startSpeed = (6, 12), startSize = (0.05f, 0.09f), startTurn = (0, 360), spin = (-500, 500),
        startColors = [ClubColors.Pink, ClubColors.Amber, ClubColors.Azure, ClubColors.Lime, Color.White],
        gravity = 0.25f, drag = 1.7f, turbulence = 3, sizeOverLife = [1, 1, 1, 1, 0],
    };

    protected override void OnFrame()
    {
        var wasWild = isWild;
        isWild = Beat.Mood == 1;
        if (!isWild || wasWild)
            return;
        foreach (var jet in FindAllBelow<ParticleSystem>())
            jet.Play();
    }
}
