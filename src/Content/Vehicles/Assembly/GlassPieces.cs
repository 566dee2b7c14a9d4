namespace Content.Vehicles.Assembly;

/// <summary>What a car window falls into: a handful of triangles that fill a box of one metre.</summary>
static class GlassPieces
{
    const string Path = "Vehicles/GlassPieces";
    const int Count = 14;

    public static FragmentableObject Template => Resources.Load<SceneObject>(Path)!.Find<FragmentableObject>()!;

    [Template(Path)]
    static SceneObject Build()
    {
        var luck = new Random(3);
        var pieces = new SceneObject("Glass pieces") { Components = { new FragmentableObject { totalMass = 4 } } };
        for (var i = 0; i < Count; i++)
        {
            var place = new Vector3(luck.Between(-0.45f, 0.45f), luck.Between(-0.4f, 0.4f), luck.Between(-0.4f, 0.4f));
            pieces.Children.Add(new SceneObject("Piece")
            {
                // They begin inside of the car, which would shoot them away.
                Layer = Layers.Splinters,
                Transform = { LocalPosition = place, LocalEulerAngles = new(luck.Between(0, 360), luck.Between(0, 360), 0) },
                Components =
                {
                    new MeshRenderer
                    {
                        mesh = Shapes.Cylinder(luck.Between(0.05f, 0.1f), 0.012f, 3), material = Palette.Glass, castsShadow = false
                    },
                    new SphereCollider { radius = 0.03f },
                },
            });
        }
        return pieces;
    }
}
