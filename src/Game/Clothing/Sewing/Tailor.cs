namespace App.Clothing;

/// <summary>
/// Sews all that a person wears to one body, and to a simple one for eyes far away, so that whoever changes clothes is drawn as fast as
/// whoever doesn't.
/// </summary>
public sealed class Tailor : Component
{
    /// <summary>What nobody takes off: skin and head.</summary>
    public Pattern[] body = [];
    public SkinnedMeshRenderer near = null!, far = null!;

    /// <summary>Left out for another reason than clothes.</summary>
    public int Missing
    {
        get;
        set => (isStale, field) = (isStale || value != field, value);
    }

    /// <summary>Cloth has been laid out for this person alone, enough for whatever he owns. Copies would have to share it.</summary>
    public bool hasCloth;

    /// <summary>Nobody wears more at a time.</summary>
    const int Most = 24;

    readonly List<Garment> worn = new(Most);
    readonly List<Mesh> pieces = new(Most);
    bool isStale = true, hasOwnCloth;

    /// <summary>Cuts all that may be put on and lays out cloth for it, so that nobody has to wait while the game runs.</summary>
    /// <param name="covers">What may be hidden at a time by all that is worn.</param>
    public void Prepare(IReadOnlyCollection<int> covers)
    {
        var kinds = FindAllBelow<ClothesItem>(includeInactive: true).GroupBy(static item => item.kind)
            .Select(static kind => kind.Select(static item => item.FindAll<Garment>().ConvertAll(static garment => garment.pattern))
                .ToArray()).ToArray();
        (near.mesh, far.mesh, hasCloth) = (LayOut(coarse: false), LayOut(coarse: true), true);

        // Of each kind the largest piece at most.
        Mesh LayOut(bool coarse)
        {
            var (corners, edges) = Size(body);
            foreach (var kind in kinds)
            {
                var sizes = Array.ConvertAll(kind, Size);
                (corners, edges) = (corners + sizes.Max(static size => size.Corners), edges + sizes.Max(static size => size.Edges));
            }
            return Seam.Cloth(coarse ? "Far" : "Near", corners, edges, body[0].Cut(0, coarse).BindPoses);

            (int Corners, int Edges) Size(IEnumerable<Pattern> patterns) => patterns.Aggregate((0, 0), (sum, pattern) =>
            {
                var cuts = covers.Select(hidden => pattern.Cut(hidden, coarse)).ToArray();
                return (sum.Item1 + cuts.Max(static cut => cut.Positions.Length), sum.Item2 + cuts.Max(static cut => cut.Indices.Length));
            });
        }
    }

    internal void PutOn(Garment garment)
    {
        worn.Add(garment);
        isStale = true;
    }

    internal void TakeOff(Garment garment)
    {
        worn.Remove(garment);
        isStale = true;
    }

    /// <summary>Once a frame, whatever was changed in it.</summary>
    protected override void OnLateFrame()
    {
        // Dyed as well as the near one, whoever did that.
        if (far.material != near.material)
            far.material = near.material;
        if (!isStale)
            return;
        isStale = false;
        var hidden = Missing;
        foreach (var garment in worn)
            hidden |= garment.pattern.Hides;
        Sew(near, hidden, coarse: false);
        Sew(far, hidden, coarse: true);
        hasOwnCloth = true;
        foreach (var garment in worn)
            garment.LetHang(hidden);
    }

    void Sew(SkinnedMeshRenderer skin, int hidden, bool coarse)
    {
        pieces.Clear();
        foreach (var part in body)
            pieces.Add(part.Cut(hidden, coarse));
        foreach (var garment in worn)
            pieces.Add(Fitted(garment.pattern.Cut(hidden, coarse), garment.Fit));
        if (!(hasCloth || hasOwnCloth) || !Seam.HasRoom(skin.mesh!, pieces))
        {
            skin.mesh = Seam.Join(coarse ? "Far" : "Near", pieces, pieces[0].BindPoses);
            return;
        }
        Seam.Fill(skin.mesh!, pieces);
        skin.mesh!.Changed();
    }

    static Mesh Fitted(Mesh piece, in Matrix4x4 fit) => fit.IsIdentity ? piece : piece.Transformed(fit);
}
