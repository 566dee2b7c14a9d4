using Content.Effects;
using Content.Journeys;

namespace Content.Places.LootRoom;

/// <summary>
/// The vault in which loot boxes are shown and opened. One looks along z: first comes the row of boxes, each with the place of
/// its camera, behind it the lines on which items come out (<see cref="DropLines"/>), at the end the great door.
/// </summary>
static class LootScene
{
    [Scene(SceneNames.LootScene, index: 7)]
    static IReadOnlyList<Func<SceneObject>> Loot() =>
    [
        Air, VaultHall.Build, VaultFloor.Build, Treasure.Build, LootStage.Build, Eye,
        .. Visit.Looking(SceneType.LootScene),
    ];

    /// <summary>No sun comes down here.</summary>
    static SceneObject Air() => new("Air")
    {
        Components =
        {
            new Sky
            {
                zenith = Palette.Ink.Darker(0.6f), horizon = Palette.Violet.Darker(0.75f), clouds = 0, haze = 0.012f,
                shade = Palette.Lilac, ground = Palette.Violet, ambient = 0.75f,
            },
            new Light { isSun = true, intensity = 0 },
        },
    };

    static SceneObject Eye() => new SceneObject("Eye")
    {
        Tag = Tags.MainCamera,
        Transform = { LocalPosition = new(0, 2.2f, -6.4f) },
        Components =
        {
            new Camera { nearClip = 0.4f, farClip = 60, fieldOfView = 52, leastAspect = 16 / 9f }, new AudioListener(), new CameraManager(),
            new LootCamera { speed = 6, Enabled = false },
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/LootRoom/Vault"), volume = 0.5f, loop = true, playOnEnable = true },
        },
    }.Coloured();
}
