namespace App.GUI.Console;

/// <summary>Shows one of the <see cref="Variables"/>, and a button on either side of it changes it.</summary>
public sealed class ConsoleNumber : Component
{
    /// <summary>Its place among them.</summary>
    public int number;
    public Label words = null!;
    public Button less = null!, more = null!;

    ConsoleVariable Variable => Variables.All[number];

    protected override void OnCreated()
    {
        less.AddClickListener(() => Variable.Change(-1));
        more.AddClickListener(() => Variable.Change(1));
    }

    protected override void OnFrame() => words.text = $"{Variable.Name}\n{Variable.Value:#,0.##}";
}
