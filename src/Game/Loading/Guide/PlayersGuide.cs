namespace App.Core;

/// <summary>The pages that explain the game to its player.</summary>
public sealed class PlayersGuide
{
    public List<Page> pages = [];

    public sealed class Page : IPlayersGuidePage
    {
        public Picture? Image { get; init; }
        public int TitleID { get; init; }
        public int DescriptionID { get; init; }
        public GameTitle[] UnsuportedGames { get; init; } = [];
    }
}
