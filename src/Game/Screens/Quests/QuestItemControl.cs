namespace App.GUI.Controls;

/// <summary>One quest in the list of a giver.</summary>
public sealed class QuestItemControl : Component
{
    /// <summary>Seconds for which the mouse lies still on what the player means.</summary>
    const float Rest = 0.25f;

    Button button = null!;
    Label text = null!;
    Image image = null!;
    Color colorBackup, textColor;
    float mouseMoved = float.MinValue;
    bool isMeant;

    public event Action<QuestItemControl>? Selected;

    /// <summary>Empty for a row that isn't needed.</summary>
    public string QuestID { get; set; } = "";

    public string Text
    {
        get => text.text;
        set => text.text = value;
    }

    /// <summary>By keys or by the mouse that lies on it.</summary>
    public bool IsChosen => Object.Active && Selection.Current == button.Object;

    /// <summary>Once, before its first use.</summary>
    public void Initialize()
    {
        button = FindBelow<Button>(includeInactive: true)!;
        text = FindBelow<Label>(includeInactive: true)!;
        image = button.Find<Image>()!;
        (colorBackup, textColor) = (image.color, text.color);
        button.AddClickListener(() => Selected?.Invoke(this));
    }

    /// <summary>As if the player had clicked it.</summary>
    public void Select()
    {
        Selection.Select(button.Object);
        Selected?.Invoke(this);
    }

    /// <summary>Whoever comes to it by keys means it, and whoever rests on it with the mouse, which may only pass on its way.</summary>
    protected override void OnFrame()
    {
        if (Input.MouseMovement != Vector2.Zero)
            mouseMoved = Time.RealNow;
        var isRested = Time.RealNow > mouseMoved + Rest;
        if (IsChosen && !isMeant && isRested)
            Selected?.Invoke(this);
        isMeant = IsChosen && (isMeant || isRested);
    }

    /// <summary>It is the one that the answers are about, wherever the mouse goes.</summary>
    public void ShowPicked(bool isPicked) => text.color = isPicked ? UiStyle.Primary : textColor;

    /// <summary>The quest is under way. Its name is read on dark green, also in yellow.</summary>
    public void Mark(bool isMarked) => image.color = isMarked ? UiStyle.Good * 0.5f : colorBackup;
}
