/*
 * Plants four kinds of tree in a row and takes pictures of the hero close to each, with the camera
 * where the leaves would cover him. The trees must stand before the first Put, and the later steps
 * rely on their places.
 */
namespace Views.Player;

/// <summary>Leaves that hide the hero open up, wherever the camera stands.</summary>
public sealed class CrownView : View
{
    public override string Scene => "ProvingGround";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            // These x values come back in the Put steps, so change both together; the film
            // "within" starts at 6.5 m, straight above the linden's foot.
            foreach (var (kind, x) in new[] { ("Linden", -5f), ("Pine", 3), ("Palm", 9), ("Cypress", 14) })
                Resources.Load<SceneObject>($"Plants/{kind}")!.Instantiate(new(x, 0, 4), Quaternion.Identity);
        }),
        Put(new(-5, 0, 8)), Face(0), Look(0, -150), Wait(0.5f), Picture("behind"),
        Put(new(-5, 0, 1)), Face(0), Hold(Key.W), Wait(0.2f), Press(Key.Space), Film("jump", 8, 0.12f), Release(Key.W),
        Put(new(-5, 6.5f, 4)), Film("within", 6, 0.12f),
        Put(new(3, 0, 7)), Face(0), Look(0, -150), Wait(0.4f), Picture("pine"),
        Put(new(9, 0, 7)), Face(0), Look(0, -150), Wait(0.4f), Picture("palm"),
        Put(new(14, 0, 6)), Face(0), Wait(0.4f), Picture("cypress"),
    ];
}
