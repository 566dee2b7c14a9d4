namespace App.Player.SkeletonEffect;

/// <param name="difference">Turns the body's bone into that of the skeleton.</param>
public readonly record struct SkeletonMappingItem(HumanBone bone, Quaternion difference);
