/*
 * Builds a row of stars by copying a template under its own object, and remembers the copies so
 * that Hide can destroy them.
 */
namespace App.GUI.Controls;

/// <summary>A row of stars for something well done.</summary>
public sealed class StarsControl : Component
{
    public Image starTemplate = null!;
    public float starWidth = 50, starHeigth = 50;

    /// <summary>As wide as its stars and a little more.</summary>
    public bool isCalculatedWidth = true;
    public float calculatedAddWidth = 20;

    readonly List<Image> stars = [];

    public void Show(int activeStarCount)
    {
        var row = Find<UiRect>()!;
        // Three stars at the default sizes give 20 + 3 * 50 = 170.
        if (isCalculatedWidth)
            row.Size = row.Size with { X = calculatedAddWidth + starWidth * activeStarCount };
        // Adds to the stars already there, so call Hide before showing another count.
        for (var i = 0; i < activeStarCount; i++)
        {
            var star = starTemplate.Instantiate(Object);
            star.Rect.Size = new(starWidth, starHeigth);
            star.Object.Active = true;
            stars.Add(star);
        }
    }

    public void Hide()
    {
        foreach (var star in stars)
            star.Object.Destroy();
        stars.Clear();
    }
}
