namespace Content.People;

/// <summary>Gives a figure what a living person needs: it moves, stands in the way, can be hit and fall limp.</summary>
static class Person
{
    const float Mass = 70;

    public static SceneObject Alive(this SceneObject figure, string tag, int layer, string controller)
    {
        figure.Tag = tag;
        figure.Components.Add(new Animator { controller = Resources.Load<AnimatorController>(controller) });
        figure.Components.Add(new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.28f });
        figure.Components.Add(new Body { mass = Mass, frozen = FrozenAxes.Rotation, movesSmoothly = true, stepHeight = 0.3f });
        figure.Components.Add(new Ragdoll());
        RagdollParts.AddTo(figure);
        figure.Children.Add(GroundShadow.Build(figure));
        Place(figure, layer);
        return figure;
    }

    static void Place(SceneObject at, int layer)
    {
        at.Layer = layer;
        foreach (var child in at.Children)
            Place(child, layer);
    }
}
