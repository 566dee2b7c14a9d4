namespace App.GUI;

/// <summary>Marks the image of a button that shows the power in its place.</summary>
public sealed class AbilityPicture : Component
{
    public void Show(Picture? icon)
    {
        if (TryFind(out Image? image))
            image.picture = icon;
    }
}
