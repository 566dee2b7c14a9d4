/*
 * Chooses the colours by comparing the feast with three of the calendar's; any other gets the
 * orange set. Winter alone is snowy. GiftTree also wraps the presents in the colours of the balls.
 */
namespace Content.Festivals;

/// <summary>What hangs in the gift tree.</summary>
sealed record TreeDress(Color[] Balls, Color Star, bool IsSnowy = false)
{
    public static TreeDress For(Feast feast) =>
        feast == FeastCalendar.Winter ? new([Palette.Red, Palette.Gold, Palette.Chalk, Palette.Blue], Palette.Gold, IsSnowy: true)
        : feast == FeastCalendar.Spring ? new([Palette.Rose, Palette.Lilac, Palette.Butter, Palette.Chalk], Palette.Rose)
        : feast == FeastCalendar.Midsummer ? new([Palette.Yellow, Palette.Teal, Palette.Orange, Palette.Blue], Palette.Yellow)
        : new([Palette.Orange, Palette.Terracotta, Palette.Gold, Palette.Violet], Palette.Orange);
}
