namespace App.GUI.Controls.Buttons;

/// <summary>A button that shows one of two pictures in turn: that for chosen and that for disabled of its set.</summary>
public sealed class ButtonChangeSpriteByState : Button
{
    public bool IsSelected { get; private set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        IsSelected = !IsSelected;
        base.OnPointerDown(pointer);
        ShowState(State, atOnce: true);
    }

    protected override void ShowState(ControlState state, bool atOnce)
    {
        if (target is Image image)
            image.picture = IsSelected ? pictures?.Selected : pictures?.Disabled;
    }
}
