/*
 * Checks how renderers share and replace materials, how a skinned mesh moves with its bone, and
 * how colours are read from texts. Sharing is tested by reference, because an equal but separate
 * material would not show later changes. The skinning test runs a frame after moving the bone and
 * before it reads matrices and bounds.
 */
namespace Engine.Tests.Rendering;

public sealed class RendererTests : IDisposable
{
    readonly TestWorld world = new();

    [Fact]
    public void A_copy_shares_mesh_and_materials_until_it_takes_its_own()
    {
        var shared = new Material { color = Color.Red };
        var template = new SceneObject("thing")
        {
            Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1), materials = [shared, Color.Blue] } },
        };
        // The original is itself made from a template, so the shared material has to come through
        // two rounds of copying as the same object.
        var original = World.Place(template.Instantiate()).Find<MeshRenderer>()!;
        var copy = original.Instantiate();
        Assert.Same(shared, copy.material);
        Assert.Same(original.mesh, copy.mesh);

        // Only the first material is replaced by an own one; the second stays shared, as the last
        // check shows.
        copy.OwnMaterial().color = Color.Green;
        Assert.Equal((Color.Red, Color.Green), (original.material.color, copy.material.color));
        Assert.Same(original.materials[1], copy.materials[1]);
    }

    [Fact]
    public void An_overlay_comes_and_goes_without_touching_the_other_materials()
    {
        var renderer = new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = Color.Red };
        var fire = new Material { blend = BlendMode.Additive };
        renderer.AddOverlay(fire);
        // The red given as a colour was converted to a material, which must equal Material.Plain
        // of the same red.
        Assert.Equal([Material.Plain(Color.Red), fire], renderer.materials);
        renderer.RemoveOverlay(fire);
        Assert.Equal([Material.Plain(Color.Red)], renderer.materials);
    }

    [Fact]
    public void A_skinned_mesh_follows_its_bones()
    {
        var bone = new SceneObject("bone");
        // The bind pose moves the only vertex from (0, 1, 0) to the bone's origin. Turning the
        // bone therefore cannot shift it, unless the two matrices are applied in the wrong order.
        var renderer = new SkinnedMeshRenderer
        {
            mesh = new Mesh([new(0, 1, 0)], []) { BoneWeights = [new(0)], BindPoses = [Matrix4x4.CreateTranslation(0, -1, 0)] },
            bones = [bone],
        };
        World.Place(new SceneObject("body") { Components = { renderer }, Children = { bone } });
        bone.Transform.SetPose(new(5, 0, 0), Maths.Euler(0, 90));
        world.Frames();

        // The vertex sits on the bone, so it lands where the bone is.
        var rows = new Vector4[renderer.BoneCount * 3];
        renderer.WriteBones(rows);
        var vertex = new Vector4(0, 1, 0, 1);
        var (x, y, z) = (Vector4.Dot(rows[0], vertex), Vector4.Dot(rows[1], vertex), Vector4.Dot(rows[2], vertex));
        Assert.True(Vector3.Distance(new(5, 0, 0), new(x, y, z)) < 1e-5f);
        Assert.True(renderer.Bounds.Contains(new(5, 0, 0)));
    }

    [Theory]
    [InlineData("#ff8000", 1, 0.5f, 0, 1)]
    [InlineData("#00ff0080", 0, 1, 0, 0.5f)]
    public void Colours_are_read_from_texts(string text, float r, float g, float b, float a)
    {
        Assert.True(Color.TryParse(text, out var color));
        // The mask clears the lowest bit of each channel to allow for rounding: 80 in hex is 128 /
        // 255, or 0.502, and not quite 0.5.
        Assert.Equal(new Color(r, g, b, a).Packed & 0xFEFEFEFE, color.Packed & 0xFEFEFEFE);
        // One digit more makes seven or nine, which fits neither the short nor the long form.
        Assert.False(Color.TryParse(text + "0", out _));
    }

    public void Dispose() => world.Dispose();
}
