using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Marlow: a quiet car for everybody.</summary>
static class Saloon
{
    public static readonly CarShape Shape = new();

    public static readonly Mesh Wheel = WheelModel.Road(Shape.WheelRadius, 0.2f, 7, Palette.Steel);

    public static readonly Handling Handling = new();

    [Template("Vehicles/saloon")]
    static SceneObject Build() => CarBuilder.Build(new("saloon", Shape, Handling, Wheel,
        Paintwork.Of(Palette.Blue.Darker(0.3f), Palette.Chalk, Palette.Slate, Palette.Brick, Palette.Pine.Darker(0.1f), Palette.Steel)));
}
