namespace Content.Yard;

/// <summary>Remembers how the bodies below it were stacked and puts them back at the press of a key.</summary>
sealed class BoxPile : Component
{
    public Key key = Key.R;

    readonly List<(Body Box, Vector3 Position, Quaternion Rotation)> places = [];

    protected override void OnCreated()
    {
        foreach (var box in FindAllBelow<Body>())
            places.Add((box, box.Transform.Position, box.Transform.Rotation));
    }

    protected override void OnFrame()
    {
        if (!Input.Pressed(key))
            return;
        foreach (var (box, position, rotation) in places)
        {
            box.Transform.SetPose(position, rotation);
            box.Velocity = box.AngularVelocity = Vector3.Zero;
        }
    }
}
