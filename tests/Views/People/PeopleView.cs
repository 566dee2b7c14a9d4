/*
 * Places one of each person in rows, lets them move for 1.4 seconds and pictures the same crowd
 * from five points. Nobody is removed in between, and only the camera changes place.
 */
namespace Views.People;

/// <summary>Everybody who lives in the game, close enough to see their faces, and from behind.</summary>
public sealed class PeopleView : View
{
    const float Spacing = 0.85f;
    const int InRow = 8;

    public override string Scene => "Studio";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(Gather),
        Wait(1.4f),
        From("everybody", new(0, 2.2f, -13), new(0, 0.9f, 0.5f)),
        From("left", new(-1.7f, 1.7f, -6), new(-1.7f, 1, 0)),
        From("right", new(1.7f, 1.7f, -6), new(1.7f, 1, 0)),
        From("faces", new(0, 1.6f, -3), new(0, 1.5f, 0)),
        From("behind", new(0, 1.9f, 9), new(0, 0.9f, 0)),
    ];

    static void Gather()
    {
        var place = 0;
        foreach (var template in Resources.LoadAll<SceneObject>("People").OrderBy(template => template.Name))
        {
            // The first eight stand from -2.975 to 2.975 m; the ninth begins a new row 1.8 m
            // further back, as place / InRow is a whole number. At 180 degrees they face the
            // camera.
            template.Instantiate(new((place % InRow - (InRow - 1) / 2f) * Spacing, 0, place / InRow * 1.8f), Maths.Euler(0, 180),
                null);
            place++;
        }
    }

    static Step From(string name, Vector3 eye, Vector3 at) => stage =>
    {
        Camera.Main!.Transform.LocalPosition = eye;
        Camera.Main.Transform.LookAt(at);
        stage.Play(Time.PhysicsStep);
        stage.TakePicture(name);
    };
}
