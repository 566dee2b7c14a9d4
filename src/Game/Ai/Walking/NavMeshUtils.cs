namespace App.AI;

public static class NavMeshUtils
{
    /// <summary>Looks for walkable ground in rings around a point; zero when there is none.</summary>
    public static Vector3 FindValidNavMeshPosition(ScanInput? input) => default; // open

    public sealed class ScanInput
    {
        public Vector3 Pivot;
        public Vector3 StartDirection;
        public float MinScanDistance;
        public float MaxScanDistance;

        /// <summary>Degrees between two tries in a ring.</summary>
        public float ScanAngle = 10;

        /// <summary>Metres between two rings.</summary>
        public float ScanStep = 3;

        public Func<Vector3, bool>? Validate;
    }
}
