namespace App.Clothing;

/// <summary>Dresses a person anew each time he appears.</summary>
public sealed class RandomizedClothesManager : ClothesManagerBase<ClothesItem>
{
    public SkinnedMeshRenderer? skinRenderer;
    public SkinnedMeshRenderer[] extraRnderers = [];

    /// <summary>Nobody goes out without these; of the others every second person wears one.</summary>
    public ClothesKind[] necessaryKinds = [ClothesKind.Face, ClothesKind.Shirt, ClothesKind.Pants];

    public void Randomize() => RandomizeClothes();

    /// <summary>So that nobody waits for a tailor while the game runs; for people who are not in the scene yet.</summary>
    public void Prepare()
    {
        // What can be hidden at a time: each way to dress in the kinds so far, with each choice of the next one.
        HashSet<int> covers = [0];
        foreach (var kind in FindAllBelow<ClothesItem>(includeInactive: true).GroupBy(static item => item.kind))
        {
            var choices = kind.Select(static item => item.FindAll<Garment>()
                .Aggregate(0, static (hidden, garment) => hidden | garment.pattern.Hides)).ToHashSet();
            if (!necessaryKinds.Contains(kind.Key))
                choices.Add(0);
            covers = [.. covers.SelectMany(cover => choices.Select(choice => cover | choice))];
        }
        Find<Tailor>()!.Prepare(covers);
    }

    protected override void OnCreated()
    {
        Initialize();
        Refresh();
    }

    protected override void OnEnabled() => RandomizeClothes();

    protected override void Refresh()
    {
        LoadClothes();
        RandomizeClothes();
    }

    protected override IEnumerable<ClothesItem> GetClothesItems() => FindAllBelow<ClothesItem>(includeInactive: true);

    protected override void SetActiveClothesItem(ClothesItem item, bool isActive)
    {
        item.SetActive(isActive, skinRenderer);
        foreach (var renderer in extraRnderers)
            item.SetActive(isActive, renderer);
    }

    protected override void ExecuteRevertItem(ClothesKind kind, List<ClothesItem> items)
    {
        foreach (var item in items)
            SetActiveClothesItem(item, item.IsWeared);
    }

    protected override void CheckClothes() { }

    void RandomizeClothes()
    {
        foreach (var (kind, items) in clothes)
        {
            var chosen = Chance.Range(0, items.Count);
            var isFilled = necessaryKinds.Contains(kind) || Chance.Value > 0.5f;
            for (var i = 0; i < items.Count; i++)
                SetActiveClothesItem(items[i], isFilled && i == chosen);
        }
    }
}
