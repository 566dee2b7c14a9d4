namespace App.GUI;

/// <summary>The rank in the fight club, and what is missing for the next one: rank r takes r times r wins.</summary>
public sealed class FightingRankSnippet : BaseSnippet
{
    public int RankTextID = 19238, WinsTextId = 19239;
    public Label rankText = null!, wins = null!;
    public Image? rankImage;
    public Picture[] rankSprites = [];

    SaveEntities saveEntities = null!;
    int shownWins = -1;

    protected override void OnInitialize()
    {
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true)!;
        ServiceLocator.SubscribeMessage(MessageID.PrisonFightClub.RefreshRank, this, ShowRank);
        ShowRank();
    }

    protected override void OnRefresh(bool force) => ShowRank();

    void ShowRank()
    {
        var won = saveEntities.PrisonFightMinigameSaveEntity.wins;
        if (won == shownWins)
            return;
        shownWins = won;
        var top = rankSprites.Length - 1;
        var rank = (int)Math.Clamp(MathF.Sqrt(won), 0, top);
        // The best are above the scale: of seven pictures, the last one stands beside 7/6.
        rankText.text = $"{LocalizationManager.GetLocalizedText(RankTextID)}: {rank + 1}/{top}";
        wins.text = $"{LocalizationManager.GetLocalizedText(WinsTextId)}: {won}" + (rank < top ? $"/{(rank + 1) * (rank + 1)}" : "");
        if (rankImage.Exists())
            rankImage.picture = rankSprites[rank];
    }
}
