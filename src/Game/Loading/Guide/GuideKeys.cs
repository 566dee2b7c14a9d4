namespace App.Core;

/// <summary>The arrows of the keyboard leaf through the guide.</summary>
public sealed class GuideKeys : Component
{
    public Button back = null!, next = null!;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Left))
            back.Clicked.Raise();
        else if (Input.Pressed(Key.Right))
            next.Clicked.Raise();
    }
}
