namespace App.GUI;

/// <summary>The places beside the hero, and who has them.</summary>
public sealed class DogEquipView : BaseView
{
    public Button? buttonBack;

    readonly List<DogEquipButton> buttons = new(3);

    /// <summary>What stands on each place.</summary>
    public IReadOnlyList<string> Data { get; set; } = [];

    public bool DataChanged { get; set; }

    /// <summary>With the chosen place, from 0; -1 for none.</summary>
    public Action<int>? Select { get; set; }

    public override PanelType GetViewType() => PanelType.DogEquip;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        FindAllBelow(buttons, includeInactive: true);
        foreach (var button in buttons)
            button.Click = chosen => Select?.Invoke(buttons.IndexOf(chosen));
        buttonBack.AddClickListener(() => Select?.Invoke(-1));
    }

    protected override void OnRefresh(bool force)
    {
        for (var i = 0; DataChanged && i < Data.Count; i++)
            buttons[i].Description = Data[i];
        DataChanged = false;
    }
}
