namespace App.GUI;

/// <summary>One bout on the board.</summary>
public sealed class BaseLeaderboardItem : Component
{
    public Label Fighter1Name = null!, Fighter2Name = null!;

    /// <summary>Around the hero's next bout.</summary>
    public SceneObject GlowingEffect = null!;

    /// <summary>Through the name of whoever has lost.</summary>
    public SceneObject CrossA = null!, CrossB = null!;

    /// <summary>Holds the names, and what is there until somebody has won his way to this bout.</summary>
    public SceneObject Names = null!, Open = null!;

    public void AssignDefinition(LeaderBoardItemDefinition bout)
    {
        GlowingEffect.Active = bout.State == LeaderBoardState.Highlighted;
        CrossA.Active = bout.State == LeaderBoardState.WonFighterB;
        CrossB.Active = bout.State == LeaderBoardState.WonFighterA;
        var isKnown = bout.State != LeaderBoardState.Unknown;
        Names.Active = isKnown;
        Open.Active = !isKnown;
        Fighter1Name.text = isKnown ? bout.FighterA.OrNull()?.Stats.Name ?? "" : "";
        Fighter2Name.text = isKnown ? bout.FighterB.OrNull()?.Stats.Name ?? "" : "";
        // The hero always has the upper place.
        if (bout.FighterA is PlayerFighter)
            Fighter1Name.color = UiStyle.Good;
    }
}
