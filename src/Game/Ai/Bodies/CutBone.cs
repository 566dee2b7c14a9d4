namespace App.AI;

/// <summary>A limb that was lost: the bone, how large it was, and what lies about in its place.</summary>
sealed record CutBone(Transform Bone, Vector3 Scale, HumanBone Type, Poolable? Part);
