using Content.Boot;
using Content.Strolling;

namespace Content.Journeys;

/// <summary>What turns a place behind a door into a scene that the player can enter and leave again.</summary>
static class Visit
{
    /// <summary>
    /// The steps after a place's own sights: services, music, the hero right before the door through which he came, his camera and
    /// controls.
    /// </summary>
    /// <param name="door">On the floor in the middle of the doorway.</param>
    /// <param name="yaw">The way into the place.</param>
    public static IReadOnlyList<Func<SceneObject>> OnFoot(Vector3 door, float yaw) =>
    [
        SceneServices.Build, SceneServices.MusicBox, () => Hero(door + Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * 1.5f, yaw),
        () => Eye(), Controls,
    ];

    /// <summary>The steps for a place that is only looked at; it brings a camera tagged <see cref="Tags.MainCamera"/> itself.</summary>
    public static IReadOnlyList<Func<SceneObject>> Looking() => [SceneServices.Build, SceneServices.MusicBox];

    public static SceneObject Hero(Vector3 position, float yaw)
    {
        var hero = Stroller.Lead(Resources.Load<SceneObject>("People/Hero")!.Copy());
        hero.Find<Animator>()!.Prepare();
        hero.Transform.SetLocalPose(position, Maths.Euler(0, yaw));
        return hero;
    }

    /// <param name="sight">In metres.</param>
    public static SceneObject Eye(float sight = 500) => new("Eye")
    {
        Tag = Tags.MainCamera,
        Components = { new Camera { farClip = sight }, new AudioListener(), new StrollCamera() },
    };

    public static SceneObject Controls() => Resources.Load<SceneObject>("Hud/WalkControls")!.Copy();
}
