/*
 * Builds the club's stage as one tree of scene objects from simple solids. Parts are laid out with
 * z = 0 at the front edge and the floor at y = 0, and Build moves the finished tree to StageFront
 * as its last step. What stands on the platform adds StageHeight itself, because the parts are
 * siblings and not children of the platform. The sizes of the room come from ClubPlan, so the
 * platform, steps, rim and wall follow when the plan changes.
 */
using static Content.Places.Club.ClubPlan;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>The DJ's desk between towers of speakers, before the wall of lamps. Steps lead up at both ends.</summary>
static class Stage
{
    /// <summary>
    /// Depth reaches from the stage's front to HalfLength, so moving StageFront also changes how
    /// deep the platform is.
    /// </summary>
    const float Depth = HalfLength - StageFront, DeskWidth = 2.6f, DeskHeight = 1.02f, Riser = 0.16f;

    /// <summary>The wall of lamps: how large each is, in metres.</summary>
    const float WallLamp = 0.25f;

    const int LampColumns = 50, LampRows = 18;

    static readonly Color casing = Palette.Rubber;

    public static SceneObject Build()
    {
        // The table top ends at z = 1.925 and the riser begins at 1.95, so moving one of them
        // means checking the other. Riser is added to the dancer's height too, which keeps him on
        // top of it.
        var stage = new SceneObject("Stage")
        {
            Layer = Layers.Ground,
            Children =
            {
                Solid("Platform", Shapes.Combine(
                    Box(ClubColors.Night.Lighter(0.08f), StageWidth, StageHeight, Depth),
                    Box(Palette.Steel, StageWidth + 0.04f, 0.05f, Depth + 0.04f, y: StageHeight - 0.06f)),
                    new(StageWidth, StageHeight, Depth)).At(0, 0, Depth / 2),
                Steps(-1), Steps(1), Rim(), Wall(), Jets.Build().At(0, StageHeight, 0.25f), Desk().At(0, StageHeight, 1.5f),
                Flat("Riser", Box(casing, 2.2f, Riser, 0.9f)).At(0, StageHeight, 2.4f),
                DiscJockey.Build().At(0, StageHeight + Riser, 2.3f, yaw: 180),
            },
        };
        // The yaw grows with the distance from the middle and changes sign with the side: 10.8
        // degrees at x = -5.4, -7.2 at x = 3.6.
        foreach (var x in (ReadOnlySpan<float>)[-5.4f, -3.6f, 3.6f, 5.4f])
            stage.Children.Add(Speakers.Build().At(x, StageHeight, 1.1f, yaw: -x * 2));
        return stage.At(0, 0, StageFront);
    }

    /// <summary>
    /// The 0.75 is half of the 1.5 given to Stairs, which sets the flight against the platform's
    /// end once it is turned sideways.
    /// </summary>
    static SceneObject Steps(int side) => Shaped("Steps",
        Shapes.Stairs(1.6f, StageHeight, 1.5f, 5).Standing().Tinted(ClubColors.Night.Lighter(0.14f)))
        .At(side * (StageWidth / 2 + 0.75f), 0, Depth / 2, yaw: side * -90);

    /// <summary>A line of light along the edge.</summary>
    static SceneObject Rim() => Shining("Rim", Box(ClubColors.Azure, StageWidth, 0.07f, 0.04f, y: StageHeight - 0.2f));

    static SceneObject Wall()
    {
        const float Edge = 0.3f;
        // Half the height of the lamps plus Edge: 18 * 0.25 / 2 + 0.3 = 2.55 above the stage, so
        // the lowest lamps begin 0.3 above it.
        var middle = StageHeight + LampRows * WallLamp / 2 + Edge;
        var wall = LightTiles.Build("Meteor wall", new MeteorWall { columns = LampColumns, rows = LampRows, quickness = 20 });
        (wall.Transform.LocalScale, wall.Transform.LocalEulerAngles) = (new(WallLamp), new(-90, 0, 0));
        // The frame's front face lies at Depth - 0.34, so the lamps sit 0.02 before it and are not
        // hidden.
        wall.Transform.LocalPosition = new(0, middle, Depth - 0.36f);
        return new("Screen")
        {
            Children =
            {
                wall, Flat("Frame", Shapes.Block(LampColumns * WallLamp + Edge, LampRows * WallLamp + Edge, 0.2f, 0.04f)
                    .Moved(0, middle, Depth - 0.24f).Tinted(Palette.Ink)),
            },
        };
    }

    /// <summary>Two players and a mixer behind a front of glass.</summary>
    static SceneObject Desk()
    {
        var deck = Shapes.Combine(
            Shapes.Block(0.46f, 0.07f, 0.42f, 0.015f).Moved(0, 0.035f, 0).Tinted(Palette.Iron),
            Shapes.Cylinder(0.17f, 0.03f, 16).Moved(0, 0.085f, 0.02f).Tinted(Palette.Rubber),
            Shapes.Cylinder(0.06f, 0.035f, 10).Moved(0, 0.086f, 0.02f).Tinted(ClubColors.Azure));
        // Row starts at its origin, so four knobs 0.07 apart are moved back by half their span,
        // 0.105.
        var knobs = Post(Palette.Chalk, 0.018f, 0.03f, sides: 5).Row(4, 0.07f).Moved(-0.105f, 0.07f, 0);
        // The casing ends at DeskHeight - 0.08, right under the table top. The size passed at the
        // end is 0.1 higher than the desk to take in the gear on it.
        return Solid("Desk", Shapes.Combine(
            Shapes.Block(DeskWidth, 0.08f, 0.85f, 0.02f).Moved(0, DeskHeight - 0.04f, 0).Tinted(Palette.Ink),
            Box(casing, DeskWidth - 0.1f, DeskHeight - 0.08f, 0.6f),
            deck.Moved(-0.62f, DeskHeight, 0), deck.Moved(0.62f, DeskHeight, 0),
            Shapes.Block(0.4f, 0.07f, 0.42f, 0.015f).Moved(0, DeskHeight + 0.035f, 0).Tinted(Palette.Slate),
            knobs.Moved(0, DeskHeight, 0.1f), knobs.Moved(0, DeskHeight, 0), knobs.Moved(0, DeskHeight, -0.1f)),
            new(DeskWidth, DeskHeight + 0.1f, 0.85f)).With(Shining("Front",
                Box(Color.White, 0.1f, DeskHeight - 0.3f, 0.03f, x: -DeskWidth / 2 + 0.2f, y: 0.1f, z: -0.31f).Row(12, 0.2f)
                    .Graded(ClubColors.Pink, ClubColors.Amber)));
    }
}
