namespace Views;

/// <summary>A corner of the yard: flower boxes on a slope, and a door that opens for the cart.</summary>
public sealed class ToolShedView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Put(new(4.5f, 0.45f, 1.5f), yaw: 35),
        Wait(1),
        Picture("bank"),
        Put(new(10, 0.45f, 2.2f), yaw: 55),
        Wait(1),
        Hold(Key.W),
        Film("door", frames: 9, secondsBetween: 0.2f),
        Release(Key.W),
        Wait(0.5f),
        Hold(Key.S),
        Film("closing", frames: 6, secondsBetween: 0.3f),
        Release(Key.S),

        Press(Key.Enter),
        Put(new(13, 0.05f, 6.9f), yaw: 90),
        Face(90),
        Press(Key.W, 0.9f),
        Picture("inside"),
    ];
}
