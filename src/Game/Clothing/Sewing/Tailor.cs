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

    readonly List<Garment> worn = [];
    bool isStale = true;

    /// <summary>Cuts everything that may be put on, in advance.</summary>
    /// <param name="covers">What may be hidden at a time by all that is worn.</param>
    public void CutAhead(IReadOnlyCollection<int> covers)
    {
        foreach (var pattern in FindAllBelow<Garment>(includeInactive: true).Select(static garment => garment.pattern).Concat(body))
            foreach (var hidden in covers)
                (_, _) = (pattern.Cut(hidden, coarse: false), pattern.Cut(hidden, coarse: true));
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
        var hidden = 0;
        foreach (var garment in worn)
            hidden |= garment.pattern.Hides;
        (near.mesh, far.mesh) = (Sew(hidden, coarse: false), Sew(hidden, coarse: true));
        foreach (var garment in worn)
            garment.LetHang(hidden);
    }

    Mesh Sew(int hidden, bool coarse)
    {
        var pieces = new Mesh[body.Length + worn.Count];
        for (var i = 0; i < body.Length; i++)
            pieces[i] = body[i].Cut(hidden, coarse);
        for (var i = 0; i < worn.Count; i++)
            pieces[body.Length + i] = Fitted(worn[i].pattern.Cut(hidden, coarse), worn[i].Fit);
        return Seam.Join(coarse ? "Far" : "Near", pieces, body[0].Cut(hidden, coarse).BindPoses);
    }

    static Mesh Fitted(Mesh piece, in Matrix4x4 fit) => fit.IsIdentity ? piece : piece.Transformed(fit);
}
