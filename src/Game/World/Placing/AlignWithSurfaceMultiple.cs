namespace KS;

/// <summary>Aligns a group of things, each with the ground below it.</summary>
public sealed class AlignWithSurfaceMultiple : SurfaceAligner
{
    /// <summary>The aligner's children.</summary>
    public List<Transform> transformsToAlign = [];

    public AlignData? alignData;

    /// <summary>From here on they begin where they stand now.</summary>
    public void SavePoses()
    {
        if (alignData is null)
            return;
        alignData.basePoses.Clear();
        alignData.basePoses.AddRange(transformsToAlign.Select(static child => child.LocalPosition));
        Log.Info($"Saved {alignData.basePoses.Count} poses.");
    }

    public void Align()
    {
        if (alignData?.basePoses.Count != transformsToAlign.Count)
            return;
        for (var i = 0; i < transformsToAlign.Count; i++)
            AlignWithSurface(transformsToAlign[i], i);
    }

    public void AlignWithSurface(Transform child, int id)
    {
        child.Position = Transform.TransformPoint(alignData!.basePoses[id]);
        if (AlignBelow(child.Position with { Y = Transform.Position.Y }, child))
            Log.Info("hit");
    }
}

/// <summary>Where things stood, seen from their aligner, before they were aligned.</summary>
public sealed class AlignData : Asset
{
    public List<Vector3> basePoses = [];
}
