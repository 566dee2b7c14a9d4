namespace Content.City.Props.Grounds;

/// <summary>Stays upright however its parent turns.</summary>
sealed class Hanging : Component
{
    protected override void OnLateFrame() => Transform.Rotation = Quaternion.Identity;
}
