/*
 * Turns a heat beam at the origin towards two boxes and checks the mark that it leaves on them. A
 * mark is a further material on the renderer, so the number of materials tells whether there is
 * one, and its spot matrix tells where it is.
 */
namespace Game.Tests.Effects;

public sealed class BeamTests : GameTest
{
    [Fact]
    public void A_beam_marks_what_it_touches_where_it_touches_it()
    {
        Place(new EffectsManager());
        var (left, right) = (Target(-3), Target(3));
        var beam = Resources.Load<SceneObject>("Beams/Heat")!.Instantiate(Vector3.Zero, Aim(left));
        Run(0.2f);
        Assert.Equal((2, 1), (left.materials.Length, right.materials.Length));
        var first = Spot(left);
        beam.Transform.Rotation = Aim(left, higher: 0.3f);
        Run(0.1f);
        // The aim goes up by 0.3 on the front of the box, and the mark has to follow by about as
        // much.
        Assert.InRange((Spot(left) - first).Y, 0.2f, 0.4f);

        beam.Transform.Rotation = Aim(right);
        // A mark outlasts the touch a little, so the run is long enough for the left one to go.
        Run(1.2f);
        Assert.Equal((1, 2), (left.materials.Length, right.materials.Length));
        beam.Active = false;
        Run(1.2f);
        Assert.Single(right.materials);
    }

    [Fact]
    public void The_range_of_a_beam_can_be_set_before_it_is_first_shown()
    {
        var template = Resources.Load<SceneObject>("Beams/Heat")!;
        var beam = template.Instantiate();
        // The range is set before the first picture, so that nothing done at the start may
        // overwrite it.
        beam.FindBelow<IBeamEffect>()!.MaxRange = 7;
        Run(0.1f);
        Assert.Equal(7, beam.FindBelow<LineRenderer>()!.points[0].Z, 0.01f);
    }

    static MeshRenderer Target(float x)
    {
        var target = Place(new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = Palette.Red });
        target.Object.Components.Add(new BoxCollider());
        target.Transform.Position = new(x, 0, 10);
        return target;
    }

    /// <summary>
    /// The beam starts at the origin, so the place of the target is also the direction to it. The
    /// -0.5 leads to the front of the box, which is 1 deep.
    /// </summary>
    static Quaternion Aim(MeshRenderer target, float higher = 0) =>
        Maths.LookRotation(target.Transform.Position + new Vector3(0, higher, -0.5f));

    /// <summary>Its middle on the thing.</summary>
    static Vector3 Spot(MeshRenderer target)
    {
        // The matrix leads from the world into the spot, so its inverse carries the spot's own
        // origin back to a place in the world.
        Matrix4x4.Invert(target.materials[^1].spot!.Value, out var fromSpot);
        return fromSpot.Translation;
    }
}
