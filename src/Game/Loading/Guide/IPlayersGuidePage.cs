namespace App.Core;

/// <summary>One page of the players' guide.</summary>
public interface IPlayersGuidePage
{
    Picture? Image { get; }
    int TitleID { get; }
    int DescriptionID { get; }

    /// <summary>Editions that don't show the page.</summary>
    GameTitle[] UnsuportedGames { get; }
}
