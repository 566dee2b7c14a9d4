/*
 * Puts together a police outfit from shared garments and a shirt of its own, which layers belt,
 * tie and badge over Tops.Shirt by rising thickness. Police makes new pieces at each access.
 */
namespace Content.People;

/// <summary>Clothes by which a job is known from afar.</summary>
static class Uniforms
{
    public static Piece[] Police =>
        [Extras.PeakedCap(Palette.Slate, Palette.Gold), PoliceShirt(Palette.Haze, Palette.Ink), Bottoms.Trousers(Palette.Slate),
            Shoes.Boots(Palette.Ink)];

    static Piece PoliceShirt(Color color, Color trim) =>
        new("Police shirt", Skin.Torso | Skin.Shoulders | Skin.UpperArms, (into, body) =>
    {
        Tops.Shirt(into, body, color, 0.26f, 0.014f);
        Tops.Stand(into, color.Darker(0.1f), 1.45f, 0.036f, 0.012f);
        into.Tube(Chain.Trunk, trim, body.Trunk.Cut(0.935f, 0.985f, 0.024f))
            .Panel(body, trim, 0.018f, (1.12f, -0.024f, 0.024f), (1.45f, -0.012f, 0.012f))
            .Panel(body, Palette.Gold, 0.027f, (1.3f, 0.07f, 0.085f), (1.34f, 0.06f, 0.095f));
        // At 0.12 high this is below the coarse limit of 0.13, so it vanishes from afar, as do the
        // collar, belt and panels.
        into.Pieces(HumanBone.Hips, Shapes.Block(0.05f, 0.12f, 0.07f, 0.015f).Moved(-0.2f * body.Hips, -0.03f, 0).Tinted(trim));
    });
}
