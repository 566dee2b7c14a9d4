namespace App.GUI;

/// <summary>The arrows of the keyboard leaf through the guide.</summary>
public sealed class GuideKeys : Component
{
    public Button back = null!, next = null!;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Left))
            Clicks.Click(back.Object);
        else if (Input.Pressed(Key.Right))
            Clicks.Click(next.Object);
    }
}
