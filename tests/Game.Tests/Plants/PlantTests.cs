/*
 * Burns, flattens and blows up DestroyableVegetation and checks what is left of it. The
 * constructor places the pooling and asset services and a camera at z -20 that looks towards the
 * origin, where Plant puts each plant. Several tests depend on that view: remains stay while the
 * camera sees them and go once it is turned by 180 degrees.
 */
namespace Game.Tests.Plants;

public sealed class PlantTests : GameTest
{
    readonly Camera eye;

    public PlantTests()
    {
        World.Place(new SceneObject("Services")
        {
            Components = { new SmartPooler(), new FragmentableObjectCache(), new AddressableAssetsManager() },
        });
        eye = Place(new Camera(), Tags.MainCamera);
        eye.Transform.Position = new(0, 1, -20);
    }

    [Fact]
    public void A_tree_burns_down_and_is_gone_when_nobody_looks()
    {
        var (green, black) = (Look("Green"), Look("Black"));
        var tree = Plant(new()
        {
            normalState = green, burnedState = black, burnEffectPrefab = Resources.Load<SceneObject>("Effects/PlantFire"),
            transitionEffectPrefab = Resources.Load<SceneObject>("Effects/BurnSmoke"),
        }, green, black);
        tree.Burn();
        // An explosion on a tree that burns already must neither remove it nor move the change
        // from green to black, which falls between 4.9 and 5.2 seconds after Burn.
        tree.Explode(100, Vector3.Zero, 5, 0, isBurning: true);
        Run(4.9f);
        Assert.True(green.Active && tree.IsRuined);
        Run(0.3f);
        Assert.True(black.Active && !green.Active);

        Run(11);
        // More than 16 seconds have passed and the tree is still there because the camera faces
        // it. A tenth of a second after the camera turns away it is gone.
        Assert.True(tree.Exists());
        eye.Transform.Rotation = Maths.Euler(0, 180);
        Run(0.1f);
        Assert.False(tree.Exists());
    }

    [Theory]
    [InlineData(VehicleType.Car, true)]
    [InlineData(VehicleType.Bicycle, false)]
    public void Only_heavy_vehicles_flatten_a_bush(VehicleType type, bool isFlat)
    {
        var bush = Plant(new() { scaleOnImpact = true, scaleTo = new(1, 0.1f, 1) });
        bush.Object.Components.Add(new BoxCollider { isTrigger = true });
        // Without gravity the vehicle needs no ground and goes straight on. At 10 m/s it covers
        // the 5 m to the bush in half a second, well within the Run(1) below. Both rows differ
        // only in type, so the type alone decides.
        World.Place(new SceneObject("Vehicle")
        {
            Tag = Tags.Vehicle, Transform = { LocalPosition = new(0, 0, -5) },
            Components =
            {
                new VehicleComponents { type = type }, new BoxCollider(), new Body { useGravity = false },
            },
        }).Find<Body>()!.Velocity = new(0, 0, 10);
        Run(1);
        Assert.Equal(isFlat ? 0.1f : 1, bush.Transform.LocalScale.Y);
        Assert.Equal(isFlat, bush.IsRuined);
    }

    [Fact]
    public void An_explosion_leaves_pieces_that_are_used_again()
    {
        var pieces = new FragmentableObject();
        // This object is a template and is not placed in the world, so the World.Find below can
        // only meet the broken copy that the explosion made.
        _ = new SceneObject("Pieces")
        {
            Components = { pieces }, Children = { Look("Left", -0.5f), Look("Right", 0.5f) },
        };
        var bush = Plant(new() { fragmentablePrefab = pieces });
        bush.Explode(60, new(0, -1, 0), 5, 0, isBurning: false);
        Run(0.3f);
        Assert.False(bush.Exists());
        var broken = World.Find<FragmentableObject>()!;
        Assert.All(broken.FindAllBelow<Body>(), piece => Assert.True(piece.Velocity.Length() > 1));

        Run(11);
        Assert.True(broken.Object.Active);
        eye.Transform.Rotation = Maths.Euler(0, 180);
        Run(0.1f);
        Assert.False(broken.Object.Active);
        // The broken object is switched off and not destroyed, and the cache then hands out the
        // very same instance for the next plant with this template.
        Assert.Same(broken, ServiceLocator.Get<FragmentableObjectCache>()!.Get(pieces));
    }

    static SceneObject Look(string name, float x = 0) => new(name)
    {
        Transform = { LocalPosition = new(x, 0, 0) },
        Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = Palette.Leaf } },
    };

    /// <summary>
    /// Returns the component, through which the tests act on the plant. The looks become its
    /// children and are the same objects that normalState and burnedState name, so switching them
    /// can be read from outside.
    /// </summary>
    static DestroyableVegetation Plant(DestroyableVegetation plant, params SceneObject[] looks)
    {
        World.Place(new SceneObject("Plant") { Tag = Tags.DestroyableVegetation, Components = { plant }, Children = { looks } });
        return plant;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tree_that_falls_and_burns_lies_there_while_somebody_looks(bool burnsFirst)
    {
        World.Place(new SceneObject("More services") { Components = { new EffectsManager(), new SaveEntities() } });
        // Stands on the other side from the constructor's place and is turned round, so it looks
        // back at the tree all the time.
        eye.Transform.SetPose(new(0, 2, 15), Maths.Euler(0, 180));
        // The box is 1 high and its centre is at -0.5, so its top lies exactly at height 0.
        World.Place(new SceneObject("Ground") { Layer = Layers.Ground, Transform = { LocalPosition = new(0, -0.5f, 0) },
            Components = { new BoxCollider { size = new(100, 1, 100) } } });
        var tree = World.Place(Resources.Load<SceneObject>("Plants/Linden")!.Copy());
        Run(0.5f);
        if (burnsFirst)
            tree.Find<DestroyableVegetation>()!.Burn();

        tree.Find<BreakableItem>()!.DynamicState(Vector3.UnitX, 12000);
        Run(3);
        // Called in both cases, so with burnsFirst the tree is set on fire twice, once standing
        // and once after the fall.
        tree.Find<DestroyableVegetation>()!.Burn();
        Run(8);

        Assert.True(tree.Exists());
        // Neither sunk through the ground nor thrown into the air.
        Assert.InRange(tree.Transform.Position.Y, -1, 3);
    }
}
