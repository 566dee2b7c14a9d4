namespace App.GUI.Controls;

/// <summary>The marker over one character.</summary>
public class HUDRadarItem : Component
{
    CanvasGroup? canvasGroup;

    /// <summary>None while the marker waits for its next use.</summary>
    public IHUDRadarItem? Owner { get; set; }

    /// <summary>What it was copied from.</summary>
    public HUDRadarItem? Template { get; private set; }

    /// <summary>Always 1 without a canvas group.</summary>
    public float Alpha
    {
        get => canvasGroup.OrNull()?.alpha ?? 1;
        set
        {
            if (canvasGroup.Exists())
                canvasGroup.alpha = value;
        }
    }

    public void Initialize(HUDRadarItem template)
    {
        Template = template;
        canvasGroup = Find<CanvasGroup>();
        OnInitialize();
    }

    public void Show()
    {
        Object.Active = true;
        OnShow();
    }

    public void Hide()
    {
        Object.Active = false;
        OnHide();
    }

    /// <summary>The angle lies between the camera's view and the way to the owner, seen from above.</summary>
    public void UpdateControl(float deltaTime, float angle) => OnUpdate(deltaTime, angle);

    protected virtual void OnInitialize() { }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    protected virtual void OnUpdate(float deltaTime, float angle) { }
}
