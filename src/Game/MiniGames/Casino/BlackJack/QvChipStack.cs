using App.Minigames.CasinoMiniGames;

namespace BlackJackMiniGame;

/// <summary>Shows a bet, or the part that doubling has added to it, as a pile of chips.</summary>
public sealed class QvChipStack : Component
{
    /// <summary>Metres from chip to chip.</summary>
    const float ChipHeight = 0.03f;

    public QvPlayer player = null!;

    /// <summary>The lowest chip, and the pattern of all others.</summary>
    public SceneObject starterChip = null!;

    public bool IsDoubleDownStack, isSplitBetStack;

    readonly List<SceneObject> chipStack = [];
    QvChipManager manager = null!;
    int shown;

    /// <summary>Belongs to the player when the game is over.</summary>
    public bool isWinningStack { get; set; }

    public void UpdateChips()
    {
        var before = shown;
        ResetChips();
        RefreshPlayerChips(RefreshCoinAmounts());
        if (shown > before)
            FallingChip.Drop(chipStack[^1]);
    }

    public void ResetChips()
    {
        foreach (var chip in chipStack)
        {
            QvTableResetManager.RemoveChip(chip);
            chip.Destroy();
        }
        chipStack.Clear();
        shown = 0;
    }

    public bool ContainsChip(SceneObject chip) => chipStack.Contains(chip);

    protected override void OnCreated()
    {
        manager = Find<QvChipManager>()!;
        starterChip.Active = false;
    }

    /// <summary>The names of the chips that make up the bet, the biggest first.</summary>
    List<string> RefreshCoinAmounts()
    {
        var (bet, hand) = isSplitBetStack ? (player.splitBet, player.splitHand)
            : (isWinningStack ? player.HandBet : player.currentBet, player.standardHand);
        var amount = hand.doubleDown ? bet / 2 : IsDoubleDownStack ? 0 : bet;
        // An insurance brings back the bet that the hand has lost.
        if (isWinningStack && hand.HasWon)
            amount = amount.TimesSaturated(2);
        shown = amount;
        return ChipPile.Of(amount);
    }

    void RefreshPlayerChips(List<string> chipList)
    {
        var place = starterChip.Transform;
        for (var i = 0; i < chipList.Count; i++)
        {
            var chip = starterChip.Copy();
            chip.Active = true;
            chip.Find<MeshRenderer>()!.material = manager.GetMaterial(chipList[i])!;
            starterChip.Parent!.Children.Add(chip);
            chip.Transform.SetPose(place.Position + Vector3.UnitY * (ChipHeight * i), place.Rotation);
            QvTableResetManager.AddChip(chip);
            chipStack.Add(chip);
        }
    }
}
