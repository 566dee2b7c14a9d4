/*
 * Draws the graphics options from bound variables and hands the player's changes to delegates.
 * OptionsViewController fills variables such as qualityLevel from the saved settings and sets the
 * delegates. OnInitialize reads the original colours before it binds anything, because ShowLevel
 * and ShowCloud, which run through the bindings, paint over them and need them again later.
 */
namespace App.GUI;

/// <summary>How much the computer shall draw.</summary>
public sealed class OptionsView : BaseView
{
    /// <summary>0 to 3.</summary>
    public readonly IntVar qualityLevel = new();
    /// <summary>
    /// Holds this text until the controller's OnShow replaces it.
    /// </summary>
    public readonly StringVar message = new("~Message~");
    public readonly BoolVar isShadowsCheckBoxAvailable = new(), isShadowsEnabled = new();
    public readonly BoolVar isImageEffecsCheckBoxAvailable = new(), isImageEffecsEnabled = new();
    public readonly BoolVar isCloudEnabled = new(), isCloudAvailable = new(), isCloudInteractable = new();

    /// <summary>One a level.</summary>
    public Image?[] qualityButtons = new Image?[4];
    public Toggle toggleCloud = null!, toggleShadows = null!, toggleImageEffecs = null!;
    public Label messageText = null!;
    public Button? buttonMusicSettings;

    /// <summary>What only some editions have.</summary>
    public SceneObject? otherSettings;
    public bool isInMenu;
    public Color highlightedColor = Color.White, cloudDisabledColor = Color.White;

    readonly List<Image> cloudImages = [];
    Label? cloudText;
    Color defaultColor = Color.White, cloudEnabledColor = Color.White;

    public Action<bool>? ToggleCloudValueChanged { get; set; }

    public Action<bool>? ToggleShadowsValueChanged { get; set; }

    public Action<bool>? ToggleImageEffecsValueChanged { get; set; }

    public Action? MusicSettings { get; set; }

    public override PanelType GetViewType() => PanelType.Options;

    /// <summary>
    /// Over the menu life goes on. Over a game that was paused it must not, and that game is still the one to go back to.
    /// </summary>
    public override bool IsGameplayView() => isInMenu;

    protected override void OnInitialize()
    {
        // The first button's colour stands for the unselected look of them all. An empty array or
        // a missing first button gives white.
        defaultColor = qualityButtons.Length > 0 ? qualityButtons[0].OrNull()?.color ?? Color.White : Color.White;
        toggleCloud.FindAllBelow(cloudImages, includeInactive: true);
        cloudText = toggleCloud.FindBelow<Label>(includeInactive: true);
        cloudEnabledColor = cloudText.OrNull()?.color ?? Color.White;

        Bind(qualityLevel, ShowLevel);
        Bind(messageText, message);
        Bind(otherSettings, isCloudAvailable);
        Bind(toggleCloud, isCloudEnabled, () => ToggleCloudValueChanged);
        Bind(isCloudInteractable, ShowCloud);
        // Bound to the parent, so the variable governs whatever else hangs there too, not the
        // toggle alone.
        Bind(toggleShadows.Object.Parent, isShadowsCheckBoxAvailable);
        Bind(toggleShadows, isShadowsEnabled, () => ToggleShadowsValueChanged);
        Bind(toggleImageEffecs.Object.Parent, isImageEffecsCheckBoxAvailable);
        Bind(toggleImageEffecs, isImageEffecsEnabled, () => ToggleImageEffecsValueChanged);
        Bind(buttonMusicSettings, () => MusicSettings);
    }

    protected override void OnShow(bool resume) => shared.optionsView.Active = true;

    protected override void OnHide(bool suspend) => shared.optionsView.Active = false;

    void ShowLevel(int level)
    {
        // The index is the level, so level 2 highlights the third button. Missing buttons are
        // skipped without shifting the others, and a level outside the array highlights none.
        for (var i = 0; i < qualityButtons.Length; i++)
            if (qualityButtons[i].OrNull() is { } button)
                button.color = i == level ? highlightedColor : defaultColor;
    }

    /// <summary>
    /// Images and label share one colour, the label's own when the toggle is usable, so the images
    /// don't keep a tint of their own.
    /// </summary>
    void ShowCloud(bool isInteractable)
    {
        var color = isInteractable ? cloudEnabledColor : cloudDisabledColor;
        foreach (var image in cloudImages)
            image.color = color;
        if (cloudText.Exists())
            cloudText.color = color;
        toggleCloud.interactable = isInteractable;
    }
}
