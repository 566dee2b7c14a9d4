namespace App.GUI.Controls;

/// <summary>One quest in the list of a giver.</summary>
public sealed class QuestItemControl : Component
{
    Button button = null!;
    Label text = null!;
    Image image = null!;
    Color colorBackup;
    bool wasChosen;

    public event Action<QuestItemControl>? Selected;

    /// <summary>Empty for a row that isn't needed.</summary>
    public string QuestID { get; set; } = "";

    public string Text
    {
        get => text.text;
        set => text.text = value;
    }

    /// <summary>Once, before its first use.</summary>
    public void Initialize()
    {
        button = FindBelow<Button>(includeInactive: true)!;
        text = FindBelow<Label>(includeInactive: true)!;
        image = button.Find<Image>()!;
        colorBackup = image.color;
        button.AddClickListener(() => Selected?.Invoke(this));
    }

    /// <summary>As if the player had clicked it.</summary>
    public void Select()
    {
        Selection.Select(button.Object);
        Selected?.Invoke(this);
    }

    /// <summary>Whoever walks down the list with keys reads what he comes to. The mouse may only pass over it.</summary>
    protected override void OnFrame()
    {
        var isChosen = Selection.Current == button.Object;
        if (isChosen && !wasChosen && Input.MouseMovement == Vector2.Zero)
            Selected?.Invoke(this);
        wasChosen = isChosen;
    }

    /// <summary>The quest is under way.</summary>
    public void Mark(bool isMarked) => image.color = isMarked ? UiStyle.Good : colorBackup;
}
