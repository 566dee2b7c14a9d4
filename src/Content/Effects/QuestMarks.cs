/*
 * Builds floating signs and hands them to the EffectsManager as prefabs. Sign puts a
 * GameplayEffect on the root and the mesh on a raised child; Mark later loads such a template by
 * its path and takes that component from it.
 */
namespace Content.Effects;

/// <summary>Signs over whom and what a quest is about. Whoever shows them hangs them over heads and roofs.</summary>
static class QuestMarks
{
    public static EffectsManager Manager() => new()
    {
        objectiveEffectPrefab = Mark("ObjectiveMark"), arrowEffectPrefab = Mark("ArrowMark"),
        npcMarkEffectPrefab = Mark("PersonMark"), enemyMarkEffectPrefab = Mark("EnemyMark"),
    };

    /// <summary>Over a vehicle.</summary>
    [Template("Effects/ArrowMark")]
    static SceneObject Arrow() => Sign("Arrow mark", WayMarkers.Arrow.Scaled(1.3f), Palette.Yellow, 0.9f);

    /// <summary>Over somebody who has something to say.</summary>
    [Template("Effects/PersonMark")]
    static SceneObject Person() => Sign("Person mark", exclamation, Palette.Teal.Lighter(0.1f), 0.3f);

    /// <summary>Over somebody who has to be beaten.</summary>
    [Template("Effects/EnemyMark")]
    static SceneObject Enemy() => Sign("Enemy mark", WayMarkers.Arrow.Scaled(0.8f), Palette.Red, 0.3f).With(new OverBody());

    static readonly Mesh exclamation = Shapes.Combine(
        Shapes.Extrusion([new(-0.06f, -0.1f), new(-0.12f, 0.42f), new(0.12f, 0.42f), new(0.06f, -0.1f)], 0.12f),
        Shapes.Sphere(0.09f, 8).Moved(0, -0.26f, 0));

    static SceneObject Sign(string name, Mesh mesh, Color color, float height) => new(name)
    {
        Components = { new GameplayEffect() },
        Children =
        {
            new SceneObject("Sign")
            {
                // The height sits on the child because OverBody sets the root's position each late
                // frame. Over a standing enemy that makes 2.25 + 0.3 = 2.55 metres.
                Transform = { LocalPosition = new(0, height, 0) },
                Components =
                {
                    new MeshRenderer
                    {
                        mesh = mesh, material = new Material { Name = name, color = color, glow = 0.8f }, castsShadow = false
                    },
                    new Bobbing(),
                },
            },
        },
    };

    /// <summary>
    /// The name must match the end of a Template path, as a failed load ends in a null reference
    /// here.
    /// </summary>
    static GameplayEffect Mark(string name) => Resources.Load<SceneObject>($"Effects/{name}")!.Find<GameplayEffect>()!;
}
