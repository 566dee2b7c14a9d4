/*
 * Rebuilds both rows of fighter cards whenever the screen is shown, from the teams the fight
 * manager holds at that moment. Each side has its own template, parent and list of cards, and
 * ShowTeam serves both by clearing the list and filling it anew. The lists are kept between
 * showings so that TurnOffCameras can reach the cards when the fight begins. The betting tabs
 * appear just for a fight whose source is a bet.
 */
namespace App.GUI;

/// <summary>Shows who is going to fight whom.</summary>
public sealed class PrisonFightPreFightView : PrisonFightPanel
{
    /// <summary>Of a card on which a fighter fills the picture. Several share the room.</summary>
    const float CardWidth = 266, Gap = UiStyle.Small;

    public Transform LeftFightersParent = null!, RightFightersParent = null!;
    public Button? fightButton, backButton;

    /// <summary>On whom to bet, and how much.</summary>
    public TabsParent bettingTabs = null!;

    /// <summary>What the cards of each side are copied from.</summary>
    public SceneObject leftCard = null!, rightCard = null!;

    readonly List<PrisonFightFighterSubView> leftFighterFrames = [], rightFighterFrames = [];

    public override PanelType GetViewType() => PanelType.PrisonFightPreFight;

    public void TurnOffCameras()
    {
        foreach (var card in leftFighterFrames.Concat(rightFighterFrames))
            card.TurnOffCamera();
    }

    protected override void OnShow(bool resume)
    {
        base.OnShow(resume);
        var fightManager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        ShowTeam(fightManager.LeftSideFighters, leftFighterFrames, leftCard, LeftFightersParent);
        ShowTeam(fightManager.RightSideFighters, rightFighterFrames, rightCard, RightFightersParent);
        bettingTabs.Object.Active = fightManager.CurrentFightSource == FightSource.Bet;
    }

    static void ShowTeam(
        IReadOnlyList<BaseFighter> fighters, List<PrisonFightFighterSubView> cards, SceneObject template, Transform parent)
    {
        foreach (var card in cards)
        {
            card.CleanUp();
            card.Object.Destroy();
        }
        // Without this, TurnOffCameras and the next showing would reach for cards that are already
        // destroyed.
        cards.Clear();
        // Cards and the gaps between them fill the parent exactly: with a gap of 10 and a parent
        // 590 wide, three fighters get (590 + 10) / 3 - 10 = 190 each. A lone fighter would get
        // 590 and is held to CardWidth below. Math.Max keeps an empty team from dividing by zero.
        var room = (parent.Find<UiRect>()!.Size.X + Gap) / Math.Max(1, fighters.Count) - Gap;
        foreach (var fighter in fighters)
        {
            var card = template.Copy();
            parent.Object.Children.Add(card);
            card.Active = true;
            card.Find<LayoutItem>()!.width = Math.Min(CardWidth, room);
            cards.Add(card.Find<PrisonFightFighterSubView>()!);
            cards[^1].Initialize(fighter);
        }
    }
}
