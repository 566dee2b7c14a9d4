/*
 * Strikes a flat plate and reads its vertices back, to pin down how ImpactDeformable makes,
 * limits, colours and repairs dents. Tests let time pass after Deform before they look, whereas
 * Repair shows at once. The plate keeps the shape at rest to compare with.
 */
namespace Game.Tests.Vehicles;

public sealed class DentTests : GameTest
{
    readonly Mesh plate = Shapes.Plane(2, 2, 20);
    readonly ImpactDeformable dented;
    int updates;

    public DentTests()
    {
        dented = new() { LimitDeformationToMeshBounds = false };
        World.Place(new SceneObject("Plate") { Components = { new MeshRenderer { mesh = plate }, dented } });
        dented.OnDeform += _ => updates++;
        Run(0.1f);
    }

    /// <summary>
    /// The plate lies at Y 0 and blows go down, so the lowest vertex is the deepest; 0 means no
    /// dent.
    /// </summary>
    float Deepest => dented.Vertices.Min(vertex => vertex.Y);

    [Fact]
    public void A_dent_is_as_deep_as_the_blow_and_two_in_a_frame_are_one_update()
    {
        // Too weak a blow: it neither moves a vertex nor raises OnDeform.
        dented.Deform(default, new(0, -0.02f, 0));
        Run(0.1f);
        Assert.Equal((0, 0f), (updates, Deepest));

        dented.Deform(default, new(0, -0.3f, 0));
        dented.Deform(new(0.7f, 0, 0.7f), new(0, -0.1f, 0));
        Run(0.1f);

        Assert.Equal(1, updates);
        Assert.Equal(-0.3f, Deepest, 0.001f);
        // The mesh that was handed in stays flat; only the component's own vertices move.
        Assert.All(plate.Positions, vertex => Assert.Equal(0, vertex.Y));
    }

    [Fact]
    public void Nothing_moves_farther_than_allowed_and_repairs_go_all_or_part_of_the_way_back()
    {
        dented.MaxVertexMov = 0.1f;
        // Five blows of 0.4 would add up to 2, but the limit holds the vertex at 0.1. Repair(0.5f)
        // then halves that to 0.05.
        for (var i = 0; i < 5; i++)
            dented.Deform(default, new(0, -0.4f, 0));
        Run(0.1f);
        Assert.Equal(-0.1f, Deepest, 0.001f);

        dented.Repair(0.5f);
        Assert.Equal(-0.05f, Deepest, 0.001f);
        dented.Repair();
        Assert.Equal((0, 0), (Deepest, dented.StructuralDamage));
    }

    /// <summary>Half a turn changes nothing: the scale counts along the world's axes.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    [InlineData(90)]
    public void Dents_go_inwards_however_the_car_stands(float yaw)
    {
        // The blow of 0.4 along the world's X becomes 0.4 * 1.5 = 0.6 at each yaw. Scaled along
        // the plate's own axes, it would be 0.4 * 0.5 = 0.2 at 90 degrees.
        dented.DeformationsScale = new(1.5f, 1, 0.5f);
        dented.Transform.Rotation = Maths.Euler(0, yaw);
        dented.Deform(new(1, 0, 0), new(-0.4f, 0, 0));
        Run(0.1f);
        var moved = dented.Vertices.Zip(plate.Positions, (now, rest) => dented.Transform.TransformDirection(now - rest))
            .MinBy(move => move.X);
        Assert.Equal(-0.6f, moved.X, 0.01f);
        Assert.Equal(0, moved.Z, 0.001f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_asked_for_the_colour_of_a_dent_may_leave_the_old_one(bool tints)
    {
        dented.ColorDeformationDistance = 0.1f;
        // The handler writes red in both cases; its return value alone decides whether the colour
        // is used.
        dented.OnGetDeformationColor += (ImpactDeformable _, ref Color color) =>
        {
            color = Palette.Red;
            return tints;
        };
        dented.Deform(default, new(0, -0.4f, 0));
        Run(0.1f);
        Assert.Equal(tints, dented.MeshFilter!.mesh!.Colors.Contains(Palette.Red));
    }
}
