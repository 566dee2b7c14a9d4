namespace App.GUI;

/// <summary>The keys that turn goods in shops leaf through the guide, too.</summary>
public sealed class GuideKeys : Component
{
    public Button back = null!, next = null!;

    protected override void OnFrame()
    {
        if (Input.Pressed("ShopLeft"))
            Clicks.Click(back.Object);
        else if (Input.Pressed("ShopRight"))
            Clicks.Click(next.Object);
    }
}
