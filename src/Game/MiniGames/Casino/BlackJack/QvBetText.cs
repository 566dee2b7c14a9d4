/*
 * Polls the bet on each frame, so no change of it has to be announced; 0 leaves the label blank.
 */
namespace BlackJackMiniGame;

/// <summary>The number beside a pile of chips.</summary>
public abstract class QvBetText : Component
{
    public QvPlayer player = null!;

    protected abstract int Bet { get; }

    protected override void OnFrame() => Find<Label>()!.text = Bet == 0 ? "" : Bet.ToString();
}

public sealed class QvTotalBetText : QvBetText
{
    /// <summary>
    /// Insured chips are counted too.
    /// </summary>
    protected override int Bet => player.currentBet;
}

public sealed class QvSplitBetText : QvBetText
{
    protected override int Bet => player.splitBet;
}
