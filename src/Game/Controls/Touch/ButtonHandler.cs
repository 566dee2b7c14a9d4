namespace App.GUI.InputHandling;

/// <summary>All on-screen buttons of one name, as one button: it is down while any of them is.</summary>
public sealed class ButtonHandler : IButton
{
    readonly List<IButton> buttons = [];

    public bool IsShown => buttons.Count > 0;

    public void AddButton(IButton button)
    {
        if (!buttons.Contains(button))
            buttons.Add(button);
    }

    public void RemoveButton(IButton button) => buttons.Remove(button);

    public bool Pressed()
    {
        foreach (var button in buttons)
            if (button.Pressed())
                return true;
        return false;
    }

    /// <summary>A second finger is no new press while another one still holds or just let go.</summary>
    public bool PressedDown()
    {
        var anyDown = false;
        foreach (var button in buttons)
            if (button.PressedDown())
                anyDown = true;
            else if (button.Pressed() || button.PressedUp())
                return false;
        return anyDown;
    }

    public bool PressedUp()
    {
        var anyUp = false;
        foreach (var button in buttons)
            if (button.PressedUp())
                anyUp = true;
            else if (button.Pressed())
                return false;
        return anyUp;
    }
}
