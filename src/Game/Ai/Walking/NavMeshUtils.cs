/*
 * Tries points on growing rings around a pivot and returns the first mesh position that the
 * caller's check accepts, so inner rings win over outer ones.
 */
namespace App.AI;

public static class NavMeshUtils
{
    const float WideScanAngle = 30;

    /// <summary>Looks for walkable ground in rings around a point; zero when there is none.</summary>
    public static Vector3 FindValidNavMeshPosition(ScanInput? input)
    {
        if (input is null || input.MaxScanDistance <= 0)
            return Vector3.Zero;
        var angleStep = input.ScanAngle > 0 ? input.ScanAngle : WideScanAngle;
        // A step of zero would never end the loop; the whole distance as step leaves one ring.
        var ringStep = input.ScanStep > 0 ? input.ScanStep : input.MaxScanDistance;
        // The maximum itself is left out: from 0 to 9 in steps of 3 gives rings at 0, 3 and 6.
        for (var distance = input.MinScanDistance; distance < input.MaxScanDistance; distance += ringStep)
            for (var angle = 0f; angle < 360; angle += angleStep)
            {
                var candidate = (input.Pivot + input.StartDirection * distance).RotateAround(input.Pivot, new(0, angle, 0));
                if (NavigationMesh.SamplePosition(candidate, input.MaxScanDistance, out var hit)
                    && input.Validate?.Invoke(hit.Position) != false)
                    return hit.Position;
            }
        return Vector3.Zero;
    }

    public sealed class ScanInput
    {
        public Vector3 Pivot;
        /// <summary>
        /// Multiplied by the ring's distance, so it needs length 1 for distances in metres.
        /// </summary>
        public Vector3 StartDirection;
        public float MinScanDistance;
        public float MaxScanDistance;

        /// <summary>Degrees between two tries in a ring.</summary>
        public float ScanAngle = 10;

        /// <summary>Metres between two rings.</summary>
        public float ScanStep = 3;

        /// <summary>
        /// Without it any position found will do.
        /// </summary>
        public Func<Vector3, bool>? Validate;
    }
}
