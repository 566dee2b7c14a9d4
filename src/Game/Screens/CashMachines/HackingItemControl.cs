/*
 * Shows one picture on a button and reports clicks on it to its owner, passing itself along.
 * Initialize must run before a picture is set, as it finds the button and the images that the rest
 * relies on.
 */
namespace App.GUI;

/// <summary>A symbol of the hacking puzzle.</summary>
public sealed class HackingItemControl : Component
{
    Button button = null!;
    Image image = null!, imageBG = null!;

    public Action<HackingItemControl>? Click { get; set; }

    public Picture? Sprite
    {
        get => image.picture;
        set => SetSprite(value);
    }

    /// <param name="isReadOnly">Only to look at.</param>
    public void Initialize(bool isReadOnly)
    {
        button = FindBelow<Button>(includeInactive: true)!;
        image = button.Transform.FindComponentDeep<Image>("Image")!;
        imageBG = button.Transform.FindComponentDeep<Image>("BG")!;
        Transform.LocalScale = Vector3.One;
        // The listener is still added below, but with the button and the background disabled only
        // the picture is left.
        if (isReadOnly)
            button.Enabled = imageBG.Enabled = false;
        button.AddClickListener(OnButtonClicked);
    }

    public void SetSprite(Picture? sprite)
    {
        image.picture = sprite;
        // Without a picture the image is switched off, while the control itself stays active.
        image.Enabled = sprite is not null;
    }

    void OnButtonClicked() => Click?.Invoke(this);
}
