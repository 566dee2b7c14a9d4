namespace App.GUI;

/// <summary>Whoever has pages of his own to show in the players' guide.</summary>
public interface IPlayersGuideContext
{
    List<IPlayersGuidePage> Pages { get; }

    /// <summary>A guide to one place only; the main guide is still to be read.</summary>
    bool IsMinorGuide { get; }
}
