/*
 * Builds the place where a boss fight starts: an arrival point and, 19 in front of it, the spot
 * that calls the boss. The public Build puts both at the Boss place of the city layout, while
 * Anywhere makes the same ground at the origin as a template. Challenge hands out a calling spot
 * alone, for one named boss. The arrival carries the camera shot and the particle effects that go
 * with the entrance.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Effects;
using Content.Money;
using static Content.Effects.Fleeting;
using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>The meadow on which bosses arrive, and the spot at its edge where the player calls the first one.</summary>
static class BossGround
{
    public const float CallingDistance = 19;

    const float ShotSeconds = 8;

    public static SceneObject Build()
    {
        var place = CityLayout.Place(PlaceKind.Boss);
        return Build(place.Position with { Y = BlockSlab.Height }, place.Yaw);
    }

    [Template("Scenes/BossGround")]
    public static SceneObject Anywhere() => Build(default, 0);

    /// <summary>Whoever stands at the spot and looks at the arrival has the street behind him.</summary>
    static SceneObject Build(Vector3 middle, float yaw) => new SceneObject("Boss ground")
    {
        Components = { new BossManager() },
        Children = { Arrival().At(0, 0, 0), Call().At(0, 0, CallingDistance) },
    }.At(middle, yaw);

    /// <summary>A spot at which one more of them is called, for nothing but the fight.</summary>
    public static SceneObject Challenge(string boss, int nameID)
    {
        var call = Call();
        // Call has just made this object, so overwriting its rewards and caption leaves the other
        // calling spots alone. Icon, interaction distance and effect stay as Call set them; BossID
        // is set only here.
        var zone = call.Find<SpawnBossTriggerZone>()!;
        (zone.BossID, zone.captionID, zone.MoneyReward, zone.ExperienceReward) = (boss, nameID, 0, 0);
        return call;
    }

    static SceneObject Call() => new("Boss call")
    {
        Components =
        {
            new SpawnBossTriggerZone
            {
                MoneyReward = Economy.Boss, ExperienceReward = 1000, icon = Ui.UiKit.Icon("Skull"), captionID = 340010,
                interactionDistance = 2.5f,
                effectPrefab = Resources.Load<SceneObject>("Effects/Challenge")!.Find<GameplayEffect>(),
            },
        },
    };

    static SceneObject Arrival()
    {
        // Measured from the arrival point. The camera crosses from x = 9 to x = -8 and climbs from
        // 1.6 to 7, passing the depth of the calling spot, while it looks at a point 3.4 up.
        var (from, to, look) =
            (Monsters.Point("Shot from", 1.6f).At(9, 1.6f, 17), Monsters.Point("Shot to", 7).At(-8, 7, 21), Monsters.Point("Look", 3.4f));
        // Does not play by itself. BossSpawnPoint holds this very instance, which also has to sit
        // on the Shot object below. The three points are children of the arrival, so the shot
        // turns with the ground.
        var shot = new CameraSimpleLerp
        {
            Duration = ShotSeconds, PlayOnEnable = false, LookAtTarget = look.Transform, pointA = from.Transform, pointB = to.Transform,
            animationCurve = new() { { 0, 0 }, { 1, 1 } },
        };
        return new("Boss arrival")
        {
            Components = { new BossSpawnPoint { BossPreviewAnimation = shot } },
            Children = { from, to, look, new SceneObject("Shot") { Components = { shot } }, Upheaval() },
        };
    }

    /// <summary>The ground boils before something breaks out of it.</summary>
    static SceneObject Upheaval() => new("Upheaval")
    {
        Children =
        {
            Part("Dust", Once(ParticleMaterials.Smoke, 3.4f, 34, (1, 4), (2, 5), (1.4f, 2.8f), 0, Palette.Sand with { A = 0.6f },
                Palette.Soil with { A = 0.6f })),
            Part("Stones",
                Once(EffectPictures.Splinter, 2.6f, 60, (7, 15), (0.2f, 0.9f), (1, 2), 1, Palette.Soil, Palette.Stone, Palette.Slate)),
            Part("Light", Once(ParticleMaterials.Soft, 2.4f, 26, (3, 9), (0.8f, 2), (0.6f, 1.2f), 0, Palette.Orange with { A = 0.6f },
                Palette.Red with { A = 0.5f })),
        },
    };

    /// <summary>
    /// Shared settings for the three parts of the upheaval. None of them plays on its own or
    /// repeats, so something has to start them for each arrival. Only the stones are given gravity,
    /// so they fall back while dust and light do not. The last colour has alpha 0, which lets
    /// particles fade instead of vanishing.
    /// </summary>
    static ParticleSystem Once(Material picture, float seconds, float rate, Spread speed, Spread size, Spread life, float gravity,
        params Color[] colors) => new()
    {
        material = picture, playOnEnable = false, loop = false, duration = seconds, rate = rate,
        shape = new Engine.Particles.Emitters.ConeShape { radius = 2.6f, angle = 24, axis = Vector3.UnitY },
        startLife = life, startSpeed = speed, startSize = size, startTurn = (0, 360), spin = (-90, 90), startColors = colors,
        gravity = gravity, sizeOverLife = [0.6f, 1, 1.2f],
        colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    };
}
