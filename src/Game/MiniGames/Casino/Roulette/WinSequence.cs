namespace RouletteGame;

/// <summary>Tells the number, what it has brought, and the numbers before it.</summary>
public sealed class WinSequence : Component
{
    /// <summary>As on every table.</summary>
    public static readonly int[] UsualReds = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];

    const float SecondsToRead = 3;

    /// <summary>From the latest number down. They go on together, so that each spin has a row.</summary>
    public Label[] redHistoryGrid = [], blackHistoryGrid = [];
    public SceneObject winPanel = null!;
    public Label winText = null!, resultText = null!;

    /// <summary>All that one bets with.</summary>
    public SceneObject buttons = null!;

    public int[] redNumbers = UsualReds;

    public void ShowResult(int result, int totalWin)
    {
        CameraManager.instance.Bet();
        if (totalWin > 0)
        {
            AudioManager.instance.Play("win", 1);
            winPanel.Active = true;
            winText.text = totalWin.ToString("N0");
        }
        var (number, isRed) = (result < 0 ? "00" : $"{result}", redNumbers.Contains(result));
        (resultText.text, resultText.color) = (number, isRed ? UiStyle.Danger : result <= 0 ? UiStyle.Good : UiStyle.Text);
        AddHistoryRecord(redHistoryGrid, isRed ? number : "");
        AddHistoryRecord(blackHistoryGrid, isRed ? "" : number);
        Invoke(EnableBets, SecondsToRead);
    }

    public void EnableBets()
    {
        winPanel.Active = false;
        buttons.Active = true;
        ResultManager.Instance.EnableBets();
    }

    static void AddHistoryRecord(Label[] grid, string text)
    {
        for (var i = grid.Length - 1; i > 0; i--)
            grid[i].text = grid[i - 1].text;
        grid[0].text = text;
    }
}
