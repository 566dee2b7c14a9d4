namespace App.GUI;

/// <summary>Shows what only fingers need once there are some; a mouse is none. It works all the same.</summary>
public sealed class ShownToFingers : Component
{
    CanvasGroup group = null!;

    protected override void OnCreated()
    {
        group = Object.AddUniqueComponent<CanvasGroup>();
        group.alpha = 0;
    }

    protected override void OnFrame()
    {
        foreach (var touch in Input.Touches)
            if (touch.Id != Engine.Inputs.Touch.Mouse)
            {
                group.alpha = 1;
                Enabled = false;
            }
    }
}
