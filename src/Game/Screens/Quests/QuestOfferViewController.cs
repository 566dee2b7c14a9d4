namespace App.GUI;

/// <summary>Lists what a giver offers. Whoever has something to do already is asked whether he gives it up.</summary>
public sealed class QuestOfferViewController : BaseController<QuestOfferView, IQuestProvider>, IConfirmViewContext
{
    [LocalizeID]
    public int dialogBackButtonTextID = 100, dialogConfirmButtonTextID = 6002;

    /// <summary>Said by a giver who has nothing to do.</summary>
    [LocalizeID]
    public int nothingTextID;

    /// <summary>With the name of the quest that would be given up; and what stands below a quest that has been done before.</summary>
    const int ReplaceTextID = 6004, RepeatTextID = 6005;

    readonly List<QuestItemControl> items = new(8);
    QuestItemControl? picked, described;
    Quest? selectedQuest;

    public string Description => string.Format(LocalizationManager.GetLocalizedText(ReplaceTextID), NameOf(context.OrNull()?.ActiveQuest));

    public int ConfirmTextID => dialogConfirmButtonTextID;

    public int RefuseTextID => dialogBackButtonTextID;

    protected override void OnInitialize()
    {
        (view.Accept, view.Abandon, view.Close) = (OnAcceptQuest, OnAbandonQuest, OnClose);
        Take(FindBelow<QuestItemControl>(includeInactive: true)!);
        items[0].Object.Active = false;
    }

    protected override void OnShow(bool resume)
    {
        if (resume || !context.Exists())
            return;
        while (items.Count < context.Offer.Count)
            Take(items[0].Object.Instantiate(items[0].Object.Parent).Find<QuestItemControl>()!);
        Fill(context.Offer);
    }

    /// <summary>What the mouse passes over is read, and taken by Enter, for as long as it lies there.</summary>
    protected override void OnRefresh(bool force)
    {
        var meant = items.Find(static item => item.IsChosen).OrNull() ?? picked;
        if (meant.Exists() && meant != described)
            Describe(meant);
    }

    /// <summary>The answer to whether the running quest may go.</summary>
    public void OnClose(bool accepted)
    {
        if (!accepted)
            return;
        context!.AbandonActiveQuest();
        StartSelected();
    }

    void Take(QuestItemControl item)
    {
        item.Initialize();
        item.Selected += OnItemSelected;
        items.Add(item);
    }

    void Fill(List<Quest> offer)
    {
        (selectedQuest, view.canAccept.Value, view.canAbandon.Value) = (null, false, false);
        picked = described = null;
        for (var i = 0; i < items.Count; i++)
        {
            items[i].QuestID = i < offer.Count ? offer[i].QuestID : "";
            items[i].Object.Active = i < offer.Count;
            if (i < offer.Count)
                items[i].Text = NameOf(offer[i]);
        }
        MarkActive();
        if (offer.Count == 0)
        {
            view.description.Value = LocalizationManager.GetLocalizedText(nothingTextID);
            return;
        }
        var running = offer.IndexOf(context!.ActiveQuest!);
        items[Math.Max(0, running)].Select();
        // Whoever asked once too often wants to go on, not to give up what he has just taken.
        if (running >= 0)
            Selection.Select(view.buttonClose.OrNull()?.Object);
    }

    void MarkActive()
    {
        var active = context!.ActiveQuest.OrNull()?.QuestID;
        foreach (var item in items)
            item.Mark(item.QuestID != "" && item.QuestID == active);
    }

    void OnItemSelected(QuestItemControl item)
    {
        picked = item;
        foreach (var other in items)
            other.ShowPicked(other == item);
        Describe(item);
    }

    void Describe(QuestItemControl item)
    {
        described = item;
        selectedQuest = context!.GetQuest(item.QuestID);
        view.description.Value = LocalizationManager.GetLocalizedText(selectedQuest.OrNull()?.Settings.DescriptionID ?? 0)
            + (selectedQuest.Exists() && context.IsRepeat(selectedQuest)
                ? "\n" + LocalizationManager.GetLocalizedText(RepeatTextID) : "");
        view.canAbandon.Value = selectedQuest.Exists() && selectedQuest == context.ActiveQuest;
        view.canAccept.Value = selectedQuest.Exists() && !view.canAbandon.Value;
    }

    void OnAcceptQuest()
    {
        if (!selectedQuest.Exists())
            return;
        if (context!.ActiveQuest.Exists())
            viewsManager.ShowNestedView(PanelType.ConfirmDialog, this);
        else
            StartSelected();
    }

    void StartSelected()
    {
        viewsManager.ShowLastGameplayView();
        context!.StartQuest(selectedQuest!.QuestID);
    }

    void OnAbandonQuest()
    {
        context!.AbandonActiveQuest();
        (view.canAccept.Value, view.canAbandon.Value) = (true, false);
        MarkActive();
    }

    void OnClose() => viewsManager.ShowLastGameplayView();

    static string NameOf(Quest? quest) => LocalizationManager.GetLocalizedText(quest.OrNull()?.Settings.NameID ?? 0);
}
