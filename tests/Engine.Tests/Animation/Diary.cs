namespace Engine.Tests.Animation;

/// <summary>Writes down the clip events and state changes of the animator beside it.</summary>
sealed class Diary : Component
{
    public List<string> Lines { get; } = [];

    public string Text => string.Join(" ", Lines);

    void OnNumber(int number) => Lines.Add($"number{number}");

    void OnShare(float share) => Lines.Add($"share{share}");

    void OnWord(string word) => Lines.Add(word);

    void OnPlain() => Lines.Add("plain");

    void OnStep(int foot) => Lines.Add($"step{foot}");
}
