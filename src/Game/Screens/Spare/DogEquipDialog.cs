namespace App.GUI;

using DogSlot = DogManager.DogSlot;

/// <summary>The places for dogs as a panel of a scene, for whoever opens it himself.</summary>
public sealed class DogEquipDialog : Component
{
    public Button? buttonBack;

    readonly List<DogEquipButton> buttons = new(3);
    Action<DogSlot>? result;

    /// <param name="result">Is told the chosen place, or none.</param>
    public void Initialize(Action<DogSlot> result)
    {
        if (this.result is not null)
            return;
        this.result = result;
        FindAllBelow(buttons, includeInactive: true);
        foreach (var button in buttons)
            button.Click = chosen => result((DogSlot)(buttons.IndexOf(chosen) + 1));
        buttonBack.AddClickListener(() => result(DogSlot.None));
        Object.Active = false;
    }

    public void Show() => Object.Active = true;
}
