/*
 * Counts how many breakables under a container the hero smashes, and finishes at the wanted
 * number. Activation gathers and subscribes to them; each break drops its item from the list and
 * tests the count.
 */
namespace App.Quests;

/// <summary>Break so many of the things in one place.</summary>
public sealed class ObjectiveDestroyBreakableItems : GameplayObjective
{
    public SceneObject? targetsContainer;
    public int amount;

    readonly List<BreakableItem> items = new(128);
    int counter, wanted;

    /// <summary>No more than there are left from earlier tries.</summary>
    protected override void OnActivated()
    {
        targetsContainer.OrNull()?.FindAllBelow(items);
        foreach (var item in items)
            item.Broken += OnBroken;
        // With 5 asked for and 3 found, 3 will do; with none found, wanted is 0 and the step
        // finishes at once.
        wanted = Math.Min(amount, items.Count);
        ShowCount(counter, wanted);
        FinishWhenDone();
    }

    protected override void OnDeactivated() => Forget();

    protected override void OnReset()
    {
        counter = 0;
        Forget();
        items.Clear();
    }

    protected override bool OnValidate() => base.OnValidate() && targetsContainer.Exists();

    void OnBroken(BreakableItem item)
    {
        counter++;
        item.Broken -= OnBroken;
        items.Remove(item);
        ShowCount(counter, wanted);
        FinishWhenDone();
    }

    void FinishWhenDone()
    {
        if (counter >= wanted)
            Finish();
    }

    void Forget()
    {
        // Items destroyed meanwhile are skipped; the count stays, since OnReset alone clears it.
        foreach (var item in items)
            if (item.Exists())
                item.Broken -= OnBroken;
    }
}
