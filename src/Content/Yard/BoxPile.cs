using Hero.Respawning.Snap;

namespace Content.Yard;

/// <summary>Remembers how the bodies below it were stacked and puts them back at the press of a key.</summary>
sealed class BoxPile : Component
{
    public const string Stacked = "Stacked";

    public Key key = Key.R;

    GroupSnapperScript snapper = null!;

    protected override void OnCreated()
    {
        snapper = Find<GroupSnapperScript>()!;
        snapper.SnapToIndex(Array.IndexOf(snapper.snapData.snapNames, Stacked));
    }

    protected override void OnFrame()
    {
        if (!Input.Pressed(key))
            return;
        snapper.ApplySnap(Stacked);
        foreach (var box in FindAllBelow<Body>())
            box.Velocity = box.AngularVelocity = Vector3.Zero;
    }
}
