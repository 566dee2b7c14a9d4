/*
 * Lays out the shop row of the vault from the catalogue's list of boxes for sale. For each entry
 * Build makes a camera place, a box, a stand and the mirror images of both under the floor, and
 * adds them to one row. The rarity of the entry picks the colour of the rings, the beam and the
 * lamp through LootBoxes.ColorOf.
 */
using Content.Loot;
using Content.Things;
using static Content.Places.LootRoom.Vault;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Every box that is for sale on a stand of its own, floating in a beam of its colour.</summary>
static class BoxRow
{
    const float Between = 2.7f, StandHeight = 0.9f, Hover = 0.42f;

    /// <summary>The beams come out of the dark.</summary>
    const float BeamHeight = 6.5f;

    static readonly Material beamLight = new() { Name = "Beam", glow = 1, blend = BlendMode.Additive, haze = false };

    public static SceneObject Build()
    {
        var items = Catalogues.Loot.ForSale;
        var row = new SceneObject("Boxes");
        for (var i = 0; i < items.Length; i++)
        {
            // Centres the row on x = 0 for whatever number of boxes: four stand at -4.05, -1.35,
            // 1.35 and 4.05.
            var x = (i - (items.Length - 1) / 2f) * Between;
            // Made before the box, since LootChest.Build takes its transform.
            var camera = new SceneObject("Camera").At(x, StandHeight + 0.35f, -3.1f);
            var box = LootChest.Build(items[i], camera.Transform).At(x, StandHeight + Hover, 0);
            var stand = Stand(items[i].rarity).At(x, 0, 0);
            // Both have been placed by now, which matters because Reflection copies the position
            // when it is called. The stand gets a fixed image; the box gets one that follows it
            // every frame.
            row.Children.Add([stand, Reflection.Of(stand), box, Reflection.Living(box), camera]);
        }
        return row;
    }

    static SceneObject Stand(RarityType rarity)
    {
        var color = LootBoxes.ColorOf(rarity);
        return new SceneObject("Stand")
        {
            Children =
            {
                Piece("Stone", stand, Stone), Shining("Rings", Rings(color)), Piece("Beam", Beam(color), beamLight),
                Lamp("Spotlight", color, range: 6, intensity: 1.5f).At(0, StandHeight + 1.3f, -1.1f),
            },
        };
    }

    /// <summary>
    /// The outline runs from the middle of the top down to the foot. This one mesh serves all
    /// stands; the local variable of the same name in Build hides it there.
    /// </summary>
    static readonly Mesh stand = Shapes.Lathe(
        [
            new(0, StandHeight), new(0.5f, StandHeight), new(0.56f, StandHeight - 0.06f), new(0.56f, StandHeight - 0.16f),
            new(0.4f, StandHeight - 0.26f), new(0.34f, 0.4f), new(0.42f, 0.2f), new(0.64f, 0.14f), new(0.66f, 0),
        ], 24).Graded(Palette.Slate.Darker(0.3f), Palette.Slate.Lighter(0.1f));

    /// <summary>
    /// The outer radii exceed the stone's, 0.575 against 0.56 at the rim, so that the rings stand
    /// out of it.
    /// </summary>
    static Mesh Rings(Color color) => Shapes.Combine(
        Shapes.Pipe(0.575f, 0.54f, 0.03f, 28).Moved(0, StandHeight - 0.11f, 0),
        Shapes.Pipe(0.42f, 0.38f, 0.012f, 28).Moved(0, StandHeight + 0.004f, 0),
        Shapes.Pipe(0.68f, 0.64f, 0.03f, 28).Moved(0, 0.05f, 0)).Tinted(color);

    static Mesh Beam(Color color) => Shapes.Combine(Cone(0.62f, 0.2f), Cone(0.4f, 0.22f)).Tinted(color);

    /// <summary>Brightest where it enters.</summary>
    static Mesh Cone(float radius, float strength) =>
        Shapes.Lathe([new(radius * 0.45f, BeamHeight), new(radius, StandHeight)], 20)
            .Graded(Color.White with { A = 0.04f }, Color.White with { A = strength });
}
