namespace App.Minigames;

/// <summary>
/// Sixteen fighters, four rounds. The winners of two neighbouring bouts meet in the next round; the hero always fights the first one.
/// </summary>
sealed class Bracket(BaseFighter hero)
{
    const int Fighters = 16;

    public LeaderBoardItemDefinition[][] Rounds { get; } =
        [Round(Fighters / 2), Round(Fighters / 4), Round(Fighters / 8), Round(Fighters / 16)];

    public void Fill(Func<BaseFighter> opponent)
    {
        foreach (var bout in Rounds[0])
            (bout.FighterA, bout.FighterB) = (bout == Rounds[0][0] ? hero : opponent(), opponent());
        Begin();
    }

    /// <summary>The first round is still to come, and what follows is open.</summary>
    public void Begin()
    {
        foreach (var bout in Rounds[0])
            bout.State = StateOf(bout);
        foreach (var round in Rounds[1..])
            foreach (var bout in round)
                (bout.FighterA, bout.FighterB, bout.State) = (null, null, LeaderBoardState.Unknown);
    }

    public bool Contains(BaseFighter fighter) => Array.Exists(Rounds[0], bout => bout.FighterA == fighter || bout.FighterB == fighter);

    /// <summary>The hero has won his bout of this round; a coin decides the others.</summary>
    public void Settle(int round)
    {
        for (var i = 0; i < Rounds[round].Length; i++)
        {
            var (bout, next) = (Rounds[round][i], Rounds[round + 1][i / 2]);
            bout.State = bout.FighterA == hero || Chance.Value > 0.5f ? LeaderBoardState.WonFighterA : LeaderBoardState.WonFighterB;
            var winner = bout.State == LeaderBoardState.WonFighterA ? bout.FighterA : bout.FighterB;
            if (i % 2 == 0)
                next.FighterA = winner;
            else
                next.FighterB = winner;
            next.State = StateOf(next);
        }
    }

    LeaderBoardState StateOf(LeaderBoardItemDefinition bout) =>
        bout.FighterA == hero ? LeaderBoardState.Highlighted : LeaderBoardState.NotFoughtYet;

    static LeaderBoardItemDefinition[] Round(int bouts) => [.. Enumerable.Range(0, bouts).Select(_ => new LeaderBoardItemDefinition())];
}
