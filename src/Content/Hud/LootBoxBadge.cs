/*
 * Shows on a small sign how many loot boxes are owned, and hides the sign when there are none.
 * Build makes the pulsing sign; Show fills it from the save record, once at the first frame and
 * again with each save.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>How many loot boxes the player has yet to open, in the colour of the best one.</summary>
sealed class LootBoxBadge : Component
{
    const float Size = 30;

    public Image face = null!;
    public Label count = null!;
    public RarityTextColors colors = null!;

    public static SceneObject Build()
    {
        var face = new Image { picture = UiStyle.TouchPanel, catchesPointer = false };
        var count = new Label { fontSize = UiStyle.BodySize, weight = FontWeight.Hero, color = UiStyle.Ink, wraps = false };
        var badge = Piece("Loot boxes", new UiRect(), face,
            new UiPanelAnimation { loop = new() { Scale = 1.15f, Seconds = 1.4f } },
            new LootBoxBadge { face = face, count = count, colors = Resources.Load<RarityTextColors>("Settings/RarityColors")! });
        badge.Children.Add(Piece("Count", new UiRect(), count).Filling());
        return badge.Sized(Size, Size);
    }

    protected override void OnFirstFrame()
    {
        LootSystemManager.Instance.LootSystemSaveEntity.OnSave += _ => Show();
        Show();
    }

    /// <summary>
    /// A top box of null means that nothing is left to open: the badge goes dark before a rarity is
    /// read. The save event, not a frame update, calls this again, so a hidden badge can come back.
    /// </summary>
    void Show()
    {
        var owned = LootSystemManager.Instance.LootSystemSaveEntity.Record.ownedLootBoxesSaveData;
        var best = owned.GetTopBox();
        Object.Active = best is not null;
        if (best is null)
            return;
        count.text = owned.boxes.Count.ToString();
        face.color = colors.GetRarityColor(best.rarityType);
    }
}
