namespace App.Clothing;

/// <summary>
/// Nobody can judge a shirt below a suit: as long as the hero looks for something that an outfit covers, he has none on, and what he then
/// puts on takes its place.
/// </summary>
public sealed class FittingRoom : Component
{
    public ClothesKind[] covered = [ClothesKind.Shirt, ClothesKind.Pants];

    /// <summary>The id of the outfit that leaves everything to be seen.</summary>
    public string noOutfit = "";

    ClothesManager clothes = null!;

    public void LookAt(ClothesKind kind)
    {
        if (covered.Contains(kind))
            clothes.Show(ClothesKind.Outfit, noOutfit);
        else
            Leave();
    }

    /// <summary>He has taken off his outfit only to look at it, and would leave in it.</summary>
    public bool IsUncovered(ClothesKind kind) =>
        covered.Contains(kind) && clothes.GetActiveItem(ClothesKind.Outfit).OrNull() is { IsWeared: false };

    /// <summary>After he has tried to put on what he looks at.</summary>
    public void Keep(ClothesKind kind)
    {
        if (IsUncovered(kind) && clothes.GetActiveItem(kind).OrNull() is { IsWeared: true })
            clothes.TryWearCurrentItem(ClothesKind.Outfit);
    }

    public void Leave() => clothes.RevertItem(ClothesKind.Outfit);

    protected override void OnCreated() => clothes = Find<ClothesManager>()!;
}
