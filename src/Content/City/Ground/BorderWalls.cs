using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>
/// Ends the world for everyone who does not sit in an aircraft. Nobody sees them: they stand behind the hilltops and out at sea.
/// </summary>
static class BorderWalls
{
    const float Height = 160, Thickness = 4;

    /// <summary>Metres that they reach down into the sea.</summary>
    const float Foot = 20;

    /// <summary>Deeper than the sea.</summary>
    const float Deepest = -30;

    /// <summary>Metres that whoever falls goes through: at any speed he is noticed there.</summary>
    const float BottomThickness = 20;

    public static SceneObject Build()
    {
        var land = CityPlan.Border.Shrunk(0.2f);
        var inside = new Bounds(new(land.West, Deepest, land.South), new(land.East, Height, land.North));
        var walls = new SceneObject("Border")
        {
            Tag = Tags.NotClimb,
            // Else people would stroll in the sky where a hero flies by, on top of them.
            Components = { new FootBorder { inside = inside }, new NavigationArea { area = NavigationAreas.NotWalkable } },
        };
        foreach (var side in Enum.GetValues<Side>())
        {
            var front = CityPlan.Border.Front(side);
            walls.Children.Add(new SceneObject("Wall")
            {
                Tag = Tags.NotClimb, Layer = Layers.IgnoreRaycast,
                Transform = { LocalPosition = front.Origin, LocalEulerAngles = new(0, front.Yaw, 0) },
                Components = { new BoxCollider { center = new(0, Height / 2 - Foot, -Thickness / 2),
                    size = new(front.Width + 2 * Thickness, Height, Thickness) } },
            });
        }
        return walls.With(Bottom(inside));
    }

    /// <summary>A vehicle that fell through the ground goes no further, and its driver comes back into the city.</summary>
    static SceneObject Bottom(Bounds inside) => new("Bottom of the world")
    {
        Layer = Layers.IgnoreRaycast,
        Transform = { LocalPosition = inside.Center with { Y = Deepest - BottomThickness } },
        Components =
        {
            new BoxCollider { size = inside.Size with { Y = BottomThickness }, isTrigger = true }, new DeadTrigger { destroy = true },
        },
    };
}
