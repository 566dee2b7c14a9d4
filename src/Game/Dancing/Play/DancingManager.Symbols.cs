namespace App.Dancing;

/// <summary>Which symbols set out, and which of them a button hits.</summary>
public sealed partial class DancingManager
{
    /// <summary>The song's own.</summary>
    public float globalSpeedMultiplier = 1, minDelayBetweenSymbols = 1;

    /// <summary>Seconds for the whole way at speed 1. Club Meteor sets its own.</summary>
    public float symbolAppearingSpeed = 3;

    /// <summary>So often can a kind be among the last symbols.</summary>
    public int maxRepeatedSymbolCount = 3;

    /// <summary>The last symbols are one fewer than this.</summary>
    public int symbolsMemoryCount = 5;

    /// <summary>One a kind.</summary>
    public SceneObject[] symbolTemplates = [];

    /// <summary>Beside each other below one parent, from the lowest up.</summary>
    public UiRect SymbolSpawningPoint = null!, SymbolAcceptancePoint = null!, SymbolEndingPoint = null!;

    /// <summary>On their way, the oldest first.</summary>
    internal readonly List<SymbolMover> activeSymbolObjects = [];

    readonly Queue<int> lastSymbolIndexes = new();
    float symbolDelayTimer;

    /// <summary>With each beat of the silent track.</summary>
    public void CreateRandomSymbol()
    {
        if (Time.Now < symbolDelayTimer)
            return;
        var allowed = Enumerable.Range(0, symbolTemplates.Length)
            .Where(index => lastSymbolIndexes.Count(last => last == index) < maxRepeatedSymbolCount).ToArray();
        var index = Chance.Of(allowed);
        var symbol = CacheManager.Instance!.ActivateItem(symbolTemplates[index], Vector3.Zero, Quaternion.Identity, deactivateIn: 0);
        if (!symbol.Exists())
            return;
        symbol.SetParent(SymbolSpawningPoint.Object.Parent, keepWorldPose: false);
        symbol.Find<SymbolMover>()!.Init();
        AddIndexToStack(index);
        symbolDelayTimer = Time.Now + minDelayBetweenSymbols;
    }

    public void AddIndexToStack(int index)
    {
        lastSymbolIndexes.Enqueue(index);
        if (lastSymbolIndexes.Count >= symbolsMemoryCount)
            lastSymbolIndexes.Dequeue();
    }

    /// <summary>Hits the oldest symbol of that kind that can be hit. Another kind costs the one that is farthest.</summary>
    public void PushButton(DancingSymbol kind)
    {
        var near = activeSymbolObjects.FindAll(static symbol => symbol.currentSymbolState != DancingSymbol.None);
        if (near.Count == 0)
            return;
        if (near.Find(symbol => symbol.currentSymbolState == kind).OrNull() is { } hit)
        {
            acceptSoundEffect.Play();
            hit.Success();
            return;
        }
        Log.Info("failure by wrong button");
        near.MaxBy(static symbol => symbol.t)!.Failure();
    }

    public void CleanupSymbols()
    {
        foreach (var symbol in activeSymbolObjects)
            symbol.Cleanup();
        activeSymbolObjects.Clear();
        lastSymbolIndexes.Clear();
        symbolsSuccessMemory.Clear();
        for (var i = 0; i < ResultsRemembered; i++)
            symbolsSuccessMemory.Enqueue(true);
    }
}
