namespace App.GUI;

/// <summary>One bout on the board.</summary>
public sealed class BaseLeaderboardItem : Component
{
    static readonly Color hero = new(0.2f, 1, 0);

    public Label Fighter1Name = null!, Fighter2Name = null!;

    /// <summary>Around the hero's next bout.</summary>
    public SceneObject GlowingEffect = null!;

    /// <summary>Through the name of whoever has lost.</summary>
    public SceneObject CrossA = null!, CrossB = null!;

    public void AssignDefinition(LeaderBoardItemDefinition bout)
    {
        GlowingEffect.Active = bout.State == LeaderBoardState.Highlighted;
        CrossA.Active = bout.State == LeaderBoardState.WonFighterB;
        CrossB.Active = bout.State == LeaderBoardState.WonFighterA;
        var isKnown = bout.State != LeaderBoardState.Unknown;
        Fighter1Name.text = isKnown ? bout.FighterA.OrNull()?.Stats.Name ?? "" : "";
        Fighter2Name.text = isKnown ? bout.FighterB.OrNull()?.Stats.Name ?? "" : "";
        // The hero always has the upper place.
        if (bout.FighterA is PlayerFighter)
            Fighter1Name.color = hero;
    }
}
