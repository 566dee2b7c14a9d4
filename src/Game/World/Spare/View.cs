/*
 * Turns towards Target anew in each frame, and keeps its rotation while there is none.
 */
namespace App.Showpieces;

/// <summary>Looks at something, whatever happens.</summary>
public sealed class View : Component
{
    public Transform? Target;

    protected override void OnFrame()
    {
        if (Target.Exists())
            Transform.LookAt(Target.Position);
    }
}
