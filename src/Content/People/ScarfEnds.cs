/*
 * Builds one hanging end of the scarf as a skinned strip over a row of links. End places the links
 * and gives the same array to the renderer and to ScarfTail, so whatever moves a link bends the
 * cloth. Cloth makes the mesh to match, with bind poses that undo the links' places at rest, and
 * WeightAt spreads each corner over neighbouring links.
 */
namespace Content.People;

/// <summary>The two loose ends of the hero's scarf, cloth that bends in every link.</summary>
static class ScarfEnds
{
    const int Links = 7, RowsALink = 2;

    /// <summary>Metres.</summary>
    const float TopWidth = 0.075f, EndWidth = 0.17f, Fold = 0.014f, Thickness = 0.004f;

    /// <summary>Rows of the band across the lower end.</summary>
    const int BandFrom = 10, BandTo = 12;

    /// <summary>For the chest bone.</summary>
    /// <param name="aside">Metres to the right of the spine.</param>
    public static SceneObject End(float aside, float link, Color cloth, Color band)
    {
        var links = new SceneObject[Links];
        // The links are siblings, not a chain: moving one does not carry along those below. Their
        // spacing must agree with the bind poses in Cloth.
        for (var i = 0; i < Links; i++)
            links[i] = new($"Link {i + 1}") { Transform = { LocalPosition = new(0, -i * link, 0) } };
        return new("Scarf end")
        {
            Transform = { LocalPosition = new(aside, 0.24f, -0.115f) },
            Children = { links },
            Components =
            {
                new SkinnedMeshRenderer { mesh = Cloth(link, cloth, band), bones = links, reach = 0.2f },
                new ScarfTail { links = links, link = link, head = new(-aside, 0.2f, 0.13f) },
            },
        };
    }

    static Mesh Cloth(float link, Color cloth, Color band)
    {
        var (corners, colors, weights, faces) = (new List<Vector3>(), new List<Color>(), new List<BoneWeight>(), new List<int>());
        for (var row = 0; row < Links * RowsALink; row++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                Strip(row, side);
        return new Mesh([.. corners], [.. faces])
        {
            Name = "Scarf end", Colors = [.. colors], BoneWeights = [.. weights],
            BindPoses = [.. Enumerable.Range(0, Links).Select(i => Matrix4x4.CreateTranslation(0, i * link, 0))],
        }.Smoothed(60);

        // Three corners above, three below; -1 is the side that one sees from behind.
        void Strip(int row, int side)
        {
            // Strips share no corners, so the band's colour ends sharply instead of fading into
            // the next row.
            var first = corners.Count;
            var color = row is >= BandFrom and < BandTo ? band : cloth;
            for (var corner = 0; corner < 6; corner++)
            {
                // Whole division tells the upper three corners from the lower three. Row 10 runs
                // from 5 to 5.5 links down, so the band covers just the sixth link.
                var down = (row + corner / 3) / (float)RowsALink;
                var across = corner % 3 - 1;
                corners.Add(new(across * Maths.Lerp(TopWidth, EndWidth, down / Links) / 2, -down * link,
                    (across == 0 ? -Fold : 0) + side * Thickness / 2));
                colors.Add(side < 0 ? color : color.Darker(0.18f));
                weights.Add(WeightAt(down));
            }
            // Two quads, left and right of the fold. The far side lists its corners the other way
            // round so that it faces forward.
            foreach (var at in (ReadOnlySpan<int>)[first, first + 1])
                faces.AddRange(side < 0 ? [at, at + 1, at + 4, at, at + 4, at + 3] : [at, at + 4, at + 1, at, at + 3, at + 4]);
        }
    }

    /// <param name="down">In links from the knot.</param>
    static BoneWeight WeightAt(float down)
    {
        // The middle of a link follows that link alone, and a joint follows both neighbours
        // equally: 2.5 gives link 2 everything, 2 gives links 1 and 2 half each. At 0 and 7
        // clamping makes both the same end link.
        var joint = (int)MathF.Round(down);
        return new(Math.Clamp(joint - 1, 0, Links - 1), Math.Clamp(joint, 0, Links - 1), down - joint + 0.5f);
    }
}
